/*
 * Supplies the promotions with an icon for each active pass and with one for a golden pass that
 * can be bought. For an active pass it works out the screens that show it, the picture, the words
 * and, for a golden one, what a tap opens. The icon for sale depends on
 * Mediator_UI_Golded_Pass_Button, which keeps the latest reports from the story and the closet and
 * names the book, or none.
 */
#include "passes/pass_icons.h"

#include "books/chapter_manifest.h"
#include "books/loaded_books.h"
#include "closet/closet_window.h"
#include "core/made_at_start.h"
#include "lobby/preview/book_preview.h"
#include "lobby/promotions/promotion.h"
#include "passes/golden_pass.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/story_menus.h"

static const Made_At_Start<Mediator_UI_Golded_Pass_Button> button;

namespace
{
using Pass = VO_Book_Pass_Storage;

// The screens that show the icon of a pass: the lobby, the preview of its book, and the book's chapters.
std::vector<std::string_view> FindPlaces(const Pass& pass, const Facade& facade)
{
	// Stays empty when the book is on none of these screens. Each proxy may be absent, so each
	// result of Find is tested before use.
	std::vector<std::string_view> places;
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(pass.bookId) : nullptr;
	// A golden pass never ends, so its icon would stay in the lobby for ever.
	if (pass.type != Pass::Type::Gold && book && !Proxy_Loaded_Lobby_Books::IsFullyRead(*book))
		places.push_back(Mediator_Lobby_Window::Name);
	const auto* previewed = Find<Proxy_Currently_Previewing_Book>(facade);
	if (previewed && previewed->chapterManifest && previewed->chapterManifest->GetFullId() == pass.bookId)
		places.push_back(Mediator_Play_Book_Preview_Window::Name);
	const auto* read = Find<Proxy_Current_Chapter_Manifest>(facade);
	if (read && read->chapter->GetFullId() == pass.bookId)
		places.push_back(Mediator_Story_Menu_Hiding::Name);
	return places;
}

Promotion IconOf(const Pass& pass, Facade& facade)
{
	// The book's id keeps the icons of different books apart.
	Promotion icon{.id = "Mediator_UI_Book_Pass_Button_" + pass.bookId,
		.start = pass.startDate,
		.end = pass.GetEnd(),
		.isSeenIn = FindPlaces(pass, facade)};
	if (pass.type == Pass::Type::Gold)
	{
		icon.picture = "rewards/gold_pass";
		// The handler holds a copy of the id, since it is called after this function has returned
		// and mustn't depend on the reference to the pass.
		icon.open = [&facade, book = pass.bookId] {
			facade.SendNotification(Proxy_Golden_Pass::ShowGoldenPassInfo, book);
		};
		return icon;
	}
	const bool isDay = pass.type == Pass::Type::Day;
	icon.picture = isDay ? "rewards/day_pass" : "rewards/hour_pass";
	icon.words = {isDay ? "#day_pass_title" : "#hour_pass_title"};
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	// The book's name follows the title only when the loaded lobby has the book.
	if (const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(pass.bookId) : nullptr)
		icon.words.push_back(book->bookManifest.lobbyBookName);
	return icon;
}

const Promotions passes([](Facade& facade) -> std::vector<Promotion> {
	std::vector<Promotion> icons;
	for (const Pass& pass : Get<Proxy_Book_Passes_Storage>(facade).data.bookPasses)
		if (pass.IsActive())
			icons.push_back(IconOf(pass, facade));
	return icons;
});

const Promotions goldenPassForSale([](Facade& facade) -> std::vector<Promotion> {
	const std::string book = Get<Mediator_UI_Golded_Pass_Button>(facade).FindBook();
	if (book.empty())
		return {};
	return {{.id = Mediator_UI_Golded_Pass_Button::Name,
		.picture = "rewards/gold_pass",
		.open =
			[&facade, book] {
				facade.SendNotification(
					Proxy_Golden_Pass::ShowGoldenPassOffer, book, Proxy_Golden_Pass::GoldenPassButton);
			},
		.isSeenIn = {Mediator_Story_Menu_Hiding::Name, Mediator_Look_Closet_Window::Name}}};
});
}

Mediator_UI_Golded_Pass_Button::Mediator_UI_Golded_Pass_Button(Facade& facade) : Mediator(Name, facade)
{
	Hear(GoldenPassButton, [this](const bool& isPaid) {
		// This asks whether the optional has a value, not whether that value is true. While the
		// closet is open, reports go to it and the story's last report is kept.
		if (isPaidInCloset)
			isPaidInCloset = isPaid;
		else
			isPaidInStory = isPaid;
	});
	// Starting from false hides the story's report until the closet sends its own; the reset on
	// closing brings the story's back.
	Hear(Window_Look_Closet::OnClosetWindowShown, [this] { isPaidInCloset = false; });
	Hear(Window_Look_Closet::OnClosetWindowHidden, [this] { isPaidInCloset.reset(); });
}

std::string Mediator_UI_Golded_Pass_Button::FindBook() const
{
	const auto* chapter = Find<Proxy_Current_Chapter_Manifest>(facade);
	// With the story at true and the closet just opened at false, the result is empty. Once the
	// closet closes, value_or falls back to the story's true.
	if (!chapter || !isPaidInCloset.value_or(isPaidInStory))
		return "";
	const std::string book = chapter->chapter->GetFullId();
	auto& golden = Get<Proxy_Golden_Pass>(facade);
	return golden.HasGoldDiscount(book) && golden.HasGoldenPassAvailable(book) ? book : "";
}
