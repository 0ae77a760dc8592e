#pragma once

#include "books/loaded_books.h"
#include "ui/window/loading_window.h"

// A picture for the splash screen, as its view lists them:
//   Node { objectName: "splashCover"; classes: ["SplashLoadingCoverConfig"]; property string picture: "splash/roses" }
class SplashLoadingCoverConfig : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// The full id of the book that it belongs to, if any.
	std::string bookId;
	std::string img;
};

class Mediator_Splash_Loading_Window;

// The first thing that the player sees, and what covers the screen whenever the lobby is built again.
class Window_Splash_Loading
	: public Mediated_View<Window_Splash_Loading, Mediator_Splash_Loading_Window, Window_UI_Loading>
{
public:
	void Parts(View_Parts& parts) override;

	// Chooses the picture for this book, or a random one if it has none. Only the first call does so and returns true.
	bool ApplyInitialCover(std::string_view bookId);
	// A book without a cover leaves the picture as it is.
	void ApplyCover(const Picture& cover) override;

private:
	Image bgImg;
	// Lies over the cover of a book.
	Node shading;
	std::vector<Ref<SplashLoadingCoverConfig>> splashLoadingCoverConfig;
	bool initialSplash = true;
};

class Mediator_Splash_Loading_Window : public Mediator_Common_Loading_Window
{
public:
	static constexpr char Name[] = "Mediator_Splash_Loading_Window";
	static constexpr Window_Source source{"UISplashLoadingScreen"};
	static constexpr Topic<> ShowInitialSplashEvent{"ShowInitialSplashEvent"};

	Mediator_Splash_Loading_Window(Window_Splash_Loading& window, Facade& facade);

	// In front of all other windows, with an empty bar.
	void PutOnTop();
	void PutOnTopAndActivate();
	void ApplyInitialSplashCover();
	// Null once the view is gone.
	Window_Splash_Loading* GetWindow() const { return dynamic_cast<Window_Splash_Loading*>(window.Get()); }

private:
	// The book whose chapter was opened last. The splash shows its cover.
	Lobby_Book openedBook;
};
