/*
 * Decides which picture the splash screen shows. When broadcast data arrives, the window picks one
 * of the covers listed in its view, once; after a chapter has begun, that book's own cover is
 * applied each time the splash is put on top. The mediator turns notifications into calls on the
 * window and remembers the opened book between them.
 */
#include "lobby/loading/splash_window.h"

#include "broadcasts/broadcasts.h"
#include "onboarding/soft_start.h"
#include "platform/app/device.h"
#include "platform/scene/view.h"
#include "story/chapter/neighbours.h"

#include <algorithm>

namespace
{
const Component_Class<SplashLoadingCoverConfig> covers;
const Window_Class<Window_Splash_Loading, Mediator_Splash_Loading_Window> window;

// Whose cover the first splash shows.
struct Config_SplashLoading
{
	std::string book;

	static void Fields(auto&& field, auto& config) { field("book", config.book); }
};
}

void SplashLoadingCoverConfig::Parts(View_Parts& parts)
{
	parts.Value("bookId", bookId);
	parts.Value("picture", img);
}

void Window_Splash_Loading::Parts(View_Parts& parts)
{
	Window_UI_Loading::Parts(parts);
	parts("bgImg", bgImg);
	parts("shading", shading);
	parts("splashCover", splashLoadingCoverConfig);
}

bool Window_Splash_Loading::ApplyInitialCover(std::string_view bookId)
{
	// With no covers listed the flag stays set, so a later call may still choose.
	if (!initialSplash || splashLoadingCoverConfig.empty())
		return false;
	initialSplash = false;
	// An empty id must not match a cover without a book, whose bookId is empty too; otherwise that
	// cover would win instead of a random one.
	auto cover = std::ranges::find_if(
		splashLoadingCoverConfig, [&](const auto& config) { return !bookId.empty() && config->bookId == bookId; });
	if (cover == splashLoadingCoverConfig.end())
		cover = splashLoadingCoverConfig.begin() + device::Random(0, int(splashLoadingCoverConfig.size()));
	bgImg.SetPicture(LoadPicture((*cover)->img));
	return true;
}

void Window_Splash_Loading::ApplyCover(const Picture& cover)
{
	shading.SetActive(bool(cover));
	if (cover)
		bgImg.SetPicture(cover);
}

Mediator_Splash_Loading_Window::Mediator_Splash_Loading_Window(Window_Splash_Loading& window, Facade& facade)
	: Mediator_Common_Loading_Window(Name, window, facade)
{
	Hear(ShowInitialSplashEvent, [this] { PutOnTopAndActivate(); });
	Hear(ShowSplashEvent, [this](const std::optional<std::string>& text) {
		PutOnTopAndActivate();
		if (text)
			SetLoadingText(*text);
	});
	Hear(HideSplashEvent, [this] { SetActive(false); });
	Hear(Proxy_Broadcasts::Broadcast_Data_Changed, [this] { ApplyInitialSplashCover(); });
	Hear(Way_To_Lobby::ChapterBegins, [this](const Lobby_Book& book) { openedBook = book; });
}

void Mediator_Splash_Loading_Window::PutOnTop()
{
	ResetLoadingProgress();
	window->GetNode().MoveToFront();
}

void Mediator_Splash_Loading_Window::PutOnTopAndActivate()
{
	PutOnTop();
	// Only now: the chapter may have begun before its book's cover was loaded.
	if (openedBook)
		window->ApplyCover(openedBook->covers ? openedBook->covers->loading : Picture());
	// Last, so that the splash appears with its bar reset and its cover already chosen.
	SetActive(true);
}

void Mediator_Splash_Loading_Window::ApplyInitialSplashCover()
{
	const auto config =
		Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_SplashLoading>(Names_Broadcast::SplashLoading);
	// True at most once for each window, so the step isn't reported again when broadcast data
	// changes later.
	if (GetWindow()->ApplyInitialCover(config ? config->book : ""))
		SendNotification(Proxy_Soft_Start::AnalyticsSoftStartStepComplete, "Step_0");
}
