#pragma once

#include "analytics/reporter.h"
#include "platform/services/analytics.h"

struct Executor_Purchase;
struct VO_Analytics_Exclusive_Collection;
struct VO_Time_Marker;

// Turns what the features report into events of the mobile analytics, each in a line of mobile_events.cpp. Those who
// evaluate them rely on names, parameters and order, so these must not change.
class Mediator_Analytics : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_Analytics";
	explicit Mediator_Analytics(Facade& facade);

private:
	using Parameters = mobile_analytics::Parameters;
	// What many events have in common. An event may have several of them.
	enum Typical
	{
		SessionId = 1,
		AppVersion = 2,
		PlatformName = 4,
		GameLanguage = 8,
		ServerTime = 16,
		PhoneTime = 32,
		DeviceId = 64,
		SocialNetwork = 128,
		PaymentGroup = 256,
		PaymentGroupBefore = 512,
		Who = AppVersion | DeviceId | SocialNetwork,
		WhoAndWhen = Who | ServerTime
	};

	void HearLaunch();
	void HearAccounts();
	void HearReading();
	void HearCurrencies();
	void HearShop();
	void HearPacks();
	void HearOffers();
	void HearCouponsAndPasses();
	void HearEvents();
	void HearTasks();
	void HearOnboarding();

	void LogMarker(std::string_view event, const VO_Time_Marker& marker, Parameters times) const;
	void LogLongTermOffer(std::string_view event) const;
	void LogExclusiveBook(
		std::string_view event, const VO_Analytics_Exclusive_Collection& report, const Parameters& last) const;

	// The results of a purchase.
	void LogSuccess(const store::Purchase& delivered) const;
	void LogFailure(const store::Purchase& purchase, std::string_view reason) const;
	void LogRevenue(const store::Purchase& delivered, float price) const;
	Parameters GetPurchaseParameters(const store::Purchase& purchase) const;
	std::string GetPurchaseLevel() const;
	mobile_analytics::Value GetPurchaseFeature(const Executor_Purchase& purchase) const;

	void Log(std::string_view event, const Parameters& parameters = {}) const { Log(event, 0, parameters); }
	void Log(std::string_view event, int typical, const Parameters& parameters = {}) const;
	// Without the parameters that all other events begin with.
	void LogAlone(std::string_view event, const Parameters& parameters) const;
	Parameters GetPlayerParameters() const;
	Parameters GetTypicalParameters(int typical) const;
	void UpdateUserProperties() const;
	// With the chapter that is played, if there is one.
	Parameters AndCurrentChapter(Parameters parameters) const;

	const std::string sessionId;
};
