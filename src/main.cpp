#include "core/notification_wait.h"
#include "debug/gallery.h"
#include "lobby/splash_window.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"

#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <map>
#include <sstream>
#include <thread>

namespace
{
constexpr const char* usage = R"(Usage:
  play                               plays the game; without a screen it plays by itself and leaves pictures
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

// Without a player the game goes as far as the lobby, and films what it shows on the way.
void PlayByItself(Engine& engine)
{
	using Clock = std::chrono::steady_clock;
	using namespace std::chrono_literals;
	const std::filesystem::path folder = "pictures";
	const auto picture = [&](int number) { return folder / ("start-" + std::to_string(number) + ".png"); };
	std::filesystem::create_directories(folder);
	for (int old = 1; std::filesystem::remove(picture(old)); ++old)
		;

	const Clock::time_point start = Clock::now();
	Clock::time_point end = start + 30s;
	bool isInLobby = false;
	const Observer_Notification lobby(
		Facade::GetInstance(), {Mediator_Splash_Loading_Window::HideSplashEvent}, [&](const Notification&) {
			isInLobby = true;
			end = Clock::now() + 1s;
		});
	Clock::time_point lastFrame = start;
	Clock::time_point nextPicture = start + 250ms;
	for (int pictures = 0; lastFrame < end;)
	{
		std::this_thread::sleep_for(16ms);
		const Clock::time_point now = Clock::now();
		engine.Frame(std::chrono::duration<double>(now - std::exchange(lastFrame, now)).count());
		if (now < nextPicture && now < end)
			continue;
		engine.SavePicture(picture(++pictures));
		nextPicture = now + 1s;
	}
	std::cout << "The pictures are in " << std::filesystem::absolute(folder).string() << "\n";
	if (!isInLobby)
		throw std::runtime_error("the game did not get as far as the lobby");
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
		return engine.Run();
	if (options.contains("--picture"))
		DrawView(engine, options.at("--picture"));
	else if (options.contains("--view"))
		throw std::runtime_error("there is no screen; name a file with --picture");
	else
		PlayByItself(engine);
	return 0;
}
}

int main(int argumentCount, char** arguments)
{
	Options options;
	for (int i = 1; i + 1 < argumentCount; i += 2)
		options[arguments[i]] = arguments[i + 1];
	const bool isKnown =
		options.contains("--view") && options.size() == 1 + options.count("--picture") + options.count("--size");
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
