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

// Call these in this order before the first advert. The first two may throw Consent_Error.
Task<> UpdateConsent();
Task<> ShowConsentFormIfRequired();
bool CanRequestAds();
Task<> Initialize();

// What the networks pay for an advert that was shown. Not all of them name the source and the group.
struct Payment
{
	struct Source
	{
		std::string name;
		std::string id;
		std::string instanceName;
		std::string instanceId;
	};
	// The makers may try out several orders of the networks at once. This is the one that was used.
	struct Group
	{
		std::string name;
		std::string test;
		std::string variant;
	};

	std::int64_t millionths = 0;
	std::string currency = {};
	// How exact the amount is, as in "Estimated".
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
	// The name of the adapter through which the service reaches the advert's network.
	virtual std::string GetAdapter() const = 0;
	// Completes when the advert's page is gone. onReward and onPaid may be called before or after that. Throws when the
	// advert can't be shown.
	virtual Task<> Show(std::function<void()> onReward, std::function<void(const Payment&)> onPaid) = 0;
};
// Loads an advert for the ad unit with this id. Throws when there is none to be had.
Task<std::shared_ptr<Rewarded_Ad>> LoadRewarded(std::string unit);

// The behaviour of this stand-in, which tests change. It lasts until the engine ends.
struct Sandbox
{
	std::optional<Consent_Error> consentError;
	bool canRequestAds = true;
	// When this isn't empty, every load fails with this text.
	std::string loadError;
	// When set, adverts end at once, without a page: watched to the end (true), or left early (false).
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
