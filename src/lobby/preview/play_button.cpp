#include "lobby/preview/play_button.h"

#include "core/time/time_server.h"
#include "lobby/covers/book_covers.h"
#include "passes/book_passes.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"

static const Component_Class<Behavior_Play_Book_Button_Enabler> registered;

void Behavior_Play_Book_Button_Enabler::Parts(View_Parts& parts)
{
	parts("playButtonParent", playButtonParent);
	parts("continueButtonParent", continueButtonParent);
	parts("nextBookButtonParent", nextBookButtonParent);
	parts("comingSoonButtonParent", comingSoonButtonParent);
	parts("toBeContinuedButtonParent", toBeContinuedButtonParent);
	parts("theEndButtonParent", theEndButtonParent);
	parts("ground", ground);
	parts("playKeysParent", playKeysParent);
}

void Behavior_Play_Book_Button_Enabler::RefreshButton(const VO_Lobby_Book_Data& book) const
{
	const Node& way = WayInto(book);
	for (const Node& other : {playButtonParent, continueButtonParent, nextBookButtonParent, comingSoonButtonParent,
			 toBeContinuedButtonParent, theEndButtonParent})
		other.SetActive(other == way);
	const Facade& facade = Facade::GetInstance();
	const bool isExempt = Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(book.GetFullId());
	const bool leadsIntoChapter = way == playButtonParent || way == continueButtonParent;
	playKeysParent.SetActive(leadsIntoChapter && !isExempt && IsChapterNeedsToBeBought(book, facade));
	ground.SetText(GroundOf(book));
}

const char* Behavior_Play_Book_Button_Enabler::GroundOf(const VO_Lobby_Book_Data& book)
{
	using Type = VO_Book_Pass_Storage::Type;
	const Facade& facade = Facade::GetInstance();
	const std::string id = book.GetFullId();
	if (const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForBook(id))
		return pass->type == Type::Gold ? "gold" : pass->type == Type::Day ? "dayPass" : "hourPass";
	const Coupon coupon = Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForBook(id);
	if (coupon && coupon->couponType() == CouponType::Halloween)
		return "halloween";
	return coupon && coupon->couponType() == CouponType::SaleBookPrice ? "coupon" : "primary";
}

const Node& Behavior_Play_Book_Button_Enabler::WayInto(const VO_Lobby_Book_Data& book) const
{
	// An announced chapter may not be there yet.
	if (book.bookManifest.availableChapters == 0 || !book.chapterManifest)
		return comingSoonButtonParent;
	if (!Proxy_Loaded_Lobby_Books::IsFullyRead(book))
		return book.chapterProgress.hasAlreadyStarted ? continueButtonParent : playButtonParent;
	if (!book.bookManifest.isFullyReleased)
		return comingSoonButtonParent;
	if (!book.bookManifest.hasNextBook())
		return theEndButtonParent;
	return book.nextBookData.expired() ? toBeContinuedButtonParent : nextBookButtonParent;
}

bool IsChapterNeedsToBeBought(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	const auto& progress = book.chapterProgress;
	return progress.chapterNumber != VO_Book_Progress_Current_Chapter::FirstChapter &&
		   !book.bookManifest.isExclusiveCollectionBook && !BookIsBought(book) &&
		   !progress.IsFree(Get<Proxy_Time_Server>(facade).GetUtcDateNow());
}
