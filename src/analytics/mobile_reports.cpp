/*
 * Sends events to the mobile analytics together with the parameters they share. Log joins the
 * system language, the player's state, the chosen typical parameters and the event's own, then
 * hands the list to LogAlone, which checks it, refreshes the user properties and sends the event.
 * The player's state is added only once IsSynchronized holds, so earlier events are shorter.
 */
#include "analytics/mobile_reports.h"

#include "accounts/save_metadata.h"
#include "assets/localization.h"
#include "books/loaded_books.h"
#include "core/app/build_info.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

#include <set>

static const Made_At_Start<Mediator_Analytics> analytics;

// sessionId is set before the body subscribes to anything, and it stays the same for the life of
// this object, so events with SessionId can be grouped by it.
Mediator_Analytics::Mediator_Analytics(Facade& facade) : Reporter(Name, facade), sessionId(device::NewGuid())
{
	HearLaunch();
	HearAccounts();
	HearReading();
	HearCurrencies();
	HearShop();
	HearPacks();
	HearOffers();
	HearCouponsAndPasses();
	HearEvents();
	HearTasks();
	HearOnboarding();
}

void Mediator_Analytics::Log(std::string_view event, int typical, const Parameters& parameters) const
{
	Parameters all{{"language", device::SystemLanguage()}};
	// The order is fixed: language, player, typical, then the event's own. An event must not reuse
	// a name from the earlier groups, such as "language", or LogAlone throws.
	for (const Parameters& more : {GetPlayerParameters(), GetTypicalParameters(typical), parameters})
		all.insert(all.end(), more.begin(), more.end());
	LogAlone(event, all);
}

void Mediator_Analytics::LogAlone(std::string_view event, const Parameters& parameters) const
{
	if (event.empty())
		return;
	// insert returns false in second for a name already seen, so a repeated name throws before
	// anything is sent.
	std::set<std::string_view> names;
	for (const auto& [name, value] : parameters)
		if (!names.insert(name).second)
			throw std::logic_error(Format("The event {0} has two parameters {1}", event, name));
	UpdateUserProperties();
	mobile_analytics::LogEvent(event, parameters);
}

Mediator_Analytics::Parameters Mediator_Analytics::GetPlayerParameters() const
{
	if (!IsSynchronized())
		return {};
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	return {{"progress_Level", Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed()},
		{"keys", wallet.GetCurrencyAmount(Currency::Keys)}, {"diamonds", wallet.totalDiamonds()},
		{"purchased_Diamonds", wallet.purchasedDiamonds()}, {"free_Diamonds", wallet.freeDiamonds()},
		{"user_server_id", Get<Proxy_Game_State_Metadata>(facade).GetUserId()}};
}

// The order of the tests decides the order of the parameters. WhoAndWhen is 2 + 64 + 128 + 16 =
// 210 and gives version, timestamp, device_id and social_network_type.
Mediator_Analytics::Parameters Mediator_Analytics::GetTypicalParameters(int typical) const
{
	constexpr char time_pattern[] = "yyyy-MM-dd-HH:mm:ss";
	Parameters result;
	if (typical & SessionId)
		result.emplace_back("session_id", sessionId);
	if (typical & AppVersion)
		result.emplace_back("version", device::AppVersion());
	if (typical & PlatformName)
		result.emplace_back("platform", GetApplicationPlatformString());
	if (typical & GameLanguage)
		result.emplace_back("game_language", Get<Proxy_Localization>(facade).GetCurrentLanguageCode());
	if (typical & ServerTime)
		result.emplace_back("timestamp", Get<Proxy_Time_Server>(facade).GetLocalDateNow().ToText(time_pattern));
	// Uses the same name as ServerTime, so an event may ask for only one of the two, and
	// WhoAndWhen already contains ServerTime.
	if (typical & PhoneTime)
		result.emplace_back("timestamp", DeviceNow().ToText(time_pattern));
	if (typical & DeviceId)
		result.emplace_back("device_id", product_analytics::InstallationId());
	if (typical & SocialNetwork)
		result.emplace_back("social_network_type", Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type);
	if (typical & PaymentGroup)
		result.emplace_back("paygroup", Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup());
	// This group was stored earlier, while PaymentGroup calculates it anew for each event.
	if (typical & PaymentGroupBefore)
		result.emplace_back("payment_group_before_transaction",
			Get<Proxy_Player_Monetary_Data>(facade).data.paymentGroupBeforeTransaction);
	return result;
}

void Mediator_Analytics::UpdateUserProperties() const
{
	using mobile_analytics::SetUserProperty;
	SetUserProperty("platform", GetApplicationPlatformString());
	if (IsSynchronized())
	{
		const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade).data;
		const auto& account = Get<Proxy_Game_State_Metadata>(facade);
		SetUserProperty("progress_level", profile.totalChaptersPlayed);
		SetUserProperty("paid_amount", profile.totalMoneySpent);
		SetUserProperty("reg_date", profile.firstOpenDate);
		SetUserProperty("ads_watched", profile.adsWatchedSuccesfully);
		SetUserProperty("paid_times", profile.paidTimes);
		SetUserProperty("diamonds_spent", profile.diamondsSpent);
		SetUserProperty("user_server_id", account.GetUserId());
		SetUserProperty("payment_group", Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup());
		SetUserProperty("is_developer", profile.isDeveloper);
		// The books may be absent or still wait for their chapter data. The property is then not
		// set, so no premature count goes out.
		const auto* books = Find<Proxy_Loaded_Lobby_Books>(facade);
		if (books && books->booksChapterDataIsUpdated)
			SetUserProperty("books_started", books->GetStartedBooksAmount());
		SetUserProperty("binding_type", BraskSnInfo::GetSocialNetworkTypeName(account.GetSocialNetworkInfo().type));
		SetUserProperty("login_timer", Format("{0}", profile.loginTimer.Ticks()));
	}
	SetUserProperty("idfa_user_agreed", "Android");
}

// Works on its own copy and appends, so the event's own parameters stay in front; without a
// current chapter the list comes back unchanged.
Mediator_Analytics::Parameters Mediator_Analytics::AndCurrentChapter(Parameters parameters) const
{
	if (const auto* current = Find<Proxy_Current_Chapter_Manifest>(facade))
	{
		parameters.emplace_back("book_Name", current->chapter->GetFullId());
		parameters.emplace_back("chapter_Number", current->chapter->chapterNumber);
	}
	return parameters;
}
