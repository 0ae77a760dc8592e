/*
 * Translates the game's notifications into analytics events, giving each its name and parameters.
 * Each Hear function registers the handlers of one subject. A handler runs when its notification
 * arrives and asks the proxies for their state at that moment, so the values depend on whether the
 * sender has already changed that state. Most handlers end in Log, often with flags that select
 * common parameters, while time markers and advert revenue go through LogAlone. Events that differ
 * only in name share one handler, registered in a loop over pairs of topic and name.
 */
#include "accounts/state_conflict_window.h"
#include "accounts/sync_server_conflicts.h"
#include "analytics/milestones.h"
#include "analytics/mobile_reports.h"
#include "analytics/phone_reports.h"
#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/recommended_books.h"
#include "closet/closet_choice.h"
#include "core/app/game_state.h"
#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "events/calendar.h"
#include "events/easter.h"
#include "events/halloween.h"
#include "events/novel_festival.h"
#include "events/seasonal_offer.h"
#include "events/wheel_of_fortune.h"
#include "lobby/after_chapter/end_chapter_screen.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/unlock_chapter.h"
#include "net/web_client.h"
#include "offers/big_pack.h"
#include "offers/book_coupon.h"
#include "offers/conversion_promo.h"
#include "offers/long_term_offer.h"
#include "offers/neverending_sale.h"
#include "offers/neverending_sale_windows.h"
#include "offers/progress_offer.h"
#include "offers/quick_time_ads.h"
#include "offers/sale_3x.h"
#include "offers/sibling_app.h"
#include "offers/starter_packs.h"
#include "offers/target_bundles.h"
#include "onboarding/soft_start.h"
#include "passes/hour_and_day_pass.h"
#include "platform/app/device.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "reports/offers.h"
#include "reports/reading.h"
#include "settings/language_choice.h"
#include "settings/personal_data.h"
#include "shop/coupons.h"
#include "shop/interstitial_ads.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_flow.h"
#include "shop/rewarded_ads.h"
#include "shop/store_prices.h"
#include "story/chapter/book_completion.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/load_chapter.h"
#include "story/choices/choices.h"
#include "story/choices/rating.h"
#include "story/scene/story_modes.h"
#include "tasks/achievement_windows.h"
#include "tasks/achievements.h"
#include "tasks/welcome_back.h"
#include "ui/widgets/button_id.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"
#include "wallet/product_catalogue.h"

// What each event says. An event with a name or a parameter that its readers don't know is lost to them:
// tests/data/analytics_events.txt lists all that they know.

namespace
{
using mobile_analytics::Parameters;

// Some parameters, then the chapter.
Parameters AndChapter(const Manifest_Chapter& chapter, Parameters parameters = {})
{
	// The chapter goes after whatever the caller passed, and the parameters are taken by value, so
	// the caller's own list stays as it was. The mixed capitals in the two keys are part of the
	// names and must be kept.
	parameters.emplace_back("book_Name", chapter.GetFullId());
	parameters.emplace_back("chapter_Number", chapter.chapterNumber);
	return parameters;
}

}

void Mediator_Analytics::HearLaunch()
{
	// The first event goes out each time the launch notification arrives. The second needs the
	// profile to say that this is the first launch.
	Hear(SendLaunchEvents, [this] {
		Log("initial_event", {{"platform", device::PlatformName()}});
		if (Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
			Log("first_launch_started", SessionId | GameLanguage | Who);
	});
	Hear(VO_First_Launch_Loading_Progress::AnalyticsFirstLaunchProgress, [this](auto& progress) {
		Log("first_launch_progress", SessionId | AppVersion | PhoneTime | DeviceId,
			{{"firebase", progress.firebaseInitialized}, {"facebook", progress.facebookInitialized},
				{"iap_store", progress.dravoInitialized}, {"progress_sync", progress.progressSynchronized},
				{"lobby", progress.lobbyLoaded}, {"reinstall", progress.reinstall}, {"time", progress.time},
				{"errors", progress.errorsCount}});
	});
	Hear(Command_On_Lobby_Loading_Completed::AnalyticsLobbyLoaded, [this] { Log("lobby_loaded"); });
	Hear(Proxy_Session_Duration::SessionDuration,
		[this](auto& time) { Log("session_duration", AppVersion | PlatformName, {{"duration", TotalSeconds(time)}}); });
	Hear(Command_Change_Language_And_Reload_Lobby::LanguageChange, [this](auto& language) {
		// The old language is taken from the localization and the new one from the notification.
		// This works only while the notification is sent before the localization switches. After
		// the switch, both parameters would show the same language.
		Log("language_change",
			{{"game_language_until_change", Get<Proxy_Localization>(facade).GetCurrentLanguageCode()},
				{"game_language_after_change", language}});
	});
	// The notification brings the event's name.
	Hear(Mediator_Milestones_Analytics::SendMilestoneAnalyticsEvent,
		[this](auto& milestone, auto& event) { Log(event, milestone); });
	Hear(ButtonClickInfo::ButtonClick, [this](auto& button) { Log("button_click", {{"name", button.id}}); });
	Hear(Client_Web_Request::RequestFreezeNotification,
		[this](auto& address) { Log("request_freeze", {{"Url", address}}); });

	// A marker that has just started has no stop time or duration, so it passes an empty list of
	// times.
	Hear(Proxy_Time_Markers::TimeMarkerStartEvent, [this](auto& marker) { LogMarker("marker_start", marker, {}); });
	// Cancelled and finished markers carry the same measurements and differ only in the event's
	// name. The name is captured as a pointer to a string literal, which stays valid long after
	// the loop has ended.
	for (const auto& [topic, event] : {std::pair(Proxy_Time_Markers::TimeMarkerCancelEvent, "marker_cancel"),
			 std::pair(Proxy_Time_Markers::TimeMarkerFinishEvent, "marker_finish")})
		Hear(topic, [this, event](auto& marker) {
			// When the marker says that its frame time is incorrect, the longest one is sent as 0.
			// The parameter is still present, so a reader can't tell this case from a true 0.
			LogMarker(event, marker,
				{{"stop_time_since_startup", marker.stopTimeSinceStartup}, {"duration", marker.duration},
					{"longest_delta_time", marker.incorrectDeltaTime ? 0 : marker.longestDeltaTime}});
		});
}

void Mediator_Analytics::LogMarker(std::string_view event, const VO_Time_Marker& marker, Parameters times) const
{
	// The order is fixed: first what identifies the marker, then the times from the caller, then
	// the marker's custom parameters. The session key lets markers of one run be matched with each
	// other.
	Parameters parameters{{"name", marker.name}, {"key", marker.key},
		{"start_time_since_startup", marker.startTimeSinceStartup},
		{"session_key", Get<Proxy_Time_Markers>(facade).randomSessionKey}};
	parameters.insert(parameters.end(), times.begin(), times.end());
	// Custom names aren't compared with the fixed ones, so a custom parameter called "name" or
	// "key" would appear in the list a second time.
	for (const auto& [name, value] : marker.customParameters)
	{
		// The value is tried as each of four types in turn. One that holds something else is left
		// out without a message, and the event is still sent with the rest. The whole number is
		// converted explicitly because long long and std::int64_t are different types on some
		// platforms, even at equal size.
		if (const auto* flag = value.template Get<bool>())
			parameters.emplace_back(name, *flag);
		else if (const auto* number = value.template Get<long long>())
			parameters.emplace_back(name, std::int64_t(*number));
		else if (const auto* fraction = value.template Get<double>())
			parameters.emplace_back(name, *fraction);
		else if (const auto* text = value.template Get<std::string>())
			parameters.emplace_back(name, *text);
	}
	LogAlone(event, parameters);
}

void Mediator_Analytics::HearAccounts()
{
	Hear(Text_GDPR_Data::AnalyticsGDPRShowData, [this] { Log("gdpr_show_data", Who); });
	Hear(Command_Reset_User_Progress_GDPR::AnalyticsUserGDPRInfoDelete, [this] { Log("gdpr_delete_data", Who); });
	Hear(phone_reports::ErrorSigningInSocialNetwork,
		[this](auto& network) { Log("social_network_error", PlatformName, {{"social_Network_Binder", network}}); });
	Hear(phone_reports::NotificationPermissionResult,
		[this](bool isGranted) { Log("notification_permission_result", {{"granted", isGranted}}); });
	Hear(VO_Analytics_Binder_Changed::BinderChanged, [this](auto& change) {
		Log("binder_changed", {{"old", change.oldNetworkTypeName}, {"new", change.newNetworkTypeName}});
	});
	Hear(Resolution_Conflicts::DeviceKnockedOut, [this](auto& network) {
		Log("device_knocked_out", PlatformName | DeviceId, {{"social_Network_Binder", network}});
	});
	Hear(Mediator_UI_State_Conflict::ShowConflictResolutionScreen, [this] {
		// The source is where the game is when the conflict screen appears, read from the current
		// game state and not from the notification.
		Log("manual_resolve_synchronization_conflict", Who,
			AndCurrentChapter({{"source", Get<Proxy_Current_Game_State>(facade).GetAnalyticsState()}}));
	});
}

void Mediator_Analytics::HearReading()
{
	Hear(Command_Load_Chapter_Contents::AnalyticsLoadedChapter, [this](auto& chapter) {
		// The chapter comes from the notification here, as it does for finished chapters and
		// books. Handlers whose notification has no chapter use the current one instead.
		Parameters parameters = AndChapter(*chapter);
		// The game has no push notifications, so none can have opened it.
		parameters.emplace_back("app_opened_from_push", false);
		Log("chapter_loaded", SessionId | WhoAndWhen, parameters);
	});
	Hear(Command_Write_Completed_Chapter_Progress::AnalyticsPlayedThroughChapter,
		[this](auto& chapter) { Log("chapter_finished", WhoAndWhen, AndChapter(*chapter)); });
	Hear(Command_Write_Completed_Chapter_Progress::ChaptersPlayedChanged, [this](int chapters) {
		// The number of chapters becomes part of the event's name, so the limit keeps the set of
		// names finite: the third chapter sends chapter_finished_3, the sixth sends nothing.
		// Raising the limit creates names that the readers must learn first.
		if (chapters <= 5)
			Log(Format("chapter_finished_{0}", chapters));
	});
	Hear(Command_Check_Book_Completion_Progress::AnalyticsPlayedToCurrentEndOfBook,
		[this](auto& chapter) { Log("book_finished", WhoAndWhen, AndChapter(*chapter)); });
	Hear(Command_Breadcrumb::AnalyticsBreadcrumb, [this](auto& mark) {
		// The notification brings only a number, so the chapter in play is added to show where the
		// breadcrumb was passed.
		Parameters parameters = AndChapter(CurrentChapter());
		parameters.emplace_back("breadcrumb_Number", mark.breadcrumbNumber);
		Log("breadcrumb", Who, parameters);
	});
	Hear(Command_On_Closet_Item_Chosen::AnalyticsPhenotypeSelected, [this](auto& id) {
		Parameters parameters = AndChapter(CurrentChapter());
		parameters.emplace_back("phenotype_id", id);
		Log("phenotype_selected", WhoAndWhen, parameters);
	});
	Hear(VO_Analytics_Choice_Chosen::ChoiceChosen, [this](auto& choice) {
		Parameters parameters = AndChapter(CurrentChapter());
		// The price tier is sent and not the price. The texts for type and source come from the
		// choice itself, so changing them there changes what the readers receive.
		parameters.insert(parameters.end(), {{"type", choice.GetTypeString()}, {"source", choice.GetSourceString()},
												{"price_Tier_Number", choice.priceTier}, {"spent_on_id", choice.id}});
		Log("choice_chosen", parameters);
	});
	Hear(Command_Display_Choices::AnalyticsStoryChoiceDisplay, [this](auto& choices) {
		// Only a display with at least one paid choice is reported. Costs of 0, 0 and 15 send the
		// event, while 0 and 0 don't. An empty list has no paid choice either and is skipped.
		if (std::ranges::none_of(choices, [](const InkChoiceVO& choice) { return choice.cost > 0; }))
			return;
		// Once a display counts, the ids of the free choices are listed too, in the order shown,
		// as one text such as "a, b, c".
		std::vector<std::string> ids;
		for (const InkChoiceVO& choice : choices)
			ids.push_back(choice.id);
		Parameters parameters = AndChapter(CurrentChapter());
		parameters.emplace_back("choices", Join(ids, ", "));
		Log("choice_displayed", parameters);
	});
	Hear(AnalyticsResourceSpentOnPremiumVO::AnalyticsResourceSpentOnPremiumItem, [this](auto& payment) {
		// The payment's type is built into the event's name, so a new type of premium item creates
		// a new event. The keys of the three parameters also come from the payment's class and not
		// from this file.
		Log(Format("resources_on_premium_{0}_spent", payment.type), WhoAndWhen,
			AndCurrentChapter({{payment.PriceTierId, payment.priceTier}, {payment.ResourceId, payment.resource},
				{payment.PremiumId, payment.outfit}}));
	});
	Hear(VO_Analytics_Voiceline::AnalyticsVoiceline, [this](auto& recording) {
		// The recording brings the event's name along with its data, so one handler serves every
		// event about voice lines. Its key for the book is "bookname", unlike the "book_Name" of
		// the chapter events.
		Log(recording.eventName, {{"bookname", recording.bookname}, {"chapter_number", recording.chapterNumber},
									 {"price", recording.price}, {"id", recording.id}});
	});
	Hear(Command_Open_Book_Preview::AnalyticsBookPreviewWindowOpened, [this](auto& book) {
		// A preview can be opened for a book that isn't being read, so the book and the chapter
		// come from the previewed book and its progress, not from the current chapter.
		Log("preview_opened", WhoAndWhen,
			{{"book_Name", book->GetFullId()}, {"chapter_Number", book->chapterProgress.chapterNumber}});
	});
	Hear(Proxy_Recommended_Books::AnalyticsRecommendedBooksListBuilt,
		[this](bool isFromServer) { Log("recommended_books_shown", {{"server", isFromServer}}); });
	Hear(Command_Unlock_And_Play_Chapter::AnalyticsRecommendedBookOpened,
		[this](auto& chapter) { Log("recommended_books_open", WhoAndWhen, AndChapter(*chapter)); });
	Hear(Test_First_Book_AB::FirstBookActivationEvent,
		[this](auto& book) { Log("first_book_activation", {{"bookId", book}}); });
	// This is the reward for a video on the end screen. The fixed source "endbook" tells it apart
	// within the general event name.
	Hear(Mediator_UI_End_Chapter_Screen::EndChapterRewardedVideoReceived,
		[this](int diamonds) { Log("ads_shown", {{"source", "endbook"}, {"reward", diamonds}}); });

	// A function and not a stored value: the current chapter is looked up at each call, when the
	// player rates or comments. Computing the pair here would freeze the book at the time of
	// registration. The handlers below hold copies of it, so it may go out of scope.
	const auto bookOfChapter = [this] { return std::pair("book_Name", CurrentChapter().GetFullId()); };
	Hear(Mediator_UI_Rate_Us_Panel::AnalyticsUserWentToRatingEvent,
		[this, bookOfChapter](int) { Log("game_rated", Who, {bookOfChapter()}); });
	Hear(Mediator_UI_Rate_Us_Panel::AnalyticsUserSkippedRatingEvent,
		[this, bookOfChapter] { Log("game_rate_skip", Who, {bookOfChapter()}); });
	Hear(VO_Custom_User_Comment_Data::AnalyticsUserSentCustomReviewEvent, [this, bookOfChapter](auto& comment) {
		// The comment is free text of any length, so it is cut with the limit of 200 before it is
		// sent.
		Log("comment_left", Who,
			{{"stars", comment.stars}, {"message", CutText(comment.message, 0, 200)}, bookOfChapter()});
	});
	Hear(VO_Custom_User_Comment_Data::AnalyticsUserSkippedCustomReviewEvent,
		[this, bookOfChapter] { Log("comment_skip", Who, {bookOfChapter()}); });
}

void Mediator_Analytics::HearCurrencies()
{
	using Tracking = Proxy_Currency_Tracking;
	// The four currencies report a gain in the same way. The grant's id is sent as the transaction
	// key, so that later spending can name the grants it was paid from.
	for (const auto& [topic, event] :
		{std::pair(Tracking::OnDiamondsAdded, "diamonds_get"), std::pair(Tracking::OnKeysAdded, "keys_get"),
			std::pair(Tracking::OnTokenAdded, "token_get"), std::pair(Tracking::OnFlowersAdded, "flowers_get")})
		Hear(topic, [this, event](auto& grant) {
			Log(event, {{"source", grant.source}, {"amount", grant.amountLeft}, {"transaction_key", grant.id}});
		});
	// Tickets come in several types, so they need a handler of their own that adds the type.
	Hear(Tracking::OnTicketsAdded, [this](auto& grant) {
		Log("tickets_get", {{"source", grant.source}, {"amount", grant.amountLeft}, {"transaction_key", grant.id},
							   {"type", grant.type}});
	});
	// One payment can draw on several grants, whose keys are joined into one text. The type is
	// that of the tickets and the amount is what this payment took.
	Hear(Proxy_Event_Ticket::TicketsSpent, [this](auto& payment) {
		Log("tickets_spent", {{"transaction_keys", JoinKeys(payment.spent.sources)}, {"amount", payment.spent.amount},
								 {"type", payment.type}});
	});
	// The type is passed in as the first parameter, and the book and chapter follow it.
	Hear(Proxy_Event_Ticket::AnalyticsTicketUsed,
		[this](EventTicketType type) { Log("nes_coupon_used", AndChapter(CurrentChapter(), {{"type", type}})); });

	using Diamonds = VO_Analytics_Diamonds_Spent;
	// All these topics send one event, and the type and id in it tell what was bought. Being in
	// one braced list, the topics must have the same C++ type. A payment with a different body
	// needs its own call.
	for (const auto& topic :
		{Diamonds::OnOutfit, Diamonds::OnHaircut, Diamonds::OnChoice, Diamonds::OnAudioCall, Diamonds::OnExclusiveBook})
		Hear(topic, [this](auto& payment) {
			// The cost is sent together with its purchased and free parts, exactly as the payment
			// states them. Nothing is added up or checked here.
			Log("diamonds_spent", AppVersion | ServerTime,
				AndCurrentChapter({{Diamonds::SpentOnTypeKey, payment.type}, {Diamonds::SpentOnIdKey, payment.id},
					{Diamonds::CostKey, payment.spent.amount},
					{Diamonds::PurchasedDiamondsSpent, payment.spent.purchasedAmount},
					{Diamonds::FreeDiamondsSpent, payment.spent.freeAmount},
					{"transaction_keys", JoinKeys(payment.spent.sources)}}));
		});
	Hear(VO_Analytics_Keys_Spent::OnChapter, [this](auto& payment) {
		// The key is singular here, although it may hold several joined keys, while spent diamonds
		// and tickets use "transaction_keys". Making them alike would change a name that the
		// readers rely on.
		Log("keys_spent", Who,
			{{"transaction_key", JoinKeys(payment.spent.sources)}, {"book_Name", payment.bookName},
				{"chapter_Number", payment.chapterNumber}});
	});
	Hear(VO_Analytics_Festivall_Novell_Book_Bought::DiamondsSpentOnNovel, [this](auto& novel) {
		// The flag is sent as the text "yes" or "no" and not as a boolean.
		Log("Festival_novel_buy",
			{{"novel_name", novel.bookId}, {"is_special_price", novel.specialPrice ? "yes" : "no"}});
	});
}

void Mediator_Analytics::HearShop()
{
	Hear(Mediator_UI_Shop_Window::AnalyticsStoreOpened,
		[this] { Log("store_opened", {{"source", Get<Mediator_UI_Shop_Window>(facade).GetStoreOpenedSource()}}); });
	Hear(Command_Initialize_Payment::AnalyticsStoreItemClick, [this](auto& purchase) {
		// The SKU after the multiplier is both reported and used for the lookup, so the price
		// belongs to the product the player would really buy.
		const std::string sku = purchase.GetSkuWithMultiplier(facade);
		const Store_Product* product = FindProduct(sku, facade);
		// Price and currency begin as null and are filled in by position, at indexes 2 and 3. A
		// parameter inserted before them would shift the positions and overwrite the wrong values.
		// If the store doesn't know the product, the click is still reported, with both left null.
		Parameters parameters{{"id", sku}, {"source", purchase.source}, {"price", nullptr}, {"currency", nullptr}};
		if (product)
		{
			parameters[2].second = product->price;
			parameters[3].second = product->currency;
		}
		Log("store_item_clicked", parameters);
	});
	using Store = Mediator_Dravo_Controller;
	Hear(Store::PurchaseSuccess, [this](auto& delivered) { LogSuccess(delivered); });
	Hear(Store::PurchaseFailed, [this](auto& purchase, auto& reason) { LogFailure(purchase, reason); });
	// A cancelled purchase is handled as a failure. It brings no reason of its own, so a fixed
	// text is given.
	Hear(Store::PurchaseCancelled, [this](auto& purchase) { LogFailure(purchase, "Purchase cancelled by user"); });

	Hear(Proxy_Interstitial_Ads::OnInterstitialShown,
		[this](auto& source) { Log("new_ads_shown", {{"source", source}}); });
	Hear(Proxy_Interstitial_Ads::OnInterstitialWatched, [this](auto&) { Log("new_ads_end"); });
	// One paid advert gives three events. The first two carry the same full list under different
	// names, and the third only the amount and currency. They must stay in step, because all three
	// report the same money.
	Hear(Mediator_Video_Ads::RewardedAdPaid, [this](auto& payment) {
		const double amount = payment.GetAmount();
		const Parameters impression{{"value", amount}, {"currency", "USD"}, {"precisionType", payment.precision},
			{"adNetwork", payment.adapter}};
		LogAlone("ad_impression", impression);
		LogAlone("Ad_Impression_Revenue", impression);
		LogAlone("Total_Ads_Revenue_001", {{"value", amount}, {"currency", "USD"}});
	});
	Hear(VO_Analytics_Ads_Segment::AdsSegmentSetEvent, [this](auto& segment) {
		Log("ironsource_waterfall_tier_assigned",
			{{"waterfall_tier_id", segment.segmentName}, {"ad_price", segment.ecpm}});
	});
	Hear(Proxy_Quick_Time_Ads_Event::OnQuickTimeAdsEventStarted,
		[this](int seconds) { Log("qte_icon_shown", {{"lifetime", seconds}}); });
	Hear(Proxy_Quick_Time_Ads_Event::OnQuickTimeAdsEventRewardAwarded,
		[this](int amount) { Log("qte_icon_clicked", {{"reward", amount}}); });
}

void Mediator_Analytics::HearPacks()
{
	Hear(Proxy_Starter_Pack::OnStarterPackStarted, [this] { Log("starterpack_gained"); });
	Hear(Proxy_Starter_Pack::OnStarterPackBought, [this] {
		// The hours since the pack started are cut to whole ones, so a purchase after 1 hour and
		// 50 minutes reports hour 1. The book is the last one played, which need not be open now.
		Log("starterpack_buy", {{"book_name", Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId()},
								   {"hour", int(TotalHours(Get<Proxy_Starter_Pack>(facade).GetTimeSinceStarted()))}});
	});
	Hear(Proxy_Piggy_Bank::AnalyticsPiggyBankGained, [this] { Log("piggybank_gained"); });
	Hear(Proxy_Piggy_Bank::AnalyticsPiggyBankAddProgress,
		[this](auto deed) { Log("piggybank_add_progress", {{"action", deed}}); });
	Hear(Proxy_Piggy_Bank::AnalyticsPiggyBankBuy,
		[this](auto& source) { Log("piggyyinhang_mai", PaymentGroup | PaymentGroupBefore, {{"source", source}}); });
	Hear(VO_Analytics_Piggy_Bank_Milestone::AnalyticsPiggyBankMilestone, [this](auto& milestone) {
		Log("piggybank_milestone", PaymentGroup,
			{{"milestone_number", milestone.milestoneNumber}, {"completion_time", milestone.completionTimeDays}});
	});

	using Sale = Proxy_Neverending_Sale;
	Hear(Sale::AnalyticsSaleStarted, [this] { Log("nes_started"); });
	// A price of 0 or less marks a free step, and then both type and cost say "free". Otherwise
	// the type is "pay" and the cost is the price written as text, so that the cost is a text in
	// both cases.
	Hear(Sale::AnalyticsSaleBuy, [this](float price) {
		const std::string cost = price > 0 ? Format("{0}", price) : "free";
		Log("nes_price_buy", PaymentGroup | PaymentGroupBefore, {{"type", price > 0 ? "pay" : "free"}, {"cost", cost}});
	});
	Hear(Sale::IconClicked, [this] { Log("nes_icon_clicked"); });
	Hear(Mediator_UI_Nes_Promo_Window::NeverendingSalePromoWindowClosed, [this] { Log("nes_popup_closed"); });
	Hear(Sale::AnalyticsTicketGained,
		[this](int count, const std::string& type) { Log("nes_coupon_gained", {{"type", type}, {"count", count}}); });

	// The source is fixed. Diamonds and keys are each split into a primary and a secondary amount,
	// and only the secondary keys have a suffix in their parameter's name.
	Hear(VO_Instant_Offer_Opened::InstantOfferOpenedEvent, [this](auto& offer) {
		Log("instant_offer_shown",
			{{"source", "popup"}, {"diamonds_offered_primary", offer.primaryDiamonds},
				{"diamonds_offered_secondary", offer.secondaryDiamonds}, {"keys_offered", offer.primaryKeys},
				{"keys_offered_secondary", offer.secondaryKeys}});
	});
	Hear(Mediator_UI_Big_Pack_Offer::BigPackOfferOpenedEvent,
		[this](auto& source) { Log("big_pack_offer_shown", {{"source", source}}); });
	Hear(Builder_Sale_3_x_Event::Shown,
		[this](auto& sale) { Log("offer_3x_shown", {{"type", sale.SaleType}, {"source", sale.OpenSource}}); });
}

void Mediator_Analytics::HearOffers()
{
	// Activation and purchase send the same three values, taken from the notification and not from
	// the offer's present state.
	for (const auto& [topic, event] : {std::pair(VO_Analytics_Lucky_Offer::Activated, "Lucky_offer_activate"),
			 std::pair(VO_Analytics_Lucky_Offer::Bought, "Lucky_offer_buy")})
		Hear(topic, [this, event](auto& offer) {
			Log(event, {{"cost", offer.cost}, {"diamonds_reward", offer.diamonds}, {"paygroup", offer.paygroup}});
		});
	using Long_Term = Proxy_Long_Term_Offer;
	Hear(Long_Term::LongTermOfferActivated, [this] { LogLongTermOffer("Longterm_offer_activate"); });
	Hear(Long_Term::LongTermOfferBought, [this] { LogLongTermOffer("Longterm_offer_buy"); });
	Hear(Long_Term::LongTermOfferDailyRewardCollected, [this] { LogLongTermOffer("Longterm_offer_reward"); });
	// The info window can be asked for from several places, but only a press on the info button
	// counts as a click. Any other text in the notification sends nothing.
	Hear(Long_Term::ShowLongTermOfferInfo, [this](const std::string& askedBy) {
		if (askedBy == "info_button")
			LogLongTermOffer("Longterm_offer_clicked");
	});

	Hear(Proxy_Conversion_Promo::ConversionPromoWindowShown,
		[this](auto& sku) { Log("conversion_promo_window_shown", {{"pack_sku", sku}}); });
	// Packs are counted from 0 in the game and from 1 in the events, so pack 0 is reported as tier
	// 1. The target bundles below do the same with their offers and levels.
	Hear(Proxy_Conversion_Promo::ConversionPackBought, [this](auto& sold) {
		Log("Conversion_pack_buy", {{"reconversion", sold.reconversion}, {"tier", sold.pack + 1}});
	});
	// The notification for the window has no level, so it is read from the saved data. The
	// purchase brings its own level and doesn't depend on which offer is active by then.
	Hear(Proxy_Target_Bundles::ShowPromoWindow,
		[this] { Log("Target_offer_popup", {{"tier", Get<Proxy_Target_Bundles>(facade).data.activeOffer + 1}}); });
	Hear(Proxy_Target_Bundles::OfferPurchased,
		[this](int level) { Log("Target_offer_buy", PaymentGroupBefore, {{"tier", level + 1}}); });
	Hear(Proxy_Progress_Offer::OfferBought, [this] { Log("Progress_offer_buy"); });
	Hear(Proxy_Progress_Offer::CheckpointUnblocked,
		[this](int number) { Log("Progress_offer_checkpoint", {{"checkpoint_number", number}}); });
	Hear(Proxy_Progress_Offer::CheckpointCollected,
		[this](int number) { Log("Progress_offer_reward_gain", {{"checkpoint_number", number}}); });

	using Other_Game = Mediator_UI_Halvetta_Promo_Window;
	Hear(Other_Game::WindowShown, [this] { Log("halvetta_promo_shown"); });
	Hear(Other_Game::LinkOpened, [this] { Log("halvetta_promo_link_opened"); });
	Hear(Other_Game::WindowDeclined, [this] { Log("halvetta_promo_declined"); });
}

void Mediator_Analytics::LogLongTermOffer(std::string_view event) const
{
	// The configured SKU is only the base. The multiplier turns it into the one the player is
	// offered, and the price is looked up for that.
	const std::string& sku = Get<Proxy_Long_Term_Offer>(facade).data.config.sku;
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	// Without a known price the whole event is dropped, not sent with an empty price. This holds
	// for all four long-term offer events, as they share this method.
	if (const auto price = Controller_Dravo::TryGetPriceForSku(prices.ApplyMultiplierAndReturnNewSku(sku)))
		Log(event, {{"price", *price}});
}

void Mediator_Analytics::HearCouponsAndPasses()
{
	Hear(Proxy_Sale_Book_Price::ShowSaleBookPriceStarted, [this] {
		Log("sbp_started", {{"pg", Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup()}});
	});
	// The coupon may be null, so both conditions test it first. It has one type, so at most one
	// event is sent, and a coupon of another type passes in silence.
	Hear(Proxy_Coupon_Storage::CouponStorageCouponAdded, [this](auto& coupon) {
		if (coupon && coupon->couponType() == CouponType::SaleBookPrice)
			Log("sbp_coupon_buy", PaymentGroupBefore);
		if (coupon && coupon->couponType() == CouponType::Halloween)
			Log("halloween_coupon_buy", {{"discount", coupon->discount}});
	});
	Hear(Proxy_Coupon_Storage::CouponStorageCouponActivated, [this](auto& coupon) {
		// No coupon, or a golden pass, is only written to the log.
		if (!coupon || coupon->couponType() == CouponType::GoldenPass)
			return Logger_Orvane::Log("Unknown generic coupon type");
		// Every type that gets this far and isn't a sale coupon is reported as a Halloween coupon.
		// A new coupon type therefore needs its own case here, or its activations are counted
		// under the wrong name.
		const bool isSale = coupon->couponType() == CouponType::SaleBookPrice;
		Log(isSale ? "sbp_coupon_activate" : "halloween_coupon_activate",
			{{"book_name", coupon->redeemedForBook}, {"delay", coupon->hoursToActivate}});
	});
	Hear(Proxy_Book_Passes_Storage::OnPassActivated, [this](auto& book) {
		// The pass type's number is the index, so this order must match the enum, with 1 for hour,
		// 2 for day and 3 for gold. The empty first entry only fills index 0. A further type needs
		// a further entry, or the index would run past the end.
		constexpr const char* events[] = {"", "hourpass_buy", "daypass_buy", "goldpass_buy"};
		// The notification names only the book, so the pass must already be in the storage when it
		// is sent. If none is active, no event goes out.
		if (const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForBook(book))
			Log(events[int(pass->type)], {{"book_name", book}});
	});
	Hear(Proxy_Book_Pass::ShowDayPassPromo, [this] { Log("daypass_started"); });
	Hear(Proxy_Book_Pass::ShowHourPassInfoWindow,
		[this](auto& book) { Log("hourpass_proposed", {{"book_name", book}}); });
}

void Mediator_Analytics::HearEvents()
{
	Hear(Proxy_Novel_Festival::AnalyticsNovelFestivalStarted, [this] { Log("Festival_started"); });
	for (const auto& [topic, event] :
		{std::pair(Proxy_Novel_Festival::AnalyticsFestivalDiscountBought, "Festival_discount_buy"),
			std::pair(Proxy_Novel_Festival::AnalyticsFestivalSpecialOfferBought, "Festival_special_price_buy")})
		Hear(topic, [this, event](auto& novel) {
			// The age of the novel is measured by server time, so a wrong clock on the phone
			// doesn't distort it. The conversion drops the fraction: a novel released 36 hours ago
			// gives day 1, one released 12 hours ago day 0.
			const Time_Span age = Get<Proxy_Time_Server>(facade).GetUtcDateNow() - novel.releaseDate;
			Log(event, {{"novel_name", novel.bookId}, {"day", int(TotalDays(age))}});
		});

	Hear(Proxy_Halloween::AnalyticsHalloweenPromoOkClickedEvent, [this] { Log("halloween_started"); });
	Hear(Proxy_Halloween::ShowQuizWindowNotification,
		[this](auto& source) { Log("halloween_quiz_started", {{"source", source}}); });
	Hear(Proxy_Halloween::AnalyticsHalloweenQuizFinishedEvent,
		[this](int answers) { Log("halloween_quiz_ended", {{"answers", answers}}); });
	using Calendar = Proxy_Calendar;
	// The three calendar events all get a date as their body. Only day and month are sent, so the
	// same day of another year looks the same.
	for (const auto& [topic, event] : {std::pair(Calendar::CalendarAnalyticsIconClicked, "calendar_click_icon"),
			 std::pair(Calendar::CalendarPromoSeenWindow, "calendar_promo"),
			 std::pair(Calendar::CalendarAnalyticsRewardClaimed, "calendar_get_reward")})
		Hear(topic, [this, event](auto& date) { Log(event, {{"day", date.Day()}, {"month", date.Month()}}); });

	// Its body is the event's name.
	Hear(Proxy_Seasonal_Offer::AnalyticsSeasonalOfferBuy, [this](auto& event) { Log(event, PaymentGroupBefore); });
	Hear(Proxy_Easter_Offer::ShowEasterOfferWindow, [this] { Log("easter_window_shown"); });
	Hear(Proxy_Easter_Offer::AnalyticsCheckpointReached,
		[this](int id) { Log("easter_checkpoint_reached", {{"id", id}}); });
	Hear(Proxy_Easter_Offer::OnRewardClaimed, [this](int id) { Log("easter_reward_claimed", {{"id", id}}); });
	Hear(Proxy_Wheel_Of_Fortune::WheelOfFortuneSpinEvent, [this](auto& spin) {
		// The body is a pair whose first number has two uses: below zero it marks a free spin,
		// otherwise it is the number sent for a paid one.
		const auto& [paidSpins, prize] = spin;
		// The prize is given a new name in the capture because older C++ rules don't let a lambda
		// capture a structured binding directly. The reference is good only during this handler,
		// which is as long as the lambda lives.
		const auto amountOf = [&prize = prize](
								  VO_Purchase_Item::Type type) { return prize.type == type ? prize.amount : 0; };
		Parameters parameters{{"type", paidSpins < 0 ? "free" : "paid"}};
		// 0 still counts as paid and is sent. A free spin has no number at all, so -1 never
		// reaches the readers.
		if (paidSpins >= 0)
			parameters.emplace_back("number", paidSpins);
		// Both rewards are always present, and the one that wasn't won is 0. A prize of 3 keys
		// gives 0 diamonds and 3 keys, and a prize of another kind gives 0 for both.
		parameters.emplace_back("diamond_reward", amountOf(VO_Purchase_Item::Type::Diamonds));
		parameters.emplace_back("keys_reward", amountOf(VO_Purchase_Item::Type::Keys));
		Log("wheel_spin", parameters);
	});

	using Exclusive = VO_Analytics_Exclusive_Collection;
	// The popup and the purchase say where they came from. A press on the cover says instead
	// whether the book is already bought, so it is registered separately.
	for (const auto& [topic, event] : {std::pair(Exclusive::PopupShown, "exclusive_collection_popup_shown"),
			 std::pair(Exclusive::BookBought, "exclusive_collection_popup_bought")})
		Hear(topic, [this, event](auto& report) { LogExclusiveBook(event, report, {{"source", report.source}}); });
	Hear(Exclusive::BookPressed, [this](auto& report) {
		LogExclusiveBook("exclusive_collection_cover_clicked", report,
			{{"book_State", report.bookIsBought ? "bought" : "not_bought"}});
	});
}

void Mediator_Analytics::LogExclusiveBook(
	std::string_view event, const VO_Analytics_Exclusive_Collection& report, const Parameters& last) const
{
	// This is a reference into the report's book data, so it must not be kept beyond this call.
	const auto& book = report.bookData->bookManifest;
	// The price is asked for now and not taken from the report, so it is the one valid at the time
	// of logging. The caller's own parameters follow the three common ones.
	Parameters parameters{{"cost", Get<Proxy_Exclusive_Collection_Event>(facade).GetPriceOf(book)},
		{"discount_Offer", report.eventIsActive ? "active" : "not_active"}, {"book_Name", book.GetFullId()}};
	parameters.insert(parameters.end(), last.begin(), last.end());
	Log(event, WhoAndWhen, parameters);
}

void Mediator_Analytics::HearTasks()
{
	Hear(Proxy_Achievements::OnAchievementClaimed, [this](auto& name) {
		// An achievement can have several rewards, and only diamonds are added up. 5 diamonds, 1
		// key and 10 diamonds give 15. Without any diamonds the event is still sent, with a reward
		// of 0.
		int diamonds = 0;
		for (const auto& reward : Get<Proxy_Achievements>(facade).GetAchievement(name).rewards)
			if (reward.type == VO_Purchase_Item::Type::Diamonds)
				diamonds += reward.amount;
		Log("achievement_rewards_gain", {{"id", name}, {"reward", diamonds}});
	});
	Hear(Proxy_Achievements::OnAchievementCompleted,
		[this](auto& name) { Log("achievement_complete", {{"id", name}}); });
	Hear(Mediator_UI_Achievement_Popup::OnAchievementPopupShown, [this](auto& name) {
		// The same popup shows progress and completion, so the achievement is looked up to tell
		// them apart: "reward" if it is completed at this moment, "intermediate" if not.
		const bool isCompleted = Get<Proxy_Achievements>(facade).GetAchievement(name).IsCompleted();
		Log("achievement_popup_shown", {{"id", name}, {"type", isCompleted ? "reward" : "intermediate"}});
	});
	Hear(Mediator_UI_Achievements_Window::OnAchievementWindowShown, [this] { Log("achievement_window_open"); });
	Hear(Proxy_Welcome_Back_Gift::WelcomeBackBonusReceived,
		[this](int tier) { Log("Welcomeback_bonus_received", {{"tier", tier}}); });
}

void Mediator_Analytics::HearOnboarding()
{
	using Soft_Start = Proxy_Soft_Start;
	Hear(Soft_Start::AnalyticsSoftStart2ndChapter,
		[this](auto& book) { Log("Softstart_chapter2loaded", {{"book_Name", book}}); });
	Hear(Soft_Start::AnalyticsSoftStartBackToLobby, [this] { Log("Softstart_backtolobby"); });
	// This notification has a body, which the handler must accept to fit the topic, but none of it
	// is sent.
	Hear(Soft_Start::AnalyticsSoftStartDressUp, [this](auto&) { Log("Softstart_dressup"); });
	Hear(Soft_Start::AnalyticsSoftStartEnd, [this] { Log("Softstart_end"); });
	Hear(Soft_Start::AnalyticsSoftStartGenre,
		[this](auto& genre) { Log("Softstart_genre_selected", {{"type", genre}}); });
	// The answer arrives as a boolean and is sent as a word: true is "genre", false is "stories".
	Hear(Soft_Start::AnalyticsSoftStartGenre2,
		[this](bool isGenre) { Log("Softstart_genre_or_stories", {{"answer", isGenre ? "genre" : "stories"}}); });
	Hear(Soft_Start::AnalyticsSoftStartProgress, [this](auto step) { Log("Softstart_progress", {{"step", step}}); });
	Hear(Soft_Start::AnalyticsSoftStartQuestionLike,
		[this](auto& answer) { Log("Softstart_like_or_not", {{"answer", answer}}); });
}
