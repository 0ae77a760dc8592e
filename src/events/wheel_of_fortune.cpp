/*
 * Draws the prizes of a free and a paid wheel and carries them through the saved data to the
 * player. TryActivate loads the config that the wheels come from. A free spin is drawn when the
 * player asks for it, a paid one as soon as its purchase arrives, after which it waits in a queue.
 * Both end in Win, which saves the prize before GiveWonPrize hands it over.
 */
#include "events/wheel_of_fortune.h"

#include "broadcasts/broadcasts.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/store_prices.h"
#include "tasks/player_task.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Wheel_Of_Fortune> wheelOfFortune;
const Product_Kind wheel_product({.number = 19,
	.name = "WheelOfFortune",
	.source = "wheel_of_fortune",
	.feature = "wheel_of_fortune",
	.offers = {{53, "WheelOfFortune"}},
	.window = OfferWindow::WheelOfFortune});

namespace
{
// As many as the drawn wheel has.
constexpr std::size_t sectors_of_wheel = 8;

bool IsSound(const WofConfig& config)
{
	// An empty list counts as a fault too, so a config needs both kinds of wheel. One fault in one
	// wheel rejects the whole config.
	const auto hasFault = [](const std::vector<WofWheel>& wheels, auto isFaulty) {
		return wheels.empty() || std::ranges::any_of(wheels, isFaulty);
	};
	const auto lacksSectors = [](const WofWheel& wheel) { return wheel.sectors.size() != sectors_of_wheel; };
	const auto lacksPrizes = [](const WofWheel& wheel) {
		return std::ranges::any_of(
			wheel.sectors, [](const WofSector& sector) { return SoundRewards({sector.prize}).empty(); });
	};
	const auto lacksPrice = [](const WofWheel& wheel) {
		return !Controller_Dravo::TryGetPriceForSku(wheel.spinProductId);
	};
	return Extensions_Broadcasts::IsSound(
		{
			{hasFault(config.freeWheels, lacksSectors), "Free wheels need eight sectors"},
			{hasFault(config.paidWheels, lacksSectors), "Paid wheels need eight sectors"},
			{hasFault(config.freeWheels, lacksPrizes) || hasFault(config.paidWheels, lacksPrizes),
				"Each sector needs a prize"},
			{hasFault(config.paidWheels, lacksPrice), "Paid wheels need a product"},
			{config.freeWheelTimeoutHours <= 0, "The time between free spins should be greater than zero"},
		},
		Proxy_Wheel_Of_Fortune::LogChannel);
}

const After_Purchase bought(wheel_product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Wheel_Of_Fortune>(facade).OnSpinBought(purchase);
});
}

Proxy_Wheel_Of_Fortune::Proxy_Wheel_Of_Fortune(Facade& facade)
	: Proxy_Storage_File(Name, facade, {.file = "whllffrtn"}), _sessionKey(device::NewGuid())
{}

bool Proxy_Wheel_Of_Fortune::TryActivate()
{
	// Win overwrites data.won, so a prize left from an interrupted run has to be handed over
	// before the next spin.
	GiveWonPrize();
	if (data.firstSession.empty())
	{
		data.firstSession = _sessionKey;
		SaveAndSynchronize();
	}
	else if (data.firstSession != _sessionKey)
	{
		data.config = Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<std::optional<WofConfig>>(
			"wheel_of_fortune_config");
		if (data.config && !IsSound(*data.config))
			data.config.reset();
	}
	return IsActive();
}

// Takes the first wheel whose limit reaches the player's chapters, so the list must be in
// ascending order. With limits 5 and 20, a player with 5 chapters gets the first wheel, one with
// 12 the second, and one with 50 also the second, as the last wheel has no upper end.
const WofWheel* Proxy_Wheel_Of_Fortune::FindWheel(std::vector<WofWheel> WofConfig::* wheels) const
{
	if (!data.config || ((*data.config).*wheels).empty())
		return nullptr;
	const auto& all = (*data.config).*wheels;
	const int chapters = Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed();
	const auto wheel = std::ranges::find_if(all, [&](const WofWheel& one) { return one.levelsUpTo >= chapters; });
	return wheel == all.end() ? &all.back() : &*wheel;
}

const WofWheel* Proxy_Wheel_Of_Fortune::GetFreeWheel() const
{
	return FindWheel(&WofConfig::freeWheels);
}

const WofWheel* Proxy_Wheel_Of_Fortune::GetPaidWheel() const
{
	// The drawn sector belongs to the wheel that was bought, so that one is shown even when the
	// config has changed or gone since.
	return IsPaidSpinAvailable() ? &data.prepaidSpin->wheelCache : FindWheel(&WofConfig::paidWheels);
}

bool Proxy_Wheel_Of_Fortune::IsFreeSpinAvailable() const
{
	if (!GetFreeWheel())
		return false;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// A later date was saved while the clock was wrong.
	const Date latest = now + Hours(data.config->freeWheelTimeoutHours) + Days(1);
	// With 24 hours between spins, a saved date up to 48 hours ahead still makes the player wait.
	// A later one frees the spin.
	return data.nextFreeSpin <= now || data.nextFreeSpin > latest;
}

std::optional<Offer> Proxy_Wheel_Of_Fortune::GetOffer() const
{
	const WofWheel* wheel = FindWheel(&WofConfig::paidWheels);
	if (!wheel || !Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(wheel->spinProductId))
		return std::nullopt;
	Offer offer{.purchase = wheel_product.Sell()};
	offer.purchase.originalSku = wheel->spinProductId;
	// By the time the purchase is delivered, there may be another wheel.
	offer.purchase.payload = json::WriteRecord(*wheel);
	return offer;
}

void Proxy_Wheel_Of_Fortune::OnSpinBought(const Executor_Purchase& purchase)
{
	const auto wheel = json::ReadRecord<WofWheel>(purchase.payload);
	if (!wheel || wheel->sectors.empty())
		return Logger_Orvane::LogError("Error calculating paid spin result", LogChannel);
	if (!AddGiftOnce(data.purchases, std::to_string(purchase.internalId)))
		return;
	// Bought spins that haven't turned yet count as well, so each is drawn with the chances of its
	// own turn. After 2 paid spins, with one in prepaidSpin and one in furtherSpins, the new spin
	// gets index 4.
	const int waiting = IsPaidSpinAvailable() ? 1 + int(data.furtherSpins.size()) : 0;
	const Spin_Wof_Prepaid spin{*wheel, SpinTheWheelOfFortune(wheel->sectors, data.paidSpinCount + waiting)};
	if (waiting == 0)
		data.prepaidSpin = spin;
	else
		data.furtherSpins.push_back(spin);
	SaveAndSynchronize();
}

int Proxy_Wheel_Of_Fortune::SpinTheWheelOfFortune(const std::vector<WofSector>& sectors, int currentSpin)
{
	// Each sector ends where its chance is added to the sum so far. Chances 10, 30, 0 and 60 give
	// the ends 10, 40, 40 and 100, and a draw of 25 stops at index 1, the first end that isn't
	// below it. The chances needn't add up to 100, because the draw goes up to their sum.
	std::vector<float> ends;
	float end = 0;
	for (const WofSector& sector : sectors)
	{
		const auto& chances = sector.successfulSpinChances;
		// With four chances, spin index 6 uses the fourth. Negative ones count as zero, which
		// keeps the ends in the ascending order that lower_bound needs.
		if (!chances.empty())
			end += std::max(0.f, chances[std::min(std::size_t(currentSpin), chances.size() - 1)]);
		ends.push_back(end);
	}
	return int(std::ranges::lower_bound(ends, device::Random(0.f, end)) - ends.begin());
}

std::optional<Proxy_Wheel_Of_Fortune::Spin> Proxy_Wheel_Of_Fortune::SpinTheFreeWheelOfFortune()
{
	if (!IsFreeSpinAvailable())
	{
		Logger_Orvane::LogError("Error calculating free spin result", LogChannel);
		return std::nullopt;
	}
	const WofWheel& wheel = *GetFreeWheel();
	// Not saved here: Win writes the new date and the counter together with the prize, so neither
	// reaches the file without the other.
	data.nextFreeSpin = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Hours(data.config->freeWheelTimeoutHours);
	data.paidSpinCount = 0;
	return Win(wheel, SpinTheWheelOfFortune(wheel.sectors, 0), false);
}

std::optional<Proxy_Wheel_Of_Fortune::Spin> Proxy_Wheel_Of_Fortune::SpinThePaidWheelOfFortune()
{
	if (!IsPaidSpinAvailable())
	{
		Logger_Orvane::LogError("Error calculating paid spin result", LogChannel);
		return std::nullopt;
	}
	// A copy, because the next spin takes its place in prepaidSpin while Win still needs this
	// wheel.
	const Spin_Wof_Prepaid spin = *data.prepaidSpin;
	data.prepaidSpin.reset();
	if (!data.furtherSpins.empty())
	{
		data.prepaidSpin = data.furtherSpins.front();
		data.furtherSpins.erase(data.furtherSpins.begin());
	}
	++data.paidSpinCount;
	return Win(spin.wheelCache, spin.prizeSector, true);
}

Proxy_Wheel_Of_Fortune::Spin Proxy_Wheel_Of_Fortune::Win(const WofWheel& wheel, int sector, bool isPaid)
{
	const VO_Purchase_Item prize = wheel.sectors[std::size_t(sector)].prize;
	data.won = {"wheel_of_fortune/" + device::NewGuid(), prize, isPaid};
	Save();
	GiveWonPrize();
	SendNotification(WheelOfFortuneSpinEvent, std::pair(isPaid ? data.paidSpinCount : -1, prize));
	return {sector, prize};
}

// The game may have been killed between the draw and the gift.
void Proxy_Wheel_Of_Fortune::GiveWonPrize()
{
	// A file without a prize is read as one with an empty prize.
	if (!data.won || data.won->id.empty())
		return;
	GiveItems({.id = data.won->id,
				  .source = "wheel_of_fortune",
				  .reason = AddCurrencyObjectId::WheelOfFortune,
				  .isBought = data.won->isPaid},
		{data.won->prize}, facade);
	// Cleared only after GiveItems, so a run that stops in between repeats the gift under the same
	// id.
	data.won.reset();
	SaveAndSynchronize();
}
