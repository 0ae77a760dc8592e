/*
 * Fills the covers of books from their records and keeps them current for as long as they exist.
 * Show stores the record, enters the cover in the list of Filler_Book_List_Screen and runs the
 * Fill of the concrete cover. From then on, the mediator calls Refresh when a record, a price or a
 * pass changes, and RefreshTimers every second. A derived Fill or Parts runs that of its base
 * first and then adds to it or overrules it. RefreshTimers reads the stored book, so a cover needs
 * a Show before it.
 */
#include "lobby/covers/book_covers.h"

#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/free_day_books.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "lobby/preview/book_coupons.h"
#include "lobby/preview/play_button.h"
#include "lobby/preview/unlock_chapter.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "player/playthrough_profile.h"
#include "ui/window/window_mediator.h"
#include "wallet/book_passes.h"

#include <algorithm>

namespace
{
constexpr double CoverFadeTime = 0.3;
constexpr double ContinueSectionCoverProgressFadeTime = 0.5;
constexpr double ContinueSectionCoverProgressFadeDelay = 0.5;

const Component_Class<Tag_Daily_Free_Key_Cover> freeKeyTag;
const Component_Class<Template_Lobby_Book_Cover> lobbyCover;
const Component_Class<Template_Lobby_Continue_Section_Book_Cover> continueCover;
const Component_Class<Template_Lobby_Catalogue_Book_Cover> catalogueCover;
const Component_Class<Template_Book_Shelf_Cover> shelfCover;
const Component_Class<Template_Exclusive_Lobby_Book_Cover> exclusiveCover;
const Component_Class<Cover_Lobby_Quick_Continue_Book> quickContinueCover;
}

std::string TitleInOneLine(const Manifest_Localized_Book& book)
{
	return ReplaceAll(book.lobbyBookName, "<br>", " ");
}

std::string ComingChapterText(int number)
{
	return ReplaceAll(ToLocalized("#lobby_chapter_coming_soon"), "${number}", std::to_string(number));
}

std::string ChapterProgressText(const VO_Lobby_Book_Data& book, const Color& totalColor)
{
	// Without this case, a book that has no chapters yet would read "1 of 0".
	if (book.bookManifest.availableChapters == 0)
		return ComingChapterText(book.chapterProgress.chapterNumber);
	std::string text = ToLocalized("#lobby_chapter_progress_v2");
	text = ReplaceAll(text, "${current}", std::to_string(book.chapterProgress.chapterNumber));
	return ReplaceAll(
		text, "${total}", Format("{0}{1}</color>", GetRichTextColor(totalColor), book.bookManifest.availableChapters));
}

float ChapterProgress(const VO_Lobby_Book_Data& book)
{
	const VO_Book_Progress_Current_Chapter& progress = book.chapterProgress;
	const int chapters = book.bookManifest.availableChapters;
	// In chapter 2 of 4 this gives 0.5, and in the last chapter it gives 1 even before that
	// chapter is finished. The check for 0 chapters also prevents a division by zero.
	return progress.IsUnread() || chapters == 0 ? 0 : float(progress.chapterNumber) / float(chapters);
}

bool ShowExclusivePrice(const Manifest_Localized_Book& book, const Text& price, const Text& oldPrice, const Text& timer,
	const Image& timerFill)
{
	const auto& event = Get<Proxy_Exclusive_Collection_Event>(Facade::GetInstance());
	const std::string id = book.GetFullId();
	const Time_Span left = event.GetRemainingEventTimeFor(id);
	const bool isCheaper = event.IsCheaper(book);
	const bool isForGood =
		Get<Proxy_Player_Playthrough_Progress>(Facade::GetInstance()).IsNovelFestivalDiscountBought(id);
	// A discount that the player has bought stays, so the lower price is shown but counts as one
	// that doesn't end.
	const bool ends = isCheaper && !isForGood;
	price.SetText(std::to_string(event.GetPriceOf(book)));
	oldPrice.SetText(isCheaper ? std::to_string(book.diamondsPrice) : "");
	timer.SetText(ConvertToShortTimerText(left));
	// The part of the event that is left: with 6 of 24 hours to go, the fill is 0.25. For a price
	// that doesn't end, the fill keeps its old value, so callers hide the timer when this returns
	// false.
	if (ends)
		timerFill.SetFill(float(TotalSeconds(left) / TotalSeconds(event.GetTotalEventTimeFor(id))));
	return ends;
}

void Template_Common_Book_Cover::Parts(View_Parts& parts)
{
	parts("cover", cover);
	parts.Optional("spinner", spinner);
	parts.Optional("writtenTitle", writtenTitle);
}

void Template_Common_Book_Cover::Created()
{
	// Not every cover is a button: a window about the book shows one that isn't.
	if (const auto button = GetNode().Get<Button>())
		button.OnTap([this] {
			// Until the first Show there is no record, and a tap does nothing.
			if (book)
				Pressed();
		});
}

void Template_Common_Book_Cover::Pressed()
{
	Facade::GetInstance().SendNotification(LobbyBookPressed, book);
}

void Template_Common_Book_Cover::Show(const Lobby_Book& newBook)
{
	// Stored before CacheBookCover, because the mediator asks the covers in its list for the id of
	// their book without checking that there is one.
	book = newBook;
	GetNode().SetName(book->bookManifest.lobbyBookName);
	GetNode().SetActive(true);
	Filler_Book_List_Screen::CacheBookCover(*this);
	Fill(*book);
	// A cover may be reused for another book, so the picture appears at once and at full strength
	// instead of fading.
	ShowPicture(false);
}

// Takes the record by value, so that Refresh() can pass the cover's own book and the move below
// doesn't empty its source.
void Template_Common_Book_Cover::Refresh(Lobby_Book record)
{
	book = std::move(record);
	Fill(*book);
	ShowPicture(true);
}

void Template_Common_Book_Cover::ShowPicture(bool isAnimated) const
{
	// Covers that aren't loaded yet give an empty picture, which turns the spinner on. The refresh
	// after loading replaces it.
	const Picture picture = book->covers ? PictureOf(*book->covers) : Picture();
	// Read before cover.Show, which can change whether the image is active.
	const bool wasShown = cover.IsActive();
	const Manifest_Localized_Book& manifest = book->bookManifest;
	const bool isWritten = picture && manifest.isExclusiveCollectionBook;
	writtenTitle.SetText(isWritten ? ConvertNewLinesFromHtml(manifest.lobbyBookName) : "");
	spinner.SetActive(!picture);
	cover.Show(picture);
	// A refresh for a new price or pass leaves a picture that is already in sight alone. Otherwise
	// it would blink each time, or a fade that is under way would start again.
	if (wasShown && isAnimated)
		return;
	// A fade begun for the previous book could still be running and would go on changing the alpha
	// that is set next.
	KillTweens(cover);
	cover.SetAlpha(isAnimated ? 0 : 1);
	if (isAnimated && picture)
		FadeTo(Node(cover), 1, CoverFadeTime);
}

Filler_Book_List_Screen::Filler_Book_List_Screen(Facade& facade) : Mediator(Name, facade)
{
	Hear(Proxy_Loaded_Lobby_Books::BookDataChanged, [this](const Lobby_Book& book) {
		ForEachCover([&book, id = book->GetFullId()](Template_Common_Book_Cover& cover) {
			// Several covers can show the same book, on one screen or on different ones, so the
			// search goes on after a match. The id is compared because the new record may be
			// another object.
			if (cover.GetBook()->GetFullId() == id)
				cover.Refresh(book);
		});
	});
	// What a book costs has changed, or what is special about it.
	Hear({Command_Unlock_And_Play_Chapter::OnChapterBoughtEvent, Proxy_Book_Passes_Storage::OnPassActivated,
			 Proxy_Book_Passes_Storage::OnPassFinished, Proxy_Exclusive_Collection_Event::DiscountBought,
			 Proxy_Coupon_Storage::CouponStorageCouponAdded, Proxy_Coupon_Storage::CouponStorageCouponRemoved,
			 Proxy_Coupon_Storage::CouponStorageCouponActivated, Proxy_Free_Day_Key_Books::RefreshDailyFreeKeyTimers},
		[this] { ForEachCover([](Template_Common_Book_Cover& cover) { cover.Refresh(); }); });
	// Only the timers are renewed here, as filling every cover each second would set all its texts
	// and pictures again.
	Hear({Command_Ticker::OneSecondHasPassed, Mediator_UI_Window::OffersChanged},
		[this] { ForEachCover([](Template_Common_Book_Cover& cover) { cover.RefreshTimers(); }); });
}

// The mediator is registered with the first cover that is shown, so nothing has to set it up
// beforehand.
void Filler_Book_List_Screen::CacheBookCover(Template_Common_Book_Cover& cover)
{
	Facade& facade = Facade::GetInstance();
	if (!Find<Filler_Book_List_Screen>(facade))
		facade.RegisterMediator(std::make_shared<Filler_Book_List_Screen>(facade));
	auto& covers = Get<Filler_Book_List_Screen>(facade).covers;
	const Ref<Template_Common_Book_Cover> added(&cover);
	// Show runs again whenever a cover is reused. A second entry would make the cover refresh
	// twice for each change.
	if (std::ranges::find(covers, added) == covers.end())
		covers.push_back(added);
}

void Filler_Book_List_Screen::ForEachCover(const std::function<void(Template_Common_Book_Cover&)>& tell)
{
	// Covers don't sign off when they are destroyed. Their references turn empty and are dropped
	// here, before the next round.
	std::erase_if(covers, [](const auto& cover) { return !cover; });
	// Goes through a copy, since tell may lead to a Show that adds a cover to the list and
	// invalidates its iterators. The check inside the loop is for covers that an earlier call has
	// destroyed.
	for (const auto& cover : std::vector(covers))
		if (cover)
			tell(*cover);
}

void Tag_Daily_Free_Key_Cover::Parts(View_Parts& parts)
{
	parts("dailyFreeKeyText", dailyFreeKeyText);
}

void Tag_Daily_Free_Key_Cover::Show(const VO_Lobby_Book_Data& book) const
{
	const Date end = book.chapterProgress.freeEndTime;
	// A default date means that no free time is set for the book.
	if (end == Date())
		return GetNode().SetActive(false);
	// Measured by the server's time, the same clock for every player, and not by the device's own.
	const Time_Span left = end - Get<Proxy_Time_Server>(Facade::GetInstance()).GetUtcDateNow();
	// At exactly zero the tag is still seen; it goes with the first update after that.
	GetNode().SetActive(left >= Time_Span::zero());
	dailyFreeKeyText.SetText(ConvertToShortTimerText(left));
}

void Template_Lobby_Book_Cover::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts.Optional("title", title);
	parts("genreText", genreText);
	parts("genreBg", genreBg);
	parts("coverFlagNew", coverFlagNew);
	parts.Optional("LimitedLabel", limitedLabel);
	parts("dailyFreeKeyTag", dailyFreeKeyTag);
	parts("passMark", passMark);
	parts.Optional("couponTag", couponTag);
}

void Template_Lobby_Book_Cover::SetLimited(bool isLimited)
{
	limitedLabel.SetActive(isLimited);
	// RefreshTimers looks at the label to decide about the daily tag. Without this call, the tag
	// would be wrong until the next second. It also means that the cover must have a book before
	// SetLimited is called.
	RefreshTimers();
}

void Template_Lobby_Book_Cover::RefreshTimers()
{
	passMark->Show(GetBook()->GetFullId());
	// This decides anew whether the tag is active, so hiding it for a limited book has to come
	// afterwards, every time.
	dailyFreeKeyTag->Show(*GetBook());
	// The label of the group already says that the book is free.
	if (limitedLabel.IsActive())
		dailyFreeKeyTag->GetNode().SetActive(false);
}

void Template_Lobby_Book_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	coverFlagNew.SetActive(manifest.isNew && !manifest.isExclusiveCollectionBook);
	title.SetText(TitleInOneLine(manifest));
	genreText.SetText(manifest.isExclusiveCollectionBook ? "" : manifest.keyTag);
	// The coupon tag is optional and reached through a reference, so it has to be tested before
	// use.
	if (couponTag)
		couponTag->Show(GetBook());
	RefreshTimers();
	// The catalogue may have a genre that the program has no picture of.
	const std::string genre = "genres/" + manifest.keyTagId;
	// An exclusive book, or a genre without a picture, gets an empty one, which also clears what a
	// reused cover showed before.
	genreBg.Show(!manifest.isExclusiveCollectionBook && HasPicture(genre) ? LoadPicture(genre) : Picture());
}

void Template_Lobby_Continue_Section_Book_Cover::Parts(View_Parts& parts)
{
	Template_Lobby_Book_Cover::Parts(parts);
	parts("bookProgressSlider", bookProgressSlider);
}

void Template_Lobby_Continue_Section_Book_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Template_Lobby_Book_Cover::Fill(ofBook);
	// Keeps the part reached so far, so a refresh while the bar is growing doesn't make it jump to
	// its full length.
	ShowProgress(grownPart);
}

void Template_Lobby_Continue_Section_Book_Cover::ShowProgress(float part)
{
	grownPart = part;
	// Halfway through the growth, a book in chapter 2 of 4 stands at 0.5 * 0.5 = 0.25.
	bookProgressSlider.SetValue(part * ChapterProgress(*GetBook()));
}

// The tween moves grownPart from 0 to 1 and not the slider's value itself. If the record changes
// on the way, the bar therefore ends at the new progress.
void Template_Lobby_Continue_Section_Book_Cover::GrowProgress()
{
	KillTweens(bookProgressSlider);
	// Empties the bar right away, as the tween waits for its delay first. The bar is full length
	// one second after the call: 0.5 of delay and 0.5 of growth.
	ShowProgress(0);
	TweenTo(
		bookProgressSlider, [this] { return grownPart; }, [this](float part) { ShowProgress(part); }, 1,
		ContinueSectionCoverProgressFadeTime)
		.Delay(ContinueSectionCoverProgressFadeDelay)
		.SetEase(Ease::out_sine);
}

void Template_Lobby_Catalogue_Book_Cover::Parts(View_Parts& parts)
{
	Template_Lobby_Book_Cover::Parts(parts);
	parts("readingItem", readingItem);
	parts("readingsCount", readingsCount);
}

void Template_Lobby_Catalogue_Book_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Template_Lobby_Book_Cover::Fill(ofBook);
	readingItem.SetActive(!ofBook.bookManifest.readingsCount.empty());
	readingsCount.SetText(ofBook.bookManifest.readingsCount);
}

void Template_Book_Shelf_Cover::Parts(View_Parts& parts)
{
	Template_Lobby_Continue_Section_Book_Cover::Parts(parts);
	parts("toggleBg", toggleBg);
	parts("selectedIcon", selectedIcon);
	parts("selectedMask", selectedMask);
}

void Template_Book_Shelf_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Template_Lobby_Continue_Section_Book_Cover::Fill(ofBook);
	// Has to follow the base's Fill, which sets the flag from the record on every refresh.
	coverFlagNew.SetActive(false);
}

void Template_Book_Shelf_Cover::Pressed()
{
	if (!isEdit)
		return Template_Common_Book_Cover::Pressed();
	// The selection changes before the topic is sent, so those who hear it and ask IsSelected get
	// the new state.
	SelectBook(!isSelect);
	Facade::GetInstance().SendNotification(BookShelfSelect);
}

void Template_Book_Shelf_Cover::SetBookEdit(bool state)
{
	isEdit = state;
	toggleBg.SetActive(state);
	// Runs both on entering and on leaving edit mode, and calls selectEvent with false even for a
	// book that wasn't selected. The receiver has to expect that.
	SelectBook(false);
}

void Template_Book_Shelf_Cover::SelectBook(bool state)
{
	isSelect = state;
	selectedIcon.SetActive(state);
	selectedMask.SetActive(state);
	if (selectEvent && GetBook())
		selectEvent(GetBook()->GetFullId(), state);
}

void Template_Exclusive_Lobby_Book_Cover::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("titleText", titleText);
	parts("tagText", tagText);
	parts("novelMark", novelMark);
	parts("boughtUI", boughtUI);
	parts("notBoughtUI", notBoughtUI);
	parts("price", price);
	parts("oldPrice", oldPrice);
	parts("eventTimer", eventTimer);
	parts("timer", timerText);
	parts("timerFillImage", timerFillImage);
}

void Template_Exclusive_Lobby_Book_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	const bool isBought = BookIsBought(ofBook);
	titleText.SetText(ConvertNewLinesFromHtml(manifest.lobbyBookName));
	tagText.SetText(manifest.keyTag);
	novelMark.SetActive(manifest.isExclusiveNovel);
	boughtUI.SetActive(isBought);
	notBoughtUI.SetActive(!isBought);
	// Comes after boughtUI and notBoughtUI are set, because the timer depends on which of them is
	// active.
	RefreshTimers();
}

void Template_Exclusive_Lobby_Book_Cover::RefreshTimers()
{
	const bool ends = ShowExclusivePrice(GetBook()->bookManifest, price, oldPrice, timerText, timerFillImage);
	// A novel shows no timer even while its price is lower, and neither does a book that is
	// already bought.
	eventTimer.SetActive(ends && notBoughtUI.IsActive() && !GetBook()->bookManifest.isExclusiveNovel);
}

void Cover_Single_Book::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts.Optional("title", title);
	parts("newFlag", newFlag);
	parts("progressText", progressText);
	std::string color;
	parts.Value("totalColor", color);
	// A view whose colour can't be parsed gets the usual grey.
	totalColor = ParseColor(color).value_or(UIColors::UiGrey);
	parts.Optional("bookStateText", bookStateText);
	parts.Optional("bookInfo", bookInfo);
	parts.Optional("ground", ground);
}

void Cover_Single_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	title.SetText(manifest.previewBookName);
	newFlag.SetActive(manifest.isNew);
	progressText.SetText(ChapterProgressText(ofBook, totalColor));
	bookStateText.SetText(ToLocalized(manifest.isCompleted ? "#MYBOOKS_SST_ED" : "#MYBOOKS_SST_OG"));
	bookInfo.SetText(ToLocalized(manifest.isCompleted ? "#HM_SS_DN_D" : "#HM_SS_OG_D"));
	ground.SetText(GroundOfPlayButton(ofBook));
}

void Cover_Lobby_Quick_Continue_Book::Parts(View_Parts& parts)
{
	Cover_Single_Book::Parts(parts);
	parts("bookProgressSlider", bookProgressSlider);
	parts.Optional("descriptionText", descriptionText);
	parts.Optional("readingObj", readingObj);
	parts.Optional("playIcon", playIcon);
	parts.Optional("openIcon", openIcon);
	parts.Optional("keyMark", keyMark);
}

void Cover_Lobby_Quick_Continue_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Cover_Single_Book::Fill(ofBook);
	bookProgressSlider.SetValue(ChapterProgress(ofBook));
	// Without chapter information the text is cleared, so a reused cover doesn't keep the
	// description of another book.
	descriptionText.SetText(ofBook.localizedChapterInfo ? ofBook.localizedChapterInfo->description : "");
	playIcon.SetActive(CanBeRead(ofBook));
	openIcon.SetActive(!CanBeRead(ofBook));
	RefreshTimers();
}

void Cover_Lobby_Quick_Continue_Book::RefreshTimers()
{
	keyMark.SetActive(CostsKey(*GetBook()));
}

bool Cover_Lobby_Quick_Continue_Book::CostsNoMoreThanSaid()
{
	// What the player saw at the time of the press, read before the refresh can change it.
	const bool saidKey = keyMark.IsActive();
	RefreshTimers();
	// False only if the key mark was hidden and has just appeared, for instance because free time
	// ran out since the last tick. The mark is visible from then on, so pressing again gives true.
	return saidKey || !keyMark.IsActive();
}
