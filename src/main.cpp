#include "debug/film.h"
#include "debug/gallery.h"
#include "net/environment.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "start/controller_main.h"

#include <cstdlib>
#include <iostream>
#include <map>
#include <sstream>

namespace
{
constexpr const char* usage = R"(Usage:
  play                               plays the game; without a screen it plays by itself and leaves pictures
  play --book ID                     goes straight into a book, as in "--book waltz1", with "--chapter 2" into that one
  play --tools                       with the tools for development; also before "--book"
  play --view NAME                   opens one view with sample values, as in "--view UIGallery", which leads to all
  play --view NAME --picture FILE    draws it, with "--size 1440x1920" as on a tablet
)";

using Options = std::map<std::string, std::string>;

void OpenView(const std::string& name)
{
	LoadTexts();
	// Most views lie in front of the lobby.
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

void OpenChapter(const Options& options)
{
	const auto chapter = options.find("--chapter");
	GoToChapter(Facade::GetInstance(), options.contains("--book") ? options.at("--book") : "waltz1",
		chapter == options.end() ? std::nullopt : std::optional(ParseInt(chapter->second).value_or(0)));
}

// In pixels, as in "1440x1920". A phone's size without the option.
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
	// With the tools, somebody has to press "Start".
	if (Controller_Main::hasTools && !isOnScreen)
		throw std::runtime_error("The tools need a screen.");
	// A game that plays by itself reads and spends, so it gets a folder of its own instead of the player's.
	if (!isOnScreen)
		SetDataFolder(DataFolder() + "-film");
	// Each of two games would overwrite what the player does in the other.
	if (!options.contains("--view") && !ReserveDataFolder())
		throw std::runtime_error("The game is open already.");
	// ./play has started a back end.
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
	{
		Film film(engine, Facade::GetInstance());
		film.Play([&] { OpenChapter(options); });
		engine.Quit();
		std::cout << "The pictures are in " << film.Folder() << "\n";
	}
	return 0;
}

// Ends the program at once, even where Qt ends it in the middle of a frame because the screen has gone. All data is
// written by then. Destroying the rest would wait for host names that are looked up in vain, and could crash or hang
// while other threads still draw.
struct End
{
	int result = 1;
	~End()
	{
		std::cout.flush();
		std::_Exit(result);
	}
};
}

int main(int argumentCount, char** arguments)
{
	std::vector<std::string> words(arguments + 1, arguments + argumentCount);
	if (!words.empty() && words.front() == "--tools")
	{
		Controller_Main::hasTools = true;
		words.erase(words.begin());
	}
	Options options;
	for (std::size_t i = 0; i + 1 < words.size(); i += 2)
		options[words[i]] = words[i + 1];
	const auto has = [&](const char* name) { return options.count(name); };
	const bool isKnown = has("--view") ? options.size() == 1 + has("--picture") + has("--size")
									   : has("--book") && options.size() == 1 + has("--chapter") + has("--size");
	if (!words.empty() && (!isKnown || words.size() != 2 * options.size()))
	{
		const bool isAsked = words.front() == "--help";
		(isAsked ? std::cout : std::cerr) << usage;
		return isAsked ? 0 : 2;
	}
	// Objects of a thread are destroyed before all static ones.
	thread_local End end;
	try
	{
		return end.result = Play(options);
	}
	catch (const std::exception& error)
	{
		std::cerr << error.what() << "\n";
		return 1;
	}
}
