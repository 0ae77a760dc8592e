/*
 * Works out what a book's play button offers and shows it. WayInto turns the reading progress and
 * the manifest into one of six ways, and RefreshButton switches on the node of that way, the key
 * sign and the ground. CostsKey builds on WayInto, so the key sign can't appear on a button that
 * doesn't lead into a chapter. The key sign also serves as the record of what the player was last
 * told, which CostsNoMoreThanSaid compares with the present state.
 */
#include "lobby/preview/play_button.h"

#include "assets/localized_text.h"
#include "core/time/time_server.h"
#include "lobby/covers/book_covers.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "wallet/book_passes.h"

static const Component_Class<Behavior_Play_Book_Button_Enabler> registered;

void Behavior_Play_Book_Button_Enabler::Parts(View_Parts& parts)
{
	// The order must be that of Way_Into_Book, because RefreshButton uses the enum's value as the
	// index into ways.
	parts("playButtonParent", ways[0]);
	parts("continueButtonParent", ways[1]);
	parts("nextBookButtonParent", ways[2]);
	parts("comingSoonButtonParent", ways[3]);
	parts("toBeContinuedButtonParent", ways[4]);
	parts("theEndButtonParent", ways[5]);
	parts("ground", ground);
	parts("playKeysParent", playKeysParent);
}

void Behavior_Play_Book_Button_Enabler::RefreshButton(const VO_Lobby_Book_Data& book) const
{
	const Way_Into_Book way = WayInto(book);
	for (std::size_t i = 0; i < ways.size(); ++i)
		ways[i].SetActive(i == std::size_t(way));
	// The play node also serves a later chapter that hasn't been started. Chapter 3, not yet
	// begun, shows the second caption.
	const bool isAtFirst = book.chapterProgress.chapterNumber == VO_Book_Progress_Current_Chapter::FirstChapter;
	if (const auto caption = ways[0].GetDown<Key_Localized_Text>(true))
		caption->ShowKey(isAtFirst ? "#button_play" : "#obtain_read_book");
	playKeysParent.SetActive(CostsKey(book));
	ground.SetText(GroundOfPlayButton(book));
}

bool Behavior_Play_Book_Button_Enabler::CostsNoMoreThanSaid(const VO_Lobby_Book_Data& book) const
{
	// Read before RefreshButton, which overwrites the sign. The result is false only when no key
	// was shown and one is shown now. A key that was shown and is no longer needed lets the press
	// through.
	const bool saidKey = playKeysParent.IsActive();
	RefreshButton(book);
	return saidKey || !playKeysParent.IsActive();
}

const char* GroundOfPlayButton(const VO_Lobby_Book_Data& book)
{
	using Type = VO_Book_Pass_Storage::Type;
	const Facade& facade = Facade::GetInstance();
	const std::string id = book.GetFullId();
	// The first match wins: a novel hides a pass, and a pass hides a coupon.
	if (book.bookManifest.isExclusiveNovel)
		return "novel";
	if (const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForBook(id))
		return pass->type == Type::Gold ? "gold" : pass->type == Type::Day ? "dayPass" : "hourPass";
	const Coupon coupon = Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForBook(id);
	if (coupon && coupon->couponType() == CouponType::Halloween)
		return "halloween";
	// A coupon of a type not named here leaves the ordinary look.
	return coupon && coupon->couponType() == CouponType::SaleBookPrice ? "coupon" : "primary";
}

Way_Into_Book WayInto(const VO_Lobby_Book_Data& book)
{
	// An announced chapter may not be there yet.
	if (book.bookManifest.availableChapters == 0 || !book.chapterManifest)
		return Way_Into_Book::coming_soon;
	// hasAlreadyStarted belongs to the current chapter, not the book, so a player between two
	// chapters gets play again.
	if (!Proxy_Loaded_Lobby_Books::IsFullyRead(book))
		return book.chapterProgress.hasAlreadyStarted ? Way_Into_Book::go_on : Way_Into_Book::play;
	if (!book.bookManifest.isFullyReleased)
		return Way_Into_Book::coming_soon;
	if (!book.bookManifest.hasNextBook())
		return Way_Into_Book::the_end;
	// The manifest names a next book, but it can be opened only while its data exists. The weak
	// pointer tells the two cases apart.
	return book.nextBookData.expired() ? Way_Into_Book::to_be_continued : Way_Into_Book::next_book;
}

bool CostsKey(const VO_Lobby_Book_Data& book)
{
	const Facade& facade = Facade::GetInstance();
	const Way_Into_Book way = WayInto(book);
	const bool leadsIntoChapter = way == Way_Into_Book::play || way == Way_Into_Book::go_on;
	// An exempt player sees no key, although IsChapterNeedsToBeBought still says true for him.
	return leadsIntoChapter && IsChapterNeedsToBeBought(book, facade) &&
		   !Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(book.GetFullId());
}

bool IsChapterNeedsToBeBought(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	const auto& progress = book.chapterProgress;
	// One reason is enough to need no key: the first chapter, a book of the exclusive collection,
	// a bought book, or a chapter that is free by now according to Proxy_Time_Server.
	return progress.chapterNumber != VO_Book_Progress_Current_Chapter::FirstChapter &&
		   !book.bookManifest.isExclusiveCollectionBook && !BookIsBought(book) &&
		   !progress.IsFree(Get<Proxy_Time_Server>(facade).GetUtcDateNow());
}
