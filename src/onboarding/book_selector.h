#pragma once

#include "onboarding/soft_start_config.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <functional>

// A story that the player can begin with: what kind it is, and one of its characters.
class Genre_Soft_Start_Window : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Enabled() override;
	void Disabled() override { glow.Kill(); }

	std::function<void()> onClick;
	// The full id of the book, or "Other" for all other stories.
	std::string genre;
	std::string bookId;

	void SetBook(const Config_Soft_Start_Config_Language_Book& book);

private:
	Text labelText;
	Image bookIcon;
	Image backgroundGlow;
	Tween glow;
};

// The player chooses a first story, or looks around instead. The second time, all other stories take the place of the
// one that he knows.
class Selector_UI_Soft_Start_Genre : public Component
{
public:
	void Parts(View_Parts& parts) override;

	std::function<void(const std::string& genre, const std::string& bookId)> onBookSelected;
	std::function<void()> onSkipClicked;

	void ShowGenreSelection(
		const std::vector<Config_Soft_Start_Config_Language_Book>& books, std::string_view selectedGenre);

private:
	using Button_Ref = Ref<Genre_Soft_Start_Window>;
	void SlideIn(const Node& button, float from, std::size_t turn) const;
	void SlideOut() const;
	void Choose(const Button_Ref& button);
	void OnSkipClicked();
	Tween FadeOut() const;

	Node bookSelectorWindow;
	std::vector<Button_Ref> genreButtons;
	Button_Ref otherGenreButton;
	Node skipButton;
	// Those that are shown, from the top down.
	std::vector<Button_Ref> shown;
};
