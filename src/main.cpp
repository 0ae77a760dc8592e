#include "core/app/game_state.h"
#include "core/notification_wait.h"
#include "debug/chapter_reader.h"
#include "debug/gallery.h"
#include "debug/lobby_visitor.h"
#include "lobby/lobby_entry.h"
#include "lobby/splash_window.h"
#include "onboarding/soft_start.h"
#include "net/environment.h"
#include "platform/app/async.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "story/end_chapter.h"
#include "story/playback.h"
#include "ui/window/window.h"
#include "wallet/wallet.h"

#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <map>
#include <set>
#include <sstream>
#include <thread>

namespace
{
constexpr const char* usage = R"(Usage:
  play                               plays the game; without a screen it plays by itself and leaves pictures
  play --book ID                     goes straight into a book, as in "--book waltz1", with "--chapter 2" into that one
  play --view NAME                   opens one view with sample values, as in "--view UIGallery", which leads to all
  play --view NAME --picture FILE    draws it, with "--size 1440x1920" as on a tablet
)";

using Options = std::map<std::string, std::string>;

void OpenView(const std::string& name)
{
	LoadTexts();
	// What lies behind most of them.
	Instantiate(LoadTemplate("UILobby"), SceneRoot());
	OpenSample(name, SceneRoot());
}

void DrawView(Engine& engine, const std::string& file)
{
	// Long enough for what a view does when it opens.
	for (int i = 0; i < 120; ++i)
		engine.Frame(1 / 60.);
	engine.SavePicture(file);
}

// Calls once, when the game has come up and the player could begin.
std::unique_ptr<Observer_Notification> WhenReady(std::function<void()> call)
{
	return std::make_unique<Observer_Notification>(Facade::GetInstance(),
		std::vector<std::string>{Mediator_Splash_Loading_Window::HideSplashEvent},
		[call = std::move(call), isReady = false](const Notification&) mutable {
			if (!std::exchange(isReady, true))
				PostToMain(call);
		});
}

void OpenChapter(const Options& options)
{
	const auto chapter = options.find("--chapter");
	GoToChapter(Facade::GetInstance(), options.contains("--book") ? options.at("--book") : "waltz1",
		chapter == options.end() ? std::nullopt : ParseInt(chapter->second));
}

// Pictures of what the game does by itself, numbered.
class Film
{
public:
	explicit Film(Engine& engine) : engine(engine)
	{
		std::filesystem::create_directories(folder);
		for (int old = 1; std::filesystem::remove(Picture(old)); ++old)
			;
	}

	// Lets so much time pass, and takes a picture at its end.
	void Watch(double seconds)
	{
		for (; seconds > 0; seconds -= step)
			engine.Frame(step);
		engine.SavePicture(Picture(++pictures));
	}
	std::string Folder() const { return std::filesystem::absolute(folder).string(); }

private:
	static constexpr double step = 1 / 30.;

	std::filesystem::path Picture(int number) const { return folder / Format("game-{0:D2}.png", number); }

	Engine& engine;
	const std::filesystem::path folder = "pictures";
	int pictures = 0;
};

// Without a player the game comes up, reads a chapter to its end, looks round the lobby and begins another book. It films
// what it shows on the way.
void PlayByItself(Engine& engine, const Options& options)
{
	using Clock = std::chrono::steady_clock;
	const Clock::time_point end = Clock::now() + std::chrono::minutes(10);
	const auto waitFor = [&](const char* what) {
		if (Clock::now() > end)
			throw std::runtime_error(std::string("the game did not get as far as ") + what);
	};
	// What is downloaded takes its time.
	const auto letPass = [&](double seconds) {
		for (; seconds > 0; seconds -= 0.1)
		{
			std::this_thread::sleep_for(std::chrono::milliseconds(100));
			engine.Frame(0.1);
		}
	};
	Facade& facade = Facade::GetInstance();
	Film film(engine);
	bool isReady = false;
	const auto ready = WhenReady([&] { isReady = true; });
	while (!facade.HasProxy(Proxy_Ink_Story_State::Name))
	{
		waitFor("a chapter");
		letPass(0.3);
		film.Watch(0.1);
		if (std::exchange(isReady, false))
			OpenChapter(options);
	}

	// It takes the first of everything, which costs something.
	if (auto& wallet = Get<Proxy_Player_Monetary_Data>(facade); wallet.totalDiamonds() < 100)
		wallet.AddDiamonds(100, "film", AddCurrencyObjectId::Debug);
	Chapter_Reader reader(engine, facade);
	// A picture whenever something else is asked of the reader.
	for (std::set<std::string> seen; !facade.HasProxy(Proxy_Story_Ended::Name); reader.Act())
	{
		waitFor("the end of the chapter");
		for (int frame = 0; frame < 20; ++frame)
			engine.Frame(1 / 30.);
		const std::string asked = GetStoryBlockedReasonOrNull(facade).value_or("");
		if (seen.insert(asked).second)
			film.Watch(2);
	}
	film.Watch(3);
	reader.Act();
	film.Watch(3);

	// A new player would be led through his first minutes instead.
	if (auto& firstLaunch = Get<Proxy_Soft_Start>(facade); !firstLaunch.IsCompleted())
		firstLaunch.SetCompleted();
	bool isInLobby = false;
	const Observer_Notification shown(
		facade, {Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent}, [&](auto&) { isInLobby = true; });
	while (!isInLobby)
	{
		waitFor("the lobby");
		reader.Act();
		letPass(0.6);
		facade.SendNotification(BackArea::BackAreaPressed);
		letPass(0.6);
	}
	Lobby_Visitor(engine, facade, [&] {
		letPass(1);
		film.Watch(1);
	}).Visit();
	while (!Get<Proxy_Current_Game_State>(facade).IsChapter())
	{
		waitFor("another book");
		letPass(0.3);
	}
	film.Watch(2);
	std::cout << "The pictures are in " << film.Folder() << "\n";
}

// In pixels, as in "1440x1920". A phone's without the option.
Vec2 ScreenSize(const Options& options)
{
	Vec2 size{1080, 1920};
	if (const auto option = options.find("--size"); option != options.end())
	{
		std::istringstream text(option->second);
		char by = 0;
		if (!(text >> size.x >> by >> size.y) || by != 'x' || size.x < 1 || size.y < 1)
			throw std::runtime_error("\"" + option->second + "\" is no size such as 1440x1920");
	}
	return size;
}

int Play(const Options& options)
{
	const bool isOnScreen = !options.contains("--picture") && HasScreen();
	Engine engine({.window = isOnScreen, .size = ScreenSize(options)});
	// Each of two games would overwrite what the player does in the other.
	if (isOnScreen && !options.contains("--view") && !ReserveDataFolder())
		throw std::runtime_error("The game is open already.");
	// ./play has started one.
	if (const char* address = std::getenv("BACK_END"))
		Defines::UseBackEnd(address);

	if (options.contains("--view"))
		OpenView(options.at("--view"));
	else
		Instantiate(LoadTemplate("Start_Scene"), SceneRoot());

	if (isOnScreen)
	{
		const auto ready = options.contains("--book") ? WhenReady([&] { OpenChapter(options); }) : nullptr;
		return engine.Run();
	}
	if (options.contains("--picture"))
		DrawView(engine, options.at("--picture"));
	else if (options.contains("--view"))
		throw std::runtime_error("there is no screen; name a file with --picture");
	else
		PlayByItself(engine, options);
	return 0;
}
}

int main(int argumentCount, char** arguments)
{
	Options options;
	for (int i = 1; i + 1 < argumentCount; i += 2)
		options[arguments[i]] = arguments[i + 1];
	const auto has = [&](const char* name) { return options.count(name); };
	const bool isKnown = has("--view") ? options.size() == 1 + has("--picture") + has("--size")
									   : has("--book") && options.size() == 1 + has("--chapter") + has("--size");
	if (argumentCount > 1 && (!isKnown || argumentCount != 1 + 2 * int(options.size())))
	{
		std::cerr << usage;
		return 2;
	}
	try
	{
		return Play(options);
	}
	catch (const std::exception& error)
	{
		std::cerr << error.what() << "\n";
		return 1;
	}
}
