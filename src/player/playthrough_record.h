#pragma once

#include "platform/app/clock.h"
#include "platform/data/date.h"
#include "platform/data/json.h"
#include "player/player_info.h"
#include "player/task_records.h"

// What the game remembers about the player across all books, as it is stored.
struct VO_Player_Playthrough_Progress
{
	static constexpr char DefaultFirstBookId[] = "ym1";
	// Stands for "no link".
	static constexpr char DefaultDeeplinkBook[] = "NULL";

	static std::string FormatDateTime(const Date& date) { return date.ToText(date_pattern::general); }

	// The language that the player has chosen; empty as long as he hasn't.
	std::string currentLanguage;
	// The language of the last texts.
	std::string lastOpenedLanguage;
	// Until the first book is chosen.
	bool isFirstLaunch = true;
	bool hasSeenRateUsWindow = false;
	// Whether he knows that he can choose another language.
	bool hasSeenLanguageWindow = false;
	// For money, in the store.
	bool hasBoughtSomething = false;
	bool hasChosenProgramOutfit = false;
	int totalChaptersPlayed = 0;
	// In UTC.
	std::string firstOpenDate = FormatDateTime(DeviceUtcNow());
	// Books by their full ids, here and below.
	std::string lastPlayedBookId = DefaultFirstBookId;
	std::string firstPlayedBookId;
	// Where the player came from, when a link of a campaign brought him.
	std::string firstDeeplinkBookId = DefaultDeeplinkBook;
	std::string DeeplinkNetwork = DefaultDeeplinkBook;
	std::string DeeplinkCampaignName = DefaultDeeplinkBook;
	std::string DeeplinkCreativeName = DefaultDeeplinkBook;
	// By the prices of the catalogue.
	float totalMoneySpent = 0;
	// What the last advert earned per thousand views; 0 is unknown.
	float lastAdsEcpm = 0;
	std::vector<std::string> booksRemovedFromContinueSection;
	int adsWatchedSuccesfully = 0;
	// All diamonds that he has spent, and how many of them he had bought.
	int diamondsSpent = 0;
	int purchasedDiamondsSpent = 0;
	// Purchases in the store.
	int paidTimes = 0;
	VO_Achievements achievements;
	bool hasSeenBookPreviewV2InitialAnimation = false;
	// Whether he has read in more than one book.
	bool secondBookOpen = false;
	std::string lastEngagedBook;
	std::string lastFinishedBook;
	// The number of payments in diamonds.
	int payedActions = 0;
	Stored_Date _lastViewedBookPreviewMessageTicks;
	std::vector<std::string> boughtNovelFestivalDescounts;
	std::vector<std::string> viewedPromoWindows;
	bool isDeveloper = false;
	// The first login on the last day with a login, by the phone's clock.
	Stored_Date loginTimer;
	// The app's version at the first launch.
	std::string registerVersion;
	// Days with a login.
	int loginDayNum = 0;
	// Whether he bought something, or quit the game, on the first day: see Mediator_Firebase::LogWhetherHePays.
	bool isFirstDayPay = false;
	// Whether stories show their characters from the waist up.
	bool isHalfBody = false;
	// Analytics events that are sent only once for each player.
	std::vector<std::string> loggedEventIds;
	VO_NoviceTask noviceTask;
	// When the novice tasks end, by the phone's clock, and whether that time is set.
	Stored_Date _frisetNoviceTaskTicks;
	bool _frisetNoviceTaskDay = false;
	// The event tickets: whether the old ones were exchanged, and how many there are.
	bool _conversionInitialized = false;
	int _ticketsVoucher = 0;
	// The ids of the latest gifts with tickets.
	std::vector<std::string> giftsOnce;
	// Books that have shown the starter pack today.
	std::vector<std::string> OpenBookSubscriptions;
	// The next midnight in UTC, when the counts of the day start anew.
	Stored_Date zeroPointTimer;
	// The books that he has read, the latest first. collectBookList has the same order.
	std::vector<std::string> HistoryBookList;
	VO_PlayerInfo playerInfo;
	// The rewards for coming back: days so far, the midnight after the last of them, and what is claimed.
	int cumulativeSigninDayNumber = 0;
	Stored_Date cumulativeSigninNextDayTime;
	std::vector<bool> cumulativeSigninRewardState;
	VO_DailyTask dailyTask;
	std::vector<std::string> collectBookList;
	// The id of the last broadcast whose free books he took.
	std::string dailyFreeKeyId;
	// Books whose content warning he has seen.
	std::vector<std::string> warningTagsHintList;
	// Adverts watched for flowers today.
	int FlowersAdNumberViews = 0;

	static void Fields(auto&& field, auto& profile)
	{
		field("currentLanguage", profile.currentLanguage);
		field("lastOpenedLanguage", profile.lastOpenedLanguage, personal_data);
		field("isFirstLaunch", profile.isFirstLaunch, in_snapshot | personal_data);
		field("hasSeenRateUsWindow", profile.hasSeenRateUsWindow, in_snapshot);
		field("hasSeenLanguageWindow", profile.hasSeenLanguageWindow, in_snapshot);
		field("hasBoughtSomething", profile.hasBoughtSomething, in_snapshot | personal_data);
		field("hasChosenProgramOutfit", profile.hasChosenProgramOutfit, in_snapshot | personal_data);
		field("totalChaptersPlayed", profile.totalChaptersPlayed, in_snapshot | personal_data);
		field("firstOpenDate", profile.firstOpenDate, in_snapshot | personal_data);
		field("lastPlayedBookId", profile.lastPlayedBookId, in_snapshot | personal_data);
		field("firstPlayedBookId", profile.firstPlayedBookId, in_snapshot);
		field("firstDeeplinkBookId", profile.firstDeeplinkBookId, in_snapshot);
		field("DeeplinkNetwork", profile.DeeplinkNetwork, in_snapshot);
		field("DeeplinkCampaignName", profile.DeeplinkCampaignName, in_snapshot);
		field("DeeplinkCreativeName", profile.DeeplinkCreativeName, in_snapshot);
		field("totalMoneySpent", profile.totalMoneySpent, in_snapshot);
		field("lastAdsEcpm", profile.lastAdsEcpm, in_snapshot);
		field("booksRemovedFromContinueSection", profile.booksRemovedFromContinueSection, in_snapshot);
		field("adsWatchedSuccesfully", profile.adsWatchedSuccesfully, in_snapshot | personal_data);
		field("diamondsSpent", profile.diamondsSpent, in_snapshot);
		field("purchasedDiamondsSpent", profile.purchasedDiamondsSpent, in_snapshot);
		field("paidTimes", profile.paidTimes, in_snapshot);
		field("achievements", profile.achievements, in_snapshot);
		field("hasSeenBookPreviewV2InitialAnimation", profile.hasSeenBookPreviewV2InitialAnimation, in_snapshot);
		field("secondBookOpen", profile.secondBookOpen, in_snapshot);
		field("lastEngagedBook", profile.lastEngagedBook, in_snapshot);
		field("lastFinishedBook", profile.lastFinishedBook, in_snapshot);
		field("payedActions", profile.payedActions, in_snapshot);
		field("_lastViewedBookPreviewMessageTicks", profile._lastViewedBookPreviewMessageTicks, in_snapshot);
		field("boughtNovelFestivalDescounts", profile.boughtNovelFestivalDescounts, in_snapshot);
		field("viewedPromoWindows", profile.viewedPromoWindows, in_snapshot);
		field("isDeveloper", profile.isDeveloper, in_snapshot);
		field("loginTimer", profile.loginTimer, in_snapshot);
		field("registerVersion", profile.registerVersion, in_snapshot);
		field("loginDayNum", profile.loginDayNum, in_snapshot);
		field("isFirstDayPay", profile.isFirstDayPay, in_snapshot);
		field("isHalfBody", profile.isHalfBody, in_snapshot);
		field("loggedEventIds", profile.loggedEventIds, in_snapshot);
		field("noviceTask", profile.noviceTask, in_snapshot);
		field("_frisetNoviceTaskTicks", profile._frisetNoviceTaskTicks, in_snapshot);
		field("_frisetNoviceTaskDay", profile._frisetNoviceTaskDay, in_snapshot);
		field("_conversionInitialized", profile._conversionInitialized, in_snapshot);
		field("_ticketsVoucher", profile._ticketsVoucher, in_snapshot);
		field("giftsOnce", profile.giftsOnce, in_snapshot_as("ticketGifts"));
		field("OpenBookSubscriptions", profile.OpenBookSubscriptions, in_snapshot);
		field("zeroPointTimer", profile.zeroPointTimer, in_snapshot);
		field("HistoryBookList", profile.HistoryBookList, in_snapshot);
		field("playerInfo", profile.playerInfo, in_snapshot);
		field("cumulativeSigninDayNumber", profile.cumulativeSigninDayNumber, in_snapshot);
		field("cumulativeSigninNextDayTime", profile.cumulativeSigninNextDayTime, in_snapshot);
		field("cumulativeSigninRewardState", profile.cumulativeSigninRewardState, in_snapshot);
		field("dailyTask", profile.dailyTask, in_snapshot);
		field("collectBookList", profile.collectBookList, in_snapshot);
		field("dailyFreeKeyId", profile.dailyFreeKeyId, in_snapshot);
		field("warningTagsHintList", profile.warningTagsHintList, in_snapshot);
		field("FlowersAdNumberViews", profile.FlowersAdNumberViews, in_snapshot);
	}
};
