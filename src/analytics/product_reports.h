#pragma once

#include "analytics/reporter.h"
#include "platform/services/analytics.h"

struct VO_First_Launch_Loading_Progress;
struct VO_Breadcrumb_Cmd_Data;
struct VO_Lobby_Book_Data;

// Tells the product analytics who plays, what he owns and spends, and how far he reads. As with the mobile analytics,
// names and order must not change.
class Mediator_ThinkAnalytics : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_ThinkAnalytics";
	explicit Mediator_ThinkAnalytics(Facade& facade);
	void OnRegister() override;

private:
	using Properties = product_analytics::Properties;

	void HearLaunch();
	void HearCurrencies();
	void HearPurchases();
	void HearAdverts();
	void HearReading();
	void HearOnboarding();

	// Called at the start of the game, before the lobby is loaded.
	void LogLaunch() const;
	void LogLobby() const;
	void LogFirstLaunch(const VO_First_Launch_Loading_Progress& progress) const;
	void LogPlayTime();

	// Reports that something was given or paid. `after` is the balance that its model has now.
	enum class Change
	{
		obtain,
		consume
	};
	template <typename Number>
	void LogItemChange(std::string type, Change change, const json::Value& item, Number amount, int after,
		std::string_view reason) const;
	void LogPurchase(const store::Purchase& delivered) const;
	void LogFailure(const store::Purchase& purchase, std::string_view reason) const;
	Properties GetPurchaseProperties(const store::Purchase& purchase) const;
	void LogBreadcrumb(const VO_Breadcrumb_Cmd_Data& mark) const;
	void LogSoftStartStep(const std::string& step) const;

	// Once for each device.
	void LogOnce(std::string_view event, Properties properties = {}) const;
	Properties GetCommonProperties() const;
	void UpdateUserInfo() const;
	// What GetCommonProperties and UpdateUserInfo both report.
	void AddPlayer(Properties& properties) const;
	// As in "2/12".
	static std::string GetProgress(const VO_Lobby_Book_Data& book);

	// The play time up to the last report, in whole seconds since the start of the game.
	int countedTime = 0;
};
