#pragma once

// The sections of the shop. The back end and analytics know them by their numbers.
enum class ShopItemType
{
	None,
	Diamonds,
	Keys,
	StarterPack,
	VIP,
	ShopDiscount,
	DailyReward,
	FreeAd,
	Flowers,
	WheelOfFortune
};
