#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "player/announced_books.h"
#include "player/playthrough_record.h"

// Sent with each payment in diamonds: the player's total spending, before and after it.
struct VO_Diamonds_Spent_Changed
{
	int diamondsSpentBefore = 0;
	int diamondsSpentAfter = 0;
};

// The player's profile: his languages and books, what he has seen, spent and done so far. The features read and change
// it here; every change is saved at once. A feature that keeps a record of its own in the profile changes that directly
// and calls Save.
class Proxy_Player_Playthrough_Progress : public Proxy_Storage_File<VO_Player_Playthrough_Progress>, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Player_Playthrough_Progress";
	static constexpr Topic<VO_Diamonds_Spent_Changed> DiamondsSpentChanged{"DiamondsSpentChanged"};
	// With the id of the book.
	static constexpr Topic<std::string> Analytics_Set_First_Book{"Analytics_Set_First_Book"};
	static constexpr Topic<> UpdateCollectData{"UpdateCollectData"};
	// Sent at the player's first purchase.
	static constexpr Topic<> FirstPurchase{"Proxy_Player_Playthrough_Progress.FirstPurchase"};
	// Sent when a new day has begun in UTC and the daily counts are reset.
	static constexpr Topic<> NewDay{"ZeroPointExpire"};

	explicit Proxy_Player_Playthrough_Progress(Facade& facade);

	void Save() override;
	// The player has asked to delete his data: nothing is saved any more in this run.
	void MarkSaveDelete() { isDeleted = true; }

	// The first launch lasts until the first book is chosen.
	bool IsFirstLaunch() const { return data.isFirstLaunch; }
	void SetAlreadyLaunchedAndChosenFirstBook() { Set(data.isFirstLaunch, false); }
	// True from the first launch to the end of the run. The value is final after the synchronization with the game
	// server.
	bool isFirstSession() const { return firstSession; }
	void RefreshIsFirstSession(bool afterSynchronization);

	Date GetFirstOpenDate() const;
	// Replaces the phone's time by the server's, as long as the first launch lasts.
	void SetFirstOpenDateFromTimeServerIfNeeded();
	const std::string& GetFirstRegisterVersion() const { return data.registerVersion; }
	void OnSetFirstRegisterVersion();

	bool WasLanguageChangedManually() const { return !data.currentLanguage.empty(); }
	const std::string& GetCurrentLanguage() const { return data.currentLanguage; }
	void SetCurrentLanguage(std::string_view languageCode) { Set(data.currentLanguage, languageCode); }
	const std::string& GetLastOpenedLanguage() const { return data.lastOpenedLanguage; }
	void SetLastOpenedLanguage(std::string_view languageCode) { Set(data.lastOpenedLanguage, languageCode); }

	// What the player has seen and done once.
	bool HasSeenLanguageWindow() const { return data.hasSeenLanguageWindow; }
	void SetSeenLanguageWindow() { Set(data.hasSeenLanguageWindow, true); }
	void SetSeenRateUsWindow() { Set(data.hasSeenRateUsWindow, true); }
	bool ShouldShowRateUsWindowAfterChapter(int chapter) const { return !data.hasSeenRateUsWindow && chapter == 2; }
	bool HasSeenBookPreviewV2InitialAnimation() const { return data.hasSeenBookPreviewV2InitialAnimation; }
	void SetSeenBookPreviewV2InitialAnimation() { Set(data.hasSeenBookPreviewV2InitialAnimation, true); }
	Date lastViewedBookPreviewMessageUtcDate() const { return data._lastViewedBookPreviewMessageTicks; }
	void SetLastViewedBookPreviewMessageUtcDate(const Date& time)
	{
		Set(data._lastViewedBookPreviewMessageTicks, time);
	}
	void SetChosenProgramOutfit() { Set(data.hasChosenProgramOutfit, true); }
	bool IsHalfBody() const { return data.isHalfBody; }
	void OnSetBodyState(bool isHalfBody) { Set(data.isHalfBody, isHalfBody); }
	bool IsPromoWindowViewed(std::string_view windowId) const;
	void SetPromoWindowViewed(std::string_view id);
	void ResetPromoWindowViewed(std::string_view promoWindow);
	bool IsShowWarningTags(std::string_view bookId) const;
	void AddWarningTagsHintList(std::string_view bookId);
	// Analytics events that are sent only once for each player. A second time is logged as an error.
	bool HasLoggedEvent(std::string_view eventName) const;
	void LoggedEvent(std::string_view eventName);

	// What he has spent.
	bool HasBoughtSomething() const { return data.hasBoughtSomething; }
	void SetBoughtSomething();
	// Call this after a purchase. It adds the catalogue's price.
	void IncreaseTotalMoneySpend(std::string_view sku);
	float GetTotalMoneySpent() const { return data.totalMoneySpent; }
	int totalDiamondsSpent() const { return data.diamondsSpent; }
	// The diamonds include the purchased ones.
	void IncreaseTotalDiamondsSpent(int diamonds, int purchasedDiamonds);
	void IncreaseSuccessfulAdsCount() { Set(data.adsWatchedSuccesfully, data.adsWatchedSuccesfully + 1); }
	bool IsConversionInitialized() const { return data._conversionInitialized; }
	void SetConversionInitialized() { Set(data._conversionInitialized, true); }
	void SetTicketsAmount(int amount) { Set(data._ticketsVoucher, amount); }
	bool IsNovelFestivalDiscountBought(std::string_view festivalId) const;
	void SetFestivalDiscountBought(std::string_view festivalId);

	// The books, by their full ids.
	int totalChaptersPlayed() const { return data.totalChaptersPlayed; }
	void IncreaseTotalChapterPlayed() { Set(data.totalChaptersPlayed, data.totalChaptersPlayed + 1); }
	const std::string& GetLastPlayedBookId() const { return data.lastPlayedBookId; }
	void SetLastBook(std::string_view bookId) { Set(data.lastPlayedBookId, bookId); }
	const std::string& GetFirstPlayedBookId() const { return data.firstPlayedBookId; }
	// Only the first call counts.
	void SetFirstBook(std::string_view bookId);
	void SetLastFinishedBook(std::string_view book) { Set(data.lastFinishedBook, book); }
	void SetLastEngagedBook(std::string_view book);
	bool ShouldShowBookInContinueSection(std::string_view bookFullId) const;
	void SetBookVisibleInContinueSection(std::string_view bookFullId, bool visible);
	// The latest first.
	const std::vector<std::string>& GetHistoryBookList() const { return data.HistoryBookList; }
	void AddHistoryBook(std::string_view bookId);
	void RemoveHistoryBook(std::string_view bookId);
	const std::vector<std::string>& GetCollectBookList() const { return data.collectBookList; }
	void AddCollectBookList(std::string_view bookId);
	void RemoveCollectBook(std::string_view bookId);

	// Books that broadcasts name. Those of GetRotatingBroadcastInfo are for the lobby's banner.
	std::vector<std::string> GetRotatingBroadcastInfo() const;
	// Reads from the broadcast which books cost no key for a while.
	const Config_Limited_Exemption& GetLimitedExemptionData();
	Config_Limited_Exemption configLimitedExemption;
	bool IsExempt(std::string_view bookFullId) const;
	// The books of the current daily gift. Empty once the player has taken it.
	std::vector<std::string> FindDailyFreeKeyBooks() const;
	// Takes the daily gift: adds its books to the player's collection. The same broadcast then gives no more.
	std::vector<std::string> GetDailyFreeKeyBooksBroadcastInfo();
	// Makes all chapters of a loaded book free for a day, or ends that.
	void RefreshFreeBookTime(std::string_view bookId);
	void ResetFreeBookTime(std::string_view bookId);

	// The campaign whose link brought the player. The first link counts; until then the values are "NULL".
	const std::string& GetFirstDeeplinkBook() const { return data.firstDeeplinkBookId; }
	const std::string& GetDeeplinkNetwork() const { return data.DeeplinkNetwork; }
	const std::string& GetDeeplinkCampaignName() const { return data.DeeplinkCampaignName; }
	const std::string& GetDeeplinkCreativeName() const { return data.DeeplinkCreativeName; }
	void SetFirstDeeplinkBook(std::string_view bookId) { SetFirst(data.firstDeeplinkBookId, bookId); }
	void SetDeeplinkNetwork(std::string_view network) { SetFirst(data.DeeplinkNetwork, network); }
	void SetDeeplinkCampaignName(std::string_view name) { SetFirst(data.DeeplinkCampaignName, name); }
	void SetDeeplinkCreativeName(std::string_view name) { SetFirst(data.DeeplinkCreativeName, name); }

	// The days. Logins and the tasks of the first days follow the phone's clock, all else the server's.
	// The first call on a day counts the day and returns true.
	bool IsDailyFirstLogin();
	int GetLoginDayNum() const { return data.loginDayNum; }
	bool IsFirstDayPay() const { return data.isFirstDayPay; }
	// Call this after a purchase.
	void OnSetFirstDayPayStatus();
	// The first call gives the player three days for the novice tasks. The end is never further away than that.
	bool IsNoviceTaskExpire();
	// The first call on a day sends NewDay and returns true.
	bool TryToBeginDay();
	void OnOneSecondHasPassed() override { TryToBeginDay(); }

	// Reads the current rewards for coming back from the broadcast.
	void OnSetBroadcastInfo();
	Config_Cumulative_Signin configCumulativeSignin;
	// The number of days in a row, up to today or yesterday. 0 after a missed day.
	int CumulativeSigninDayNumber() const;
	// When the player can sign in for the next day, and whether that time has come.
	Date CumulativeSigninTime() const { return data.cumulativeSigninNextDayTime; }
	bool CanSignIn() const;
	// Counts the current day, once.
	void OnSetCumulativeSigninNextDayTime();
	const std::vector<bool>& GetCumulativeSigninDayRewardState() const { return data.cumulativeSigninRewardState; }
	void OnSetCumulativeSigninDayRewardState(int index, bool isClaim);

private:
	// Marks a developer's profile. The mark is never taken back.
	void TrySetIsDeveloper();
	template <typename T>
	void Set(T& place, const auto& value)
	{
		if (place == value)
			return;
		place = value;
		Save();
	}
	void SetFirst(std::string& place, std::string_view value);
	void AddOnce(std::vector<std::string>& list, std::string_view id);
	void Remove(std::vector<std::string>& list, std::string_view id);
	void SetFreeEndTime(std::string_view bookId, const Date& time);
	void MakeRoomForRewards();

	bool firstSession = false;
	bool isFirstSessionSettled = false;
	bool isDeleted = false;
};
