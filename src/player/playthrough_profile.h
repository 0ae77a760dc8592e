#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "player/announced_books.h"
#include "player/playthrough_record.h"

// With each payment in diamonds: all that the player has ever spent, before and after.
struct VO_Diamonds_Spent_Changed
{
	int diamondsSpentBefore = 0;
	int diamondsSpentAfter = 0;
};

// The player's profile: his languages and books, what he has seen, spent and done so far. The features ask and change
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
	// He had never bought anything before.
	static constexpr Topic<> FirstPurchase{"Proxy_Player_Playthrough_Progress.FirstPurchase"};
	// It is past midnight in UTC, and what is counted by the day begins anew.
	static constexpr Topic<> NewDay{"ZeroPointExpire"};

	explicit Proxy_Player_Playthrough_Progress(Facade& facade);

	void Save() override;
	// The player has asked to forget him: nothing is written any more in this run.
	void MarkSaveDelete() { isDeleted = true; }

	// The first launch lasts until the first book is chosen.
	bool IsFirstLaunch() const { return data.isFirstLaunch; }
	void SetAlreadyLaunchedAndChosenFirstBook() { Set(data.isFirstLaunch, false); }
	// True from the first launch to the end of the run. It counts for good once the cloud save has had its say.
	bool isFirstSession() const { return firstSession; }
	void RefreshIsFirstSession(bool afterSynchronization);

	Date GetFirstOpenDate() const;
	// The server's time takes the place of the phone's, as long as the first launch lasts.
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
	// Analytics events that are sent once in a life. A second time is logged as an error.
	bool HasLoggedEvent(std::string_view eventName) const;
	void LoggedEvent(std::string_view eventName);

	// What he has spent.
	bool HasBoughtSomething() const { return data.hasBoughtSomething; }
	void SetBoughtSomething();
	// After a purchase, by the price of the catalogue.
	void IncreaseTotalMoneySpend(std::string_view sku);
	float GetTotalMoneySpent() const { return data.totalMoneySpent; }
	int totalDiamondsSpent() const { return data.diamondsSpent; }
	// The bought ones are a part of the diamonds.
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
	// The first one stays.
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

	// What the makers say of books. Those of the carousel are for the lobby's banner.
	std::vector<std::string> GetRotatingBroadcastInfo() const;
	// Reads anew which books cost no key for a while.
	const Config_Limited_Exemption& GetLimitedExemptionData();
	Config_Limited_Exemption configLimitedExemption;
	bool IsExempt(std::string_view bookFullId) const;
	// The gift of the day, as long as the player has not taken it.
	std::vector<std::string> FindDailyFreeKeyBooks() const;
	// Takes it: the books are collected, and the same broadcast gives none again.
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
	// True at the first call of a day, which counts it.
	bool IsDailyFirstLogin();
	int GetLoginDayNum() const { return data.loginDayNum; }
	bool IsFirstDayPay() const { return data.isFirstDayPay; }
	// After a purchase.
	void OnSetFirstDayPayStatus();
	// The first call gives the player three days. There are never more left.
	bool IsNoviceTaskExpire();
	// True at the first call of a day, which announces it.
	bool TryToBeginDay();
	void OnOneSecondHasPassed() override { TryToBeginDay(); }

	// The rewards for coming back, as they are now.
	void OnSetBroadcastInfo();
	Config_Cumulative_Signin configCumulativeSignin;
	// In a row, up to today or yesterday. A missed day starts them anew.
	int CumulativeSigninDayNumber() const;
	// When the next day counts, and whether that is so.
	Date CumulativeSigninTime() const { return data.cumulativeSigninNextDayTime; }
	bool CanSignIn() const;
	// Counts the present day, once.
	void OnSetCumulativeSigninNextDayTime();
	const std::vector<bool>& GetCumulativeSigninDayRewardState() const { return data.cumulativeSigninRewardState; }
	void OnSetCumulativeSigninDayRewardState(int index, bool isClaim);

private:
	// Once a developer's, always a developer's.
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
