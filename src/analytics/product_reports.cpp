/*
 * Reports launches, the lobby and play time to the product analytics and keeps the user's record
 * there up to date. The constructor subscribes to the notifications, including those handled in
 * product_events.cpp, and OnRegister then sets up the analytics itself. Each event can draw on
 * GetCommonProperties, while UpdateUserInfo writes the player's state to his record after
 * chapters, lobby visits and play time. Both add the same player fields through AddPlayer, and
 * both leave the player out until IsSynchronized holds.
 */
#include "analytics/product_reports.h"

#include "accounts/game_session.h"
#include "accounts/save_metadata.h"
#include "analytics/milestones.h"
#include "books/loaded_books.h"
#include "books/server_state.h"
#include "core/app/app_lifecycle.h"
#include "core/app/build_info.h"
#include "core/app/user_id.h"
#include "core/made_at_start.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/lobby_loading.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "story/chapter/chapter_state.h"
#include "wallet/wallet.h"

static const Made_At_Start<Mediator_ThinkAnalytics> productReports;

Mediator_ThinkAnalytics::Mediator_ThinkAnalytics(Facade& facade) : Reporter(Name, facade)
{
	HearLaunch();
	HearCurrencies();
	HearPurchases();
	HearAdverts();
	HearReading();
	HearOnboarding();
}

// The setup is here and not in the constructor because weak_from_this gives an empty pointer until
// a shared_ptr owns the object.
void Mediator_ThinkAnalytics::OnRegister()
{
	product_analytics::ReportLaunches();
	// Checked once at registration; without a network then, no time server is set here.
	if (device::IsNetworkReachable())
		product_analytics::SetTimeServer(Defines::Environment().AnalyticsTimeServer);
	// The analytics keeps this function, so it holds only a weak pointer and does not prolong the
	// life of this object. Once the object is gone it returns no properties. The values are
	// gathered on each call, not now.
	product_analytics::SetCommonProperties([weak = weak_from_this()] {
		const auto self = std::static_pointer_cast<const Mediator_ThinkAnalytics>(weak.lock());
		return self ? self->GetCommonProperties() : Properties();
	});
}

void Mediator_ThinkAnalytics::HearLaunch()
{
	Hear(SendLaunchEvents, [this] { LogLaunch(); });
	Hear(Command_On_Lobby_Loading_Completed::AnalyticsLobbyLoaded, [this] { LogLobby(); });
	Hear(VO_First_Launch_Loading_Progress::AnalyticsFirstLaunchProgress,
		[this](auto& progress) { LogFirstLaunch(progress); });
	Hear(VO_First_Launch_Loading_Progress_Error::AnalyticsFirstLaunchProgressErr, [](auto& error) {
		product_analytics::LogEvent(
			"first_launch_progress_error", {{"condition", error.condition}, {"stackTrace", error.stackTrace}});
	});
	// Sends no event: saving progress only changes what the user's record should show.
	Hear(Command_Save_Chapter_Progress::SaveChapterProgress, [this] { UpdateUserInfo(); });
	Hear(
		Command_Initialize_And_Load_Lobby::FinishLoadingLobby, [] { product_analytics::LogEvent("complete_loading"); });
	Hear(Proxy_Game_State_Metadata::UserUpdated, [] { product_analytics::LogEvent("user_updated"); });
	Hear(NakamaSessionApi::Banned, [] { product_analytics::LogEvent("account_ban"); });
	Hear(App::OnApplicationQuitStatus, [this] { LogPlayTime(); });
}

void Mediator_ThinkAnalytics::LogLaunch() const
{
	// The id comes first, so that the login event and the user's fields below are sent after it is
	// known.
	product_analytics::LogIn(UidController::Id());
	const bool isFirst = Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch();
	product_analytics::LogEvent("login", {{"first_login", isFirst}});
	const std::string now = DeviceUtcNow().ToIso();
	if (isFirst)
	{
		// LogOnce ties "register" to the installation. The fields set beside it describe the first
		// launch, while those below are overwritten on every launch.
		LogOnce("register", {{"deeplink", Mediator_Facebook::FirstBook()}});
		product_analytics::SetUserOnce({{"device_id", product_analytics::InstallationId()},
			{"region", device::RegionName()}, {"country", device::RegionName()}, {"first_login_time", now}});
	}
	product_analytics::SetUser(
		{{"system", device::PlatformName()}, {"last_login_time", now}, {"app_version", device::AppVersion()},
			{"build_number", Builder::BuildInfo::BuildNumber()}, {"is_debug", false}});
	product_analytics::AddToUser({{"total_login", 1}});
}

void Mediator_ThinkAnalytics::LogLobby() const
{
	// Only this call counts the days on which the player was here.
	const bool isFirstOfDay = Get<Proxy_Player_Playthrough_Progress>(facade).IsDailyFirstLogin();
	// The answer is kept for both uses, so the call that counts the days is made just once for
	// each lobby loaded.
	product_analytics::LogEvent("enter_game", {{"is_daily_first_enter", isFirstOfDay}});
	if (isFirstOfDay)
		Get<Mediator_Firebase>(facade).LogDay();
	UpdateUserInfo();
}

void Mediator_ThinkAnalytics::LogFirstLaunch(const VO_First_Launch_Loading_Progress& progress) const
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (!profile.IsFirstLaunch())
		return;
	// Stored before the events below, because GetCommonProperties reads it as reg_appversion.
	profile.OnSetFirstRegisterVersion();
	LogOnce("device_activiate", {{"device_activate_time", DeviceUtcNow().ToIso()}});
	LogOnce("first_launch");
	// Unlike the two events above, this one is sent for every progress report of a first launch,
	// to show how far loading has come.
	product_analytics::LogEvent("first_launch_progress",
		{{"firebase", progress.firebaseInitialized}, {"facebook", progress.facebookInitialized},
			{"iap_store", progress.dravoInitialized}, {"progress_sync", progress.progressSynchronized},
			{"lobby", progress.lobbyLoaded}, {"reinstall", progress.reinstall}, {"time", progress.time},
			{"errors", progress.errorsCount}});
}

void Mediator_ThinkAnalytics::LogPlayTime()
{
	const int time = int(UnscaledTime());
	// exchange returns the time counted so far and stores the new one, so only the difference is
	// added. With 100 counted and 160 now, it adds 60, and a next call at 200 adds 40. Fractions
	// cut off by int are not lost, since they count towards the next difference.
	product_analytics::AddToUser({{"total_play_time", time - std::exchange(countedTime, time)}});
	UpdateUserInfo();
}

void Mediator_ThinkAnalytics::LogOnce(std::string_view event, Properties properties) const
{
	properties["is_debug"] = false;
	// The key joins the event with the installation id, so each event has its own first time on
	// each installation, whichever player is signed in.
	product_analytics::LogFirstEvent(event, Format("{0}--{1}", event, product_analytics::InstallationId()), properties);
}

Mediator_ThinkAnalytics::Properties Mediator_ThinkAnalytics::GetCommonProperties() const
{
	// 6144 megabytes become 6. The time zone is cut to whole hours towards zero, so +5:30 gives 5
	// and -3:30 gives -3.
	Properties properties{{"device_ram", device::MemoryInMegabytes() / 1024},
		{"timezone", std::chrono::duration_cast<std::chrono::hours>(ZoneOffset()).count()},
		{"country", device::RegionName()}, {"app_version", device::AppVersion()},
		{"build_number", Builder::BuildInfo::BuildNumber()}, {"is_debug", false}};
	// Before synchronization only the facts about the device and the build are known, so wallet
	// and profile are not read.
	if (!IsSynchronized())
		return properties;
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	properties["reg_appversion"] = profile.GetFirstRegisterVersion();
	properties["current_goldkey"] = wallet.keys();
	properties["current_gem"] = wallet.totalDiamonds();
	properties["current_flower"] = wallet.flowers();
	properties["player_id"] = UidController::Id();
	properties["ori_player_id"] = Get<Proxy_Game_State_Metadata>(facade).GetUserId();
	AddPlayer(properties);

	const auto* books = Find<Proxy_Loaded_Lobby_Books>(facade);
	// The last played book may be unknown or not in the lobby's list, and then both fields about
	// the current book are left out.
	const Lobby_Book book = books ? books->GetDataForBookIdOrNull(profile.GetLastPlayedBookId()) : nullptr;
	if (book && Proxy_Loaded_Lobby_Books::IsStarted(*book))
	{
		properties["current_book"] = book->GetFullId();
		properties["current_chapter_progress"] = GetProgress(*book);
	}
	return properties;
}

// Reads the profile without a check of its own; both callers return earlier if it is not
// synchronized.
void Mediator_ThinkAnalytics::AddPlayer(Properties& properties) const
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	properties["is_pay"] = profile.HasBoughtSomething();
	properties["first_novel"] = profile.GetFirstPlayedBookId();
	properties["first_deeplink_novel"] = profile.GetFirstDeeplinkBook();
	properties["deeplink_network"] = profile.GetDeeplinkNetwork();
	properties["deeplink_campaign_name"] = profile.GetDeeplinkCampaignName();
	properties["deeplink_creative_name"] = profile.GetDeeplinkCreativeName();
}

// The third of twelve available chapters gives "3/12".
std::string Mediator_ThinkAnalytics::GetProgress(const VO_Lobby_Book_Data& book)
{
	return Format("{0}/{1}", book.chapterProgress.chapterNumber, book.bookManifest.availableChapters);
}

void Mediator_ThinkAnalytics::UpdateUserInfo() const
{
	if (!IsSynchronized())
		return;
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	Properties properties{{"current_goldkey", wallet.keys()}, {"current_gem", wallet.totalDiamonds()}};
	AddPlayer(properties);
	std::vector<std::string> books;
	// Only started books are listed, joined as in "A: 3/12; B: 1/20".
	for (const Lobby_Book& book : Get<Proxy_Loaded_Lobby_Books>(facade).books)
		if (Proxy_Loaded_Lobby_Books::IsStarted(*book))
			books.push_back(Format("{0}: {1}", book->GetFullId(), GetProgress(*book)));
	properties["novel_progress_b2"] = Join(books, "; ");
	std::vector<std::string> flowers;
	// Pairs each book with its amount in the same form, as in "A: 5; B: 2".
	for (const auto& [book, amount] : Get<Proxy_Books_Server_State>(facade).data.rewardedBooksState)
		flowers.push_back(Format("{0}: {1}", book, amount));
	properties["sendflower_list_v2"] = Join(flowers, "; ");
	product_analytics::SetUser(properties);
}
