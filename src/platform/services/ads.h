#pragma once

#include "platform/app/task.h"

#include <cstdint>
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

// What the networks pay for an advert that was shown. They say more or less about where it came from.
struct Payment
{
	struct Source
	{
		std::string name;
		std::string id;
		std::string instanceName;
		std::string instanceId;
	};
	// The makers may try out several orders of the networks at once.
	struct Group
	{
		std::string name;
		std::string test;
		std::string variant;
	};

	std::int64_t millionths = 0;
	std::string currency = {};
	// How sure the amount is, as in "Estimated".
	std::string precision = {};
	std::string unit = {};
	std::string adapter = {};
	std::optional<Source> source = {};
	std::optional<Group> group = {};

	double GetAmount() const { return double(millionths) / 1'000'000; }
};

// An advert is loaded ahead, shown once and then let go.
class Rewarded_Ad
{
public:
	virtual ~Rewarded_Ad() = default;
	virtual bool CanShow() const = 0;
	// The part of the service through which its network is reached.
	virtual std::string GetAdapter() const = 0;
	// Over when the page is gone. Reward and payment may come before or after that. Fails when it can't be shown.
	virtual Task<> Show(std::function<void()> onReward, std::function<void(const Payment&)> onPaid) = 0;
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
	Payment payment{.millionths = 12'000,
		.currency = "USD",
		.precision = "Estimated",
		.adapter = "Sandbox",
		.source = Payment::Source{"Sandbox", "1", "Sandbox", "1"}};
};
Sandbox& GetSandbox();
}
