/*
 * Rewards a player who has read a book as far as it is out, and closes the book's account once no
 * more chapters will come.
 */
#include "story/chapter/book_completion.h"

#include "core/made_at_start.h"
#include "shop/coupons.h"
#include "shop/piggy_bank.h"

static const Made_At_Start<Command_Check_Book_Completion_Progress> checkCompletion;

void Command_Check_Book_Completion_Progress::Execute(const Lobby_Book& book)
{
	if (!Proxy_Loaded_Lobby_Books::IsFullyRead(*book))
		return;
	SendNotification(AnalyticsPlayedToCurrentEndOfBook, book->chapterManifest);
	// With 5 of 8 chapters out, a reader of all 5 gets this reward, but the steps below wait.
	Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::BookFinished);
	// As long as chapters are to come, its coupon lowers their prices.
	if (!book->bookManifest.isFullyReleased)
		return;
	SendNotification(BookFinished, book->GetFullId());
	Get<Proxy_Coupon_Storage>(facade).RemoveActiveCoupon(book->GetFullId());
}
