#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "shop/coupons.h"

// A coupon as it is drawn, wherever the player sees one: the type Coupon of the views.
class Icon_UI_Sale_Book_Price_Coupon : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void SetState(const Coupon_Generic& coupon) const;

private:
	Text discount;
	// A seal marks a coupon that the player has bought, and green marks one that is in use.
	Node bought;
	Node activated;
	Node halloween;
};

// In the window of a purchase: the coupon comes out of the till, and when the player has taken it, it flies to its icon
// at the edge of the lobby. The view calls it "couponAnimation". Whoever fills the view passes a function that finds
// the icon:
//	Ref<Animation_Coupon> printed;
//	view("couponAnimation", printed);
//	printed->Print([] { return FindPromotionIcon(icon_id); });
class Animation_Coupon : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override { place = coupon.AnchoredPosition(); }

	using Find_Icon = std::function<Node()>;
	void Print(Find_Icon newIcon);
	// Puts everything back in its place, as after a failed purchase.
	void Rest();
	// Calls back without a flight when the icon isn't on the screen.
	void FlyToIcon(std::function<void()> onArrived);

private:
	Node GetWindow() const;
	void Fly(const std::function<void()>& onArrived) const;

	Node coupon;
	// Clips the part of the coupon that is still in the till. Without a slot, the coupon just lies there.
	Node slot;
	// Where the coupon lies after it was printed.
	Vec2 place;
	Find_Icon icon;
	Tween printing;
};
