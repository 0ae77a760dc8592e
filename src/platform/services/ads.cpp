/*
 * Plays the part of an advert service with a page that counts down. LoadRewarded hands out a
 * Sandbox_Ad, whose Show opens an Advert_Page and waits until that page is destroyed. The shared
 * Sandbox record steers consent, loading, length and payment, and it is read at the time of each
 * step, so a change applies from then on.
 */
#include "platform/services/ads.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/phone_page.h"
#include "platform/net/assets.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <cmath>

namespace
{
// The player earns the reward when the time is up. The page stays until he closes it.
class Advert_Page : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		parts("take", take);
		parts("waiting", waiting);
		parts("ring", ring);
		parts("seconds", seconds);
		parts.Call("OnTakePressed", [this] { Close(); });
		parts.Call("OnClosePressed", [this] { Close(); });
	}

	void Update() override
	{
		const double length = ads::GetSandbox().length;
		passed += FrameTime();
		ring.SetFill(float(1 - passed / length));
		// Rounding up shows 6 when 5.5 seconds are left, and 0 only when the time is up. The
		// maximum keeps later frames from going below 0.
		seconds.SetText(std::to_string(int(std::ceil(std::max(length - passed, 0.)))));
		if (passed < length || !onReward)
			return;
		// The callback is taken out before it is called, so the test above stops later frames from
		// giving the reward again.
		std::exchange(onReward, {})();
		waiting.SetActive(false);
		take.SetActive(true);
	}

	void BackPressed() override { Close(); }
	// Set here and not in Close, so that Show also completes when something else destroys the
	// page.
	void Destroyed() override { closed.Set(); }

	std::function<void()> onReward;
	const Completion<> closed;

private:
	void Close() const { GetNode().Destroy(); }

	double passed = 0;
	Node take;
	// The countdown.
	Node waiting;
	Image ring;
	Text seconds;
};
const Component_Class<Advert_Page> page;

class Sandbox_Ad : public ads::Rewarded_Ad
{
public:
	explicit Sandbox_Ad(std::string unit) : unit(std::move(unit)) {}

	bool CanShow() const override { return !wasShown; }
	std::string GetAdapter() const override { return ads::GetSandbox().payment.adapter; }

	Task<> Show(std::function<void()> onReward, std::function<void(const ads::Payment&)> onPaid) override
	{
		// The mark is set before any waiting, so a second call fails even while the first advert
		// is still open.
		if (std::exchange(wasShown, true))
			throw std::logic_error("an advert is shown only once");
		ads::Payment payment = ads::GetSandbox().payment;
		payment.unit = unit;
		if (const auto isWatched = ads::GetSandbox().isWatched)
		{
			// The callbacks come a frame later, not within the call of Show.
			co_await NextFrame();
			onPaid(payment);
			if (*isWatched)
				onReward();
			co_return;
		}
		const auto advert = Instantiate(LoadTemplate("UIStand_In_Advert"), PhoneRoot()).Get<Advert_Page>();
		advert->onReward = std::move(onReward);
		// Payment is reported when the page opens, whether or not the player stays for the reward.
		onPaid(payment);
		co_await advert->closed.Result();
	}

private:
	const std::string unit;
	bool wasShown = false;
};
}

ads::Sandbox& ads::GetSandbox()
{
	// The slot has no type, so the record is made at the first use and cast back from void.
	std::shared_ptr<void>& kept = SharedRecord("ads", typeid(Sandbox));
	if (!kept)
		kept = std::make_shared<Sandbox>();
	return *static_cast<Sandbox*>(kept.get());
}

Task<> ads::UpdateConsent()
{
	// This is a coroutine, so the error reaches the caller through the task.
	if (const auto& error = GetSandbox().consentError)
		throw *error;
	co_return;
}

// The stand-in has no form to show.
Task<> ads::ShowConsentFormIfRequired()
{
	co_return;
}

bool ads::CanRequestAds()
{
	return GetSandbox().canRequestAds;
}

Task<> ads::Initialize()
{
	co_return;
}

Task<std::shared_ptr<ads::Rewarded_Ad>> ads::LoadRewarded(std::string unit)
{
	if (const std::string& error = GetSandbox().loadError; !error.empty())
		throw std::runtime_error(error);
	co_return std::make_shared<Sandbox_Ad>(std::move(unit));
}
