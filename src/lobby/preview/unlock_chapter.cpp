/*
 * Takes a chapter from the wish to read it to the loading of its contents. Execute plays at once
 * what is free or already bought. Otherwise TryToBuy unlocks the chapter, for a price or without
 * one, and OnChapterReceived decides what the player sees next. PlayBook is the common end of the
 * ways that lead into reading: it updates progress and profile, leaves a running story, may ask
 * for an ad, saves and starts loading. The purchase data in Proxy_Premium_Content_Save_Data is
 * held for one book at a time, so UnlockChapter switches it to this book and back.
 */
#include "lobby/preview/unlock_chapter.h"

#include "books/exclusive_event.h"
#include "books/premium_content.h"
#include "books/recommended_books.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "core/time/time_server.h"
#include "lobby/preview/open_book.h"
#include "onboarding/soft_start.h"
#include "passes/golden_pass.h"
#include "player/playthrough_profile.h"
#include "reports/reading.h"
#include "shop/interstitial_ads.h"
#include "shop/piggy_bank.h"
#include "story/chapter/load_chapter.h"
#include "story/choices/story_prices.h"

static const Made_At_Start<Command_Unlock_And_Play_Chapter> unlockAndPlay;

void UnlockChapter(const Chapter& chapter, Facade& facade, bool isWholeBook)
{
	auto& bought = Get<Proxy_Premium_Content_Save_Data>(facade);
	const std::string id = chapter->GetFullId();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	// A link may have led him beyond the first chapter before he buys the book.
	isWholeBook |= book && book->bookManifest.isExclusiveCollectionBook;
	// Must come before AddBoughtChapters, or the purchase would be added to whichever book was
	// loaded last.
	bought.InitializeForBook(id);
	// A whole book is entered from its first chapter. If a link led to chapter 4 of a collection
	// book, 1 is recorded, not 4.
	bought.AddBoughtChapters(isWholeBook ? VO_Book_Progress_Current_Chapter::FirstChapter : chapter->chapterNumber);
	// Sent while the purchase data still belongs to this book, before it is switched back below.
	facade.SendNotification(Command_Unlock_And_Play_Chapter::OnChapterBoughtEvent, chapter);
	// The chapter that is still on the screen may belong to another book, whose purchases are loaded again.
	if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
		bought.InitializeForBook(playing->chapter->GetFullId());
}

void SaveEnteredChapter(const VO_Lobby_Book_Data& book)
{
	// The saved state may still be that of the previous chapter, if its end was interrupted.
	if (book.chapterProgress.isFirstPlay)
		Utility_Book_Progress::SetStoryStateFor(book.GetFullId(), {}, {});
	// Saved in either case. Without isFirstPlay, the story state stays, so that the player goes on
	// where he stopped.
	Utility_Book_Progress::SetChapterProgressFor(book.GetFullId(), book.chapterProgress);
}

void Command_Unlock_And_Play_Chapter::Execute(const Config& config)
{
	const std::string id = config.chapterManifest->GetFullId();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	if (!book)
		return Logger_Orvane::LogError(Format("The lobby has no book {0} to play", id));

	// Chapter 1 is free in ordinary books. A collection book is sold as a whole, so even its first
	// chapter has to be bought.
	const bool isFirstChapter =
		config.chapterManifest->chapterNumber == 1 && !book->bookManifest.isExclusiveCollectionBook;
	// When TryToBuy returns false, it has already sent the player elsewhere, to the preview or to
	// the notice about what he lacks, so nothing more is done here.
	if (isFirstChapter || BookIsBought(*book))
		PlayBook(book, config);
	else if (TryToBuy(book, config))
		OnChapterReceived(book, config);
}

bool Command_Unlock_And_Play_Chapter::TryToBuy(const Lobby_Book& book, const Config& config) const
{
	if (!config.isFree)
		return book->bookManifest.isExclusiveCollectionBook ? TryToBuyExclusiveCollectionBook(book, config)
															: TryToBuyNormalChapter(*book, config.chapterManifest);
	// A gift skips both the price and the wallet, also for a collection book.
	UnlockChapter(config.chapterManifest, facade);
	return true;
}

bool Command_Unlock_And_Play_Chapter::TryToBuyNormalChapter(
	const VO_Lobby_Book_Data& book, const Chapter& chapter) const
{
	// A chapter that is free by now is unlocked without a look at the wallet, so a player without
	// keys gets it too.
	if (book.chapterProgress.IsFree(Get<Proxy_Time_Server>(facade).GetUtcDateNow()))
	{
		UnlockChapter(chapter, facade);
		return true;
	}
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	if (!wallet.HasKeys())
	{
		SendNotification(
			VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{ResourceType::Keys, 1, true, {}});
		return false;
	}
	UnlockChapter(chapter, facade);
	const std::string id = book.GetFullId();
	const bool isExempt = Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(id);
	// The key is taken here, while the report is being put together. Without this notification the
	// chapter would cost nothing. The exemption is passed on to ConsumeOneKey, which is called
	// either way.
	SendNotification(
		VO_Analytics_Keys_Spent::OnChapter, VO_Analytics_Keys_Spent{id, book.chapterProgress.chapterNumber,
												wallet.ConsumeOneKey(ConsumeCurrencyObjectId::Chapter, isExempt)});
	return true;
}

bool Command_Unlock_And_Play_Chapter::TryToBuyExclusiveCollectionBook(
	const Lobby_Book& book, const Config& config) const
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const auto& event = Get<Proxy_Exclusive_Collection_Event>(facade);
	const std::string id = book->GetFullId();
	const int price = event.GetPriceOf(book->bookManifest);
	// Only a price higher than the one he saw stops the purchase. Having seen 60, he is sent back
	// to the preview at 80, but at 50 the purchase goes on for 50. The default of -1 stops it at 0
	// or more.
	if (price > config.saidPrice)
	{
		SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
		return false;
	}
	if (!wallet.CanConsumeDiamonds(price))
	{
		// Asks only for what is missing: with a price of 80 and 30 diamonds in the wallet, the
		// amount is 50.
		SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
			VO_Not_Enough_Resource{ResourceType::Diamonds, price - wallet.totalDiamonds(), true, {}});
		return false;
	}
	UnlockChapter(config.chapterManifest, facade);
	// As with the key, the diamonds are taken inside the arguments of this report, so it can't be
	// dropped without dropping the payment.
	SendNotification(VO_Analytics_Diamonds_Spent::OnExclusiveBook,
		VO_Analytics_Diamonds_Spent{"exclusive_collection_book", id,
			wallet.ConsumeDiamonds(price, ConsumeCurrencyObjectId::ExclusiveCollectionBook)});
	if (book->bookManifest.isExclusiveNovel)
		SendNotification(VO_Analytics_Festivall_Novell_Book_Bought::DiamondsSpentOnNovel,
			VO_Analytics_Festivall_Novell_Book_Bought{id, event.IsCheaper(book->bookManifest)});
	return true;
}

void Command_Unlock_And_Play_Chapter::OnChapterReceived(const Lobby_Book& book, const Config& config) const
{
	const std::string id = book->GetFullId();
	if (!book->bookManifest.isExclusiveCollectionBook)
	{
		// If the golden pass is offered, the chapter isn't started from here.
		if (!Get<Proxy_Golden_Pass>(facade).TryOfferBeforeChapter(id))
			PlayBook(book, config);
	}
	else
	{
		// The whole book was bought: its preview shows what is in it.
		if (Get<Proxy_Current_Game_State>(facade).IsChapter())
			facade.RegisterProxy(std::make_shared<Proxy_Pending_Book_Preview>(id, facade));
		else
			SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
		// Reached for a gift as well, since TryToBuy returns true for it too.
		Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::ExclusiveBookPurchased);
	}
	// Sent for both kinds of book, and also when the golden pass offer has come before the
	// chapter.
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(id));
}

void Command_Unlock_And_Play_Chapter::PlayBook(const Lobby_Book& book, const Config& config) const
{
	const std::string id = book->GetFullId();
	// A preview that was waiting to be shown is dropped, because the player is now going to read.
	facade.RemoveProxy(Proxy_Pending_Book_Preview::Name);
	auto& progress = book->chapterProgress;
	// Must come before SaveEnteredChapter, which stores this progress and looks at isFirstPlay.
	progress.BeginRead(config.chapterManifest->version, Get<Proxy_Time_Server>(facade).GetUtcDateNow());

	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.AddHistoryBook(id);
	// Collection books stay out of the last book and of the soft start's genre.
	if (!book->bookManifest.isExclusiveCollectionBook)
	{
		profile.SetLastBook(id);
		auto* softStart = Find<Proxy_Soft_Start>(facade);
		// After a completed soft start, reading any book but the selected one changes the genre to
		// GENRE_OTHER, together with this book's id. The first test on the genre keeps this from
		// happening again with the next book.
		if (softStart && softStart->IsCompleted() && softStart->GetSelectedGenre() != Proxy_Soft_Start::GENRE_OTHER &&
			softStart->GetSelectedGenre() != id)
			softStart->SetSelectedGenre(Proxy_Soft_Start::GENRE_OTHER, id);
	}
	profile.SetBookVisibleInContinueSection(id, true);

	// The running story has to go before the contents of the new chapter are loaded.
	if (Get<Proxy_Current_Game_State>(facade).IsChapter())
		SendNotification(App::UnloadStory);
	TryToShowInterstitial(config);
	if (Get<Proxy_Recommended_Books>(facade).IsRecommendedBook(id))
		SendNotification(AnalyticsRecommendedBookOpened, config.chapterManifest);
	// Saved before loading is requested, so that the entered chapter is on record if loading is
	// cut short.
	SaveEnteredChapter(*book);
	SendNotification(Command_Load_Chapter_Contents::LoadBookContents, config.chapterManifest);
}

void Command_Unlock_And_Play_Chapter::TryToShowInterstitial(const Config& config) const
{
	// Only chooses the source named in the request: a chapter that was being read, or the preview
	// of a book.
	const bool isReading = Get<Proxy_Current_Game_State>(facade).IsChapter();
	if (!config.cancelInterstitialShowing)
		SendNotification(Command_Show_Interstitial_Ad::ShowInterstitialAd,
			Interstitial_Ad_Config{
				isReading ? Proxy_Interstitial_Ads::SourceChapter : Proxy_Interstitial_Ads::SourceBookPreview,
				Proxy_Current_Game_State::Loading});
}
