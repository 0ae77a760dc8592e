/*
 * Lets the player pick a story from a column of buttons or skip the choice. ShowGenreSelection
 * fills the buttons, wires their taps to Choose and slides them in one after the other. Choose and
 * OnSkipClicked both switch touches off, slide the buttons out and fade the window, then report
 * through the callbacks that the owner has set.
 */
#include "onboarding/book_selector.h"

#include "assets/localization.h"
#include "onboarding/soft_start.h"

namespace
{
const Component_Class<Genre_Soft_Start_Window> buttonClass;
const Component_Class<Selector_UI_Soft_Start_Genre> selectorClass;

constexpr double fade_time = 0.3;
constexpr double in_time = 0.33;
constexpr double delay_for_each = 0.15;
constexpr double out_time = 0.6;
constexpr double glow_time = 1.2;
// Out of sight, to either side.
constexpr float slide = 1440;

// Turns alternate: 0 comes from +1440, 1 from -1440. SlideOut negates this, so each button leaves
// on the side opposite to the one it came from.
float SideOf(std::size_t turn)
{
	return turn % 2 == 0 ? slide : -slide;
}
}

void Genre_Soft_Start_Window::Parts(View_Parts& parts)
{
	parts("labelText", labelText);
	parts("bookIcon", bookIcon);
	parts("backgroundGlow", backgroundGlow);
}

void Genre_Soft_Start_Window::Created()
{
	Button(GetNode()).OnTap([this] { onClick(); });
}

void Genre_Soft_Start_Window::Enabled()
{
	// Disabled may have stopped the last glow halfway, so it starts again from full.
	backgroundGlow.SetAlpha(1);
	glow = FadeTo(Node(backgroundGlow), 0.5f, glow_time).SetEase(Ease::in_out_cubic).Loops(-1, true);
}

void Genre_Soft_Start_Window::SetBook(const Config_Soft_Start_Config_Language_Book& book)
{
	genre = bookId = book.bookId;
	labelText.SetText(ToLocalized(book.tag));
	// A broadcast may offer a book that the program has no picture of.
	const std::string icon = "onboarding/book_" + book.bookId;
	bookIcon.SetPicture(LoadPicture(HasPicture(icon) ? icon : "onboarding/others"));
}

void Selector_UI_Soft_Start_Genre::Parts(View_Parts& parts)
{
	parts("bookSelectorWindow", bookSelectorWindow);
	parts("genreButton", genreButtons);
	parts("otherGenreButton", otherGenreButton);
	parts("skipButton", skipButton);
	parts.Call("OnSkipClicked", [this] { OnSkipClicked(); });
}

// The loop runs over the buttons, so books beyond their number aren't shown, and places without a
// book are hidden.
void Selector_UI_Soft_Start_Genre::ShowGenreSelection(
	const std::vector<Config_Soft_Start_Config_Language_Book>& books, std::string_view selectedGenre)
{
	bookSelectorWindow.SetActive(true);
	bookSelectorWindow.SetAlpha(0);
	bookSelectorWindow.SetBlocksTouches(false);
	otherGenreButton->GetNode().SetActive(false);
	shown.clear();
	for (std::size_t i = 0; i < genreButtons.size(); ++i)
	{
		const Node place = genreButtons[i]->GetNode().Parent();
		place.SetActive(i < books.size());
		if (i >= books.size())
			continue;
		const bool isKnown = books[i].bookId == selectedGenre;
		const Button_Ref& button = isKnown ? otherGenreButton : genreButtons[i];
		genreButtons[i]->GetNode().SetActive(!isKnown);
		if (isKnown)
		{
			// The one spare button moves into the place of the known book, whose own button is
			// hidden.
			button->GetNode().SetParent(place);
			button->GetNode().SetActive(true);
			button->genre = VO_Soft_Start_Proxy::GENRE_OTHER;
			// The genre says "Other", but the id is still that of the known book; onBookSelected
			// gets both.
			button->bookId = books[i].bookId;
		}
		else
			button->SetBook(books[i]);
		button->onClick = [this, button] { Choose(button); };
		SlideIn(button->GetNode(), SideOf(i), i);
		shown.push_back(button);
	}
	// Its turn follows the last book. With three books it starts after 0.3 + 3 * 0.15 = 0.75
	// seconds.
	SlideIn(skipButton, slide, shown.size());
	FadeTo(bookSelectorWindow, 1, fade_time).OnComplete([this] { bookSelectorWindow.SetBlocksTouches(true); });
}

void Selector_UI_Soft_Start_Genre::SlideIn(const Node& button, float from, std::size_t turn) const
{
	// A slide that is still under way would pull the button against the new one.
	KillTweens(button);
	button.SetAnchoredPosition({from, button.AnchoredPosition().y});
	MoveXTo(button, 0, in_time).Delay(fade_time + delay_for_each * double(turn)).SetEase(Ease::out_back);
}

void Selector_UI_Soft_Start_Genre::SlideOut() const
{
	for (std::size_t i = 0; i < shown.size(); ++i)
		MoveXTo(shown[i]->GetNode(), -SideOf(i), out_time).SetEase(Ease::in_back);
}

Tween Selector_UI_Soft_Start_Genre::FadeOut() const
{
	// Waits until the buttons have slid out, so the window is gone after 0.6 + 0.3 = 0.9 seconds.
	return FadeTo(bookSelectorWindow, 0, fade_time).Delay(out_time);
}

void Selector_UI_Soft_Start_Genre::Choose(const Button_Ref& button)
{
	bookSelectorWindow.SetBlocksTouches(false);
	SlideOut();
	// The choice is reported only when the window has gone.
	FadeOut().OnComplete([this, button] {
		bookSelectorWindow.SetActive(false);
		onBookSelected(button->genre, button->bookId);
	});
}

void Selector_UI_Soft_Start_Genre::OnSkipClicked()
{
	bookSelectorWindow.SetBlocksTouches(false);
	SlideOut();
	MoveXTo(skipButton, slide, in_time)
		.Delay(fade_time + delay_for_each * double(shown.size()))
		.SetEase(Ease::out_back);
	FadeOut().OnComplete([this] { bookSelectorWindow.SetActive(false); });
	// Unlike a choice, a skip is reported at once, while the window is still fading.
	onSkipClicked();
}
