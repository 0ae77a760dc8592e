/*
 * Keeps the player's stored profile and applies the rules for days, purchases, books and
 * broadcasts to it. Simple setters go through Set, AddOnce or Remove, which save only when
 * something has changed; other methods change the data directly and then save, some with a
 * notification. Save adds the developer's mark before the base class writes. Settings from
 * broadcasts live beside the stored data, so they are read again in each run.
 */
#include "player/playthrough_profile.h"

#include "accounts/save_metadata.h"
#include "books/loaded_books.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "wallet/product_catalogue.h"

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Player_Playthrough_Progress> playthroughProgress;
// Fills the sign-in and exemption settings and resets outdated daily counts at once, without
// waiting for the first tick.
static const Before_Lobby preparation("player_profile", [](Facade& facade) {
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.OnSetBroadcastInfo();
	profile.GetLimitedExemptionData();
	profile.TryToBeginDay();
});

Proxy_Player_Playthrough_Progress::Proxy_Player_Playthrough_Progress(Facade& facade)
	: Proxy_Storage_File(Name, facade, {.file = "plthr"})
{
	TrySetIsDeveloper();
}

void Proxy_Player_Playthrough_Progress::TrySetIsDeveloper()
{
	// The metadata may not be there when the profile is created, so Save calls this again. With |=
	// a mark once set survives metadata without one.
	if (const auto* metadata = Find<Proxy_Game_State_Metadata>(facade))
		data.isDeveloper |= metadata->data.isDeveloper;
}

void Proxy_Player_Playthrough_Progress::Save()
{
	// Later changes still alter the data in memory, but the deleted profile isn't written again.
	if (isDeleted)
		return;
	TrySetIsDeveloper();
	Proxy_Storage_File::Save();
}

void Proxy_Player_Playthrough_Progress::SetFirst(std::string& place, std::string_view value)
{
	// Only the placeholder "NULL" gives way: once "spring" is stored, a later "summer" is ignored.
	if (place == VO_Player_Playthrough_Progress::DefaultDeeplinkBook)
		Set(place, value);
}

void Proxy_Player_Playthrough_Progress::AddOnce(std::vector<std::string>& list, std::string_view id)
{
	if (AddIfNotPresent(list, std::string(id)))
		Save();
}

void Proxy_Player_Playthrough_Progress::Remove(std::vector<std::string>& list, std::string_view id)
{
	// A copy, because the id may be a view of a text in this list.
	if (std::erase(list, std::string(id)))
		Save();
}

void Proxy_Player_Playthrough_Progress::RefreshIsFirstSession(bool afterSynchronization)
{
	// Calls before the synchronization may still change the value. The first call with true fixes
	// it, so choosing the first book later doesn't end the first session.
	if (isFirstSessionSettled)
		return;
	firstSession = IsFirstLaunch();
	isFirstSessionSettled = afterSynchronization;
}

Date Proxy_Player_Playthrough_Progress::GetFirstOpenDate() const
{
	return Date::FromText(data.firstOpenDate, date_pattern::general).value_or(Date());
}

void Proxy_Player_Playthrough_Progress::SetFirstOpenDateFromTimeServerIfNeeded()
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// A later date comes from a clock that was ahead. Events that begin days after it would come too late.
	if (IsFirstLaunch() || GetFirstOpenDate() > now)
		Set(data.firstOpenDate, data.FormatDateTime(now));
}

void Proxy_Player_Playthrough_Progress::OnSetFirstRegisterVersion()
{
	Set(data.registerVersion, device::AppVersion());
}

bool Proxy_Player_Playthrough_Progress::IsPromoWindowViewed(std::string_view windowId) const
{
	return Contains(data.viewedPromoWindows, windowId);
}

void Proxy_Player_Playthrough_Progress::SetPromoWindowViewed(std::string_view id)
{
	AddOnce(data.viewedPromoWindows, id);
}

void Proxy_Player_Playthrough_Progress::ResetPromoWindowViewed(std::string_view promoWindow)
{
	Remove(data.viewedPromoWindows, promoWindow);
}

bool Proxy_Player_Playthrough_Progress::IsShowWarningTags(std::string_view bookId) const
{
	return !Contains(data.warningTagsHintList, bookId);
}

void Proxy_Player_Playthrough_Progress::AddWarningTagsHintList(std::string_view bookId)
{
	AddOnce(data.warningTagsHintList, bookId);
}

bool Proxy_Player_Playthrough_Progress::HasLoggedEvent(std::string_view eventName) const
{
	return Contains(data.loggedEventIds, eventName);
}

void Proxy_Player_Playthrough_Progress::LoggedEvent(std::string_view eventName)
{
	if (HasLoggedEvent(eventName))
		return Logger_Orvane::LogError("can not log same event: " + std::string(eventName));
	AddOnce(data.loggedEventIds, eventName);
}

void Proxy_Player_Playthrough_Progress::SetBoughtSomething()
{
	if (HasBoughtSomething())
		return;
	// The flag is set before the notification, so a listener that asks HasBoughtSomething gets
	// true.
	Set(data.hasBoughtSomething, true);
	SendNotification(FirstPurchase);
}

void Proxy_Player_Playthrough_Progress::IncreaseTotalMoneySpend(std::string_view sku)
{
	const auto price = Controller_Dravo::TryGetPriceForSku(sku);
	if (!price)
		return Logger_Orvane::LogError("Unknown price for sku: " + std::string(sku));
	data.totalMoneySpent += *price;
	++data.paidTimes;
	Save();
}

void Proxy_Player_Playthrough_Progress::IncreaseTotalDiamondsSpent(int diamonds, int purchasedDiamonds)
{
	// Kept for the notification, which needs both totals: 100 spent before and 30 now give 100 and
	// 130.
	const int before = data.diamondsSpent;
	data.diamondsSpent += diamonds;
	data.purchasedDiamondsSpent += purchasedDiamonds;
	++data.payedActions;
	SaveAndTell(DiamondsSpentChanged, VO_Diamonds_Spent_Changed{before, data.diamondsSpent});
}

bool Proxy_Player_Playthrough_Progress::IsNovelFestivalDiscountBought(std::string_view festivalId) const
{
	return Contains(data.boughtNovelFestivalDescounts, festivalId);
}

void Proxy_Player_Playthrough_Progress::SetFestivalDiscountBought(std::string_view festivalId)
{
	AddOnce(data.boughtNovelFestivalDescounts, festivalId);
}

void Proxy_Player_Playthrough_Progress::SetFirstBook(std::string_view bookId)
{
	if (!data.firstPlayedBookId.empty())
		return;
	Set(data.firstPlayedBookId, bookId);
	SendNotification(Analytics_Set_First_Book, bookId);
}

void Proxy_Player_Playthrough_Progress::SetLastEngagedBook(std::string_view book)
{
	// Must run before the new book is stored, because it compares with the previous one. The very
	// first book leaves the flag alone; a different one after it sets the flag, and the Set below
	// saves both.
	if (data.lastEngagedBook != book && !data.lastEngagedBook.empty())
		data.secondBookOpen = true;
	Set(data.lastEngagedBook, book);
}

bool Proxy_Player_Playthrough_Progress::ShouldShowBookInContinueSection(std::string_view bookFullId) const
{
	return !Contains(data.booksRemovedFromContinueSection, bookFullId);
}

void Proxy_Player_Playthrough_Progress::SetBookVisibleInContinueSection(std::string_view bookFullId, bool visible)
{
	if (visible)
		Remove(data.booksRemovedFromContinueSection, bookFullId);
	else
		AddOnce(data.booksRemovedFromContinueSection, bookFullId);
}

void Proxy_Player_Playthrough_Progress::AddHistoryBook(std::string_view bookId)
{
	if (bookId.empty())
		return EngineWarning("[HistoryBook] bookId is wrong: ");
	// A copy, because the id may be a view of an entry in this list, which the erasing would
	// spoil.
	const std::string id(bookId);
	// Erasing first moves a repeated book to the front: adding B to A, B, C gives B, A, C.
	std::erase(data.HistoryBookList, id);
	data.HistoryBookList.insert(data.HistoryBookList.begin(), id);
	Save();
}

void Proxy_Player_Playthrough_Progress::RemoveHistoryBook(std::string_view bookId)
{
	Remove(data.HistoryBookList, bookId);
}

void Proxy_Player_Playthrough_Progress::AddCollectBookList(std::string_view bookId)
{
	if (bookId.empty())
		return EngineWarning("[CollectBook] bookId is wrong: ");
	// Unlike in the history, a book that is already there keeps its place. The notification is
	// sent even then.
	if (!Contains(data.collectBookList, bookId))
		data.collectBookList.emplace(data.collectBookList.begin(), bookId);
	SaveAndTell(UpdateCollectData);
}

void Proxy_Player_Playthrough_Progress::RemoveCollectBook(std::string_view bookId)
{
	Remove(data.collectBookList, bookId);
}

std::vector<std::string> Proxy_Player_Playthrough_Progress::GetRotatingBroadcastInfo() const
{
	const auto config =
		Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_Rotating_Broadcast>(Names_Broadcast::CarouselBanner);
	return config ? config->books : std::vector<std::string>();
}

const Config_Limited_Exemption& Proxy_Player_Playthrough_Progress::GetLimitedExemptionData()
{
	configLimitedExemption.hasConfig = false;
	const auto broadcast =
		Get<Proxy_Broadcasts>(facade).GetBestMatchBroadcastsByVersion(Names_Broadcast::LimitedExemption);
	if (!broadcast)
		return configLimitedExemption;
	auto config = Extensions_Broadcasts::TryParsePayload<Config_Limited_Exemption>(*broadcast);
	const auto dates = Extensions_Broadcasts::TryToGetTimerData(*broadcast);
	if (config && dates)
		configLimitedExemption = {true, std::move(config->books), dates->startDate, dates->endDate};
	return configLimitedExemption;
}

bool Proxy_Player_Playthrough_Progress::IsExempt(std::string_view bookFullId) const
{
	// The start is excluded and the end included: from 10:00 to 12:00, a book isn't exempt at
	// exactly 10:00 but still is at 12:00.
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	return Contains(configLimitedExemption.books, bookFullId) && configLimitedExemption.startDate < now &&
		   now <= configLimitedExemption.finishDate;
}

std::vector<std::string> Proxy_Player_Playthrough_Progress::FindDailyFreeKeyBooks() const
{
	const auto gift = Get<Proxy_Broadcasts>(facade).GetBestMatchBroadcastsByVersion(Names_Broadcast::DailyFreeKey);
	// The stored id marks the gift as taken; a broadcast with another id counts as a new one.
	if (!gift || gift->id == data.dailyFreeKeyId)
		return {};
	const auto config = Extensions_Broadcasts::TryParsePayload<Config_Daily_Free_Key_Broadcast>(*gift);
	return config ? config->books : std::vector<std::string>();
}

std::vector<std::string> Proxy_Player_Playthrough_Progress::GetDailyFreeKeyBooksBroadcastInfo()
{
	// Must come before the id is stored, because the search returns nothing afterwards. Without
	// books the id isn't stored, so a gift whose payload can't be read doesn't count as taken.
	const std::vector<std::string> books = FindDailyFreeKeyBooks();
	for (const std::string& book : books)
		AddCollectBookList(book);
	if (const auto gift = Get<Proxy_Broadcasts>(facade).GetBestMatchBroadcastsByVersion(Names_Broadcast::DailyFreeKey);
		gift && !books.empty())
		Set(data.dailyFreeKeyId, gift->id);
	return books;
}

void Proxy_Player_Playthrough_Progress::SetFreeEndTime(std::string_view bookId, const Date& time)
{
	// Books that aren't loaded are left alone. With an end at 18:00, a new one at 15:00 is ignored
	// and one at 20:00 is stored. The default date skips that comparison, which lets
	// ResetFreeBookTime end the free time early.
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	// A later end time stays.
	if (!book || (time != Date() && book->chapterProgress.freeEndTime > time))
		return;
	ChangeProgress(book->GetFullId(), facade, [&](auto& progress) { progress.freeEndTime = time; });
}

void Proxy_Player_Playthrough_Progress::RefreshFreeBookTime(std::string_view bookId)
{
	SetFreeEndTime(bookId, Get<Proxy_Time_Server>(facade).GetUtcDateNow() + 24h);
}

void Proxy_Player_Playthrough_Progress::ResetFreeBookTime(std::string_view bookId)
{
	SetFreeEndTime(bookId, {});
}

bool Proxy_Player_Playthrough_Progress::IsDailyFirstLogin()
{
	const Date now = DeviceUtcNow();
	// Compares calendar days, not spans of 24 hours: logins at 23:50 and 00:10 count as two days.
	// A clock set back to another day counts too.
	if (data.loginTimer.Midnight() == now.Midnight())
		return false;
	data.loginTimer = now;
	++data.loginDayNum;
	Save();
	return true;
}

void Proxy_Player_Playthrough_Progress::OnSetFirstDayPayStatus()
{
	// The number is 1 from the first counted login until the next day's, so IsDailyFirstLogin must
	// have run before.
	if (data.loginDayNum == 1)
		Set(data.isFirstDayPay, true);
}

bool Proxy_Player_Playthrough_Progress::IsNoviceTaskExpire()
{
	const Date now = DeviceUtcNow();
	// Also the limit for an end that is already stored. Begun on the 10th, the tasks end on the
	// 13th; if the clock then goes back to the 1st, the end becomes the 4th.
	const Date latestEnd = now + Days(3);
	// The phone's clock may have been ahead when the three days began.
	if (!data._frisetNoviceTaskDay || data._frisetNoviceTaskTicks > latestEnd)
	{
		data._frisetNoviceTaskDay = true;
		data._frisetNoviceTaskTicks = latestEnd;
		Save();
	}
	return data._frisetNoviceTaskTicks < now;
}

bool Proxy_Player_Playthrough_Progress::TryToBeginDay()
{
	const auto& clock = Get<Proxy_Time_Server>(facade);
	if (!clock.HasCome(data.zeroPointTimer))
		return false;
	// Set before NewDay is sent, so a listener that calls this again doesn't start a second reset.
	// Several days away give one reset, not one for each day.
	data.zeroPointTimer = clock.GetUtcDateNow().Midnight() + 24h;
	data.OpenBookSubscriptions.clear();
	data.FlowersAdNumberViews = 0;
	data.dailyTask = {};
	SaveAndTell(NewDay);
	return true;
}

void Proxy_Player_Playthrough_Progress::OnSetBroadcastInfo()
{
	auto config =
		Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_Cumulative_Signin>(Names_Broadcast::CumulativeSignin);
	configCumulativeSignin.hasConfig = config.has_value();
	if (!config)
		return;
	configCumulativeSignin = std::move(*config);
	// The assignment above has replaced the whole struct, this flag included.
	configCumulativeSignin.hasConfig = true;
	MakeRoomForRewards();
}

void Proxy_Player_Playthrough_Progress::MakeRoomForRewards()
{
	auto& claimed = data.cumulativeSigninRewardState;
	// Only grows: five entries and seven rewards give seven entries, the new ones false. A shorter
	// list of rewards drops no claims.
	claimed.resize(std::max(claimed.size(), configCumulativeSignin.cumulativeRewards.size()));
}

int Proxy_Player_Playthrough_Progress::CumulativeSigninDayNumber() const
{
	const Date today = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
	// After a sign-in on the 4th, the stored time is midnight at the start of the 5th. The row
	// holds through the 5th; from the 6th on it is broken and the number is 0.
	const bool isInRow = !CanSignIn() || CumulativeSigninTime() == today;
	return isInRow ? data.cumulativeSigninDayNumber : 0;
}

bool Proxy_Player_Playthrough_Progress::CanSignIn() const
{
	return Get<Proxy_Time_Server>(facade).HasCome(CumulativeSigninTime());
}

void Proxy_Player_Playthrough_Progress::OnSetCumulativeSigninNextDayTime()
{
	if (!CanSignIn())
		return;
	// Must come before the next time is set. After that CanSignIn is false, and
	// CumulativeSigninDayNumber would return the old count even after a missed day. Four days in a
	// row become 5 here, a broken row becomes 1.
	data.cumulativeSigninDayNumber = CumulativeSigninDayNumber() + 1;
	data.cumulativeSigninNextDayTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight() + 24h;
	Save();
}

void Proxy_Player_Playthrough_Progress::OnSetCumulativeSigninDayRewardState(int index, bool isClaim)
{
	// The cloud save may have brought another profile, with fewer entries.
	MakeRoomForRewards();
	if (index >= 0 && std::size_t(index) < data.cumulativeSigninRewardState.size())
		data.cumulativeSigninRewardState[std::size_t(index)] = isClaim;
	Save();
}
