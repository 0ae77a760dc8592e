/*
 * Drives the game without a player by running engine frames by hand, and saves pictures of what it
 * shows. Play goes through four stages in a fixed order, and each stage loops until the facade
 * reports the state it waits for: a proxy that now exists, a notification, or a chapter as the
 * game state. The stages share one deadline, set when the object is made, and one picture counter.
 * Frames run either as fast as they can with a fixed step, or in pace with real sleeping where the
 * game waits for something outside it.
 */
#include "debug/film.h"

#include "core/app/game_state.h"
#include "debug/lobby_visitor.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/splash_window.h"
#include "onboarding/soft_start.h"
#include "platform/data/text.h"
#include "story/chapter/end_chapter.h"
#include "story/reader/playback.h"
#include "ui/messages/message_panel.h"
#include "ui/window/window.h"
#include "wallet/wallet.h"

#include <set>
#include <thread>

namespace
{
constexpr double step = 1 / 30.;
}

std::unique_ptr<Observer_Notification> WhenReady(std::function<void()> call)
{
	return std::make_unique<Observer_Notification>(Facade::GetInstance(),
		std::vector<std::string>{Mediator_Splash_Loading_Window::HideSplashEvent},
		[call = std::move(call), isReady = false](const Notification&) mutable {
			// The event may come again, for instance when the splash is hidden a second time. The
			// exchange lets only the first one post the call.
			if (!std::exchange(isReady, true))
				PostToMain(call);
		});
}

Film::Film(Engine& engine, Facade& facade) : engine(engine), facade(facade)
{
	std::filesystem::create_directories(folder);
	// remove gives false for a file that isn't there, so the loop deletes game-01.png, game-02.png
	// and so on up to the first free number.
	for (int old = 1; std::filesystem::remove(Picture(old)); ++old)
		;
}

std::filesystem::path Film::Picture(int number) const
{
	return folder / Format("game-{0:D2}.png", number);
}

void Film::Watch(double seconds)
{
	// Only the game's time passes here, without sleeping: Watch(2) runs about 60 frames at once.
	// The counter rises before it is used, so the first picture is number 1.
	for (; seconds > 0; seconds -= step)
		engine.Frame(step);
	engine.SavePicture(Picture(++pictures));
}

void Film::LetPass(double seconds)
{
	for (; seconds > 0; seconds -= 0.1)
	{
		std::this_thread::sleep_for(std::chrono::milliseconds(100));
		engine.Frame(0.1);
	}
}

void Film::ExpectInTime(const char* what) const
{
	if (Clock::now() > end)
		throw std::runtime_error(std::string("the game did not get as far as ") + what);
}

void Film::Play(const std::function<void()>& openChapter)
{
	BeginChapter(openChapter);
	ReadChapter();
	GoToLobby();
	BeginAnotherBook();
}

void Film::BeginChapter(const std::function<void()>& openChapter)
{
	bool isReady = false;
	// The call only sets a flag, and the loop below acts on it between frames.
	const auto ready = WhenReady([&] { isReady = true; });
	while (!facade.HasProxy(Proxy_Ink_Story_State::Name))
	{
		ExpectInTime("a chapter");
		LetPass(0.3);
		Watch(0.1);
		// Closes messages, such as one about the server.
		if (auto* message = Find<Mediator_Common_Message_Panel>(facade); message && message->CanCloseNow())
			message->CloseIfActive({}, true);
		// Clearing the flag opens the chapter once, while the loop goes on until the story state
		// exists.
		if (std::exchange(isReady, false))
			openChapter();
	}
}

void Film::ReadChapter()
{
	// A picture whenever the reader is asked something new.
	for (std::set<std::string> seen; !facade.HasProxy(Proxy_Story_Ended::Name); reader.Act())
	{
		ExpectInTime("the end of the chapter");
		for (int frame = 0; frame < 20; ++frame)
			engine.Frame(step);
		// When nothing blocks the story the text is empty. That counts as one more entry in the
		// set, so it gets a single picture as well.
		const std::string asked = GetStoryBlockedReasonOrNull(facade).value_or("");
		if (seen.insert(asked).second)
			Watch(2);
	}
	// The end is filmed twice, before and after one more act of the reader.
	Watch(3);
	reader.Act();
	Watch(3);
}

void Film::GoToLobby()
{
	// A new player would be led through his first minutes instead.
	if (auto& firstLaunch = Get<Proxy_Soft_Start>(facade); !firstLaunch.IsCompleted())
		firstLaunch.SetCompleted();
	bool isInLobby = false;
	// Listens before the first press of the back area, as the lobby may load during any of the
	// following frames.
	const Observer_Notification shown(
		facade, {Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent}, [&](auto&) { isInLobby = true; });
	while (!isInLobby)
	{
		ExpectInTime("the lobby");
		reader.Act();
		LetPass(0.6);
		facade.SendNotification(BackArea::BackAreaPressed);
		LetPass(0.6);
	}
}

void Film::BeginAnotherBook()
{
	// Earlier films may have used up all keys.
	Get<Proxy_Player_Monetary_Data>(facade).AddKeys(1, "film", AddCurrencyObjectId::Debug);
	// Each look of the visitor thus gives downloads a second of real time and then leaves a
	// picture. Visit returns once the game has left the lobby, which can be before the chapter is
	// there, hence the wait below.
	Lobby_Visitor(engine, facade, [this] {
		LetPass(1);
		Watch(1);
	}).Visit();
	while (!Get<Proxy_Current_Game_State>(facade).IsChapter())
	{
		ExpectInTime("another book");
		LetPass(0.3);
	}
	Watch(2);
}
