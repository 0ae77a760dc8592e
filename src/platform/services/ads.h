#pragma once

#include "platform/app/task.h"

#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>

// Rewarded adverts, and the consent that they need. The networks behind them exist only on a phone: here an advert is a
// page of a few seconds, which the player watches to its end or leaves.
namespace ads
{
struct Consent_Error : std::runtime_error
{
	Consent_Error(int code, const std::string& message) : std::runtime_error(message), code(code) {}
	const int code;
};

// In this order, before the first advert. Both may fail with the error above.
Task<> UpdateConsent();
Task<> ShowConsentFormIfRequired();
bool CanRequestAds();
Task<> Initialize();

// An advert is loaded ahead, shown once and then let go.
class Rewarded_Ad
{
public:
	virtual ~Rewarded_Ad() = default;
	virtual bool CanShow() const = 0;
	// Over when the page is gone. The reward may come before or after that. Fails when it can't be shown.
	virtual Task<> Show(std::function<void()> onReward) = 0;
};
// Of the place in the makers' account that has this id. Fails when there is none to be had.
Task<std::shared_ptr<Rewarded_Ad>> LoadRewarded(std::string unit);

// What the service answers here, until the engine ends. A test changes it.
struct Sandbox
{
	std::optional<Consent_Error> consentError;
	bool canRequestAds = true;
	// Every load fails with this text, if there is one.
	std::string loadError;
	// Adverts end at once, without a page: watched, or left early.
	std::optional<bool> isWatched;
	// In seconds.
	double length = 6;
};
Sandbox& GetSandbox();
}
