#include "assets/localization.h"
#include "net/environment.h"
#include "platform/engine.h"
#include "platform/view_sample.h"

#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <map>

namespace
{
constexpr const char* usage = R"(Usage:
  play                               opens the game; without a screen it leaves pictures of itself in pictures/
  play --view NAME --picture FILE    draws one view with sample values
)";

bool HasScreen()
{
	return std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY");
}

// Long enough for what a view does when it opens.
void Settle(Engine& engine)
{
	for (int i = 0; i < 120; ++i)
		engine.Frame(1 / 60.);
}

// Views show their texts in the language of the device.
void LoadTexts()
{
	Proxies proxies(Facade::GetInstance());
	RegisterLocalization(proxies, device::SystemLanguage());
	auto& builtIn = Get<Proxy_Resources_Localization>(proxies.facade);
	builtIn.RefreshLocalization(builtIn.GetSystemLanguageCode());
	Get<Proxy_Localization>(proxies.facade).SetLocalizationData(builtIn.GetLocalizationData());
}

void DrawView(Engine& engine, const std::string& name, const std::string& file)
{
	const Node view = Instantiate(LoadTemplate(name), SceneRoot());
	if (!view)
		throw std::runtime_error("there is no view named " + name);
	view.SetActive(true);
	ShowSample(view);
	Settle(engine);
	engine.SavePicture(file);
	view.Destroy();
}

// Without a player the game shows what it has.
void LeavePictures(Engine& engine)
{
	const std::filesystem::path folder = "pictures";
	std::filesystem::create_directories(folder);
	for (const std::string& name : ViewNames())
		DrawView(engine, name, folder / (name + ".png"));
	std::cout << "The pictures are in " << std::filesystem::absolute(folder).string() << "\n";
}

int Play(const std::map<std::string, std::string>& options)
{
	const bool isOnScreen = HasScreen() && options.empty();
	Engine engine({.window = isOnScreen});
	// ./play has started one.
	if (const char* address = std::getenv("BACK_END"))
		Defines::UseBackEnd(address);
	LoadTexts();
	if (options.contains("--view"))
		DrawView(engine, options.at("--view"), options.at("--picture"));
	else if (!isOnScreen)
		LeavePictures(engine);
	else
	{
		Instantiate(LoadTemplate("UIGallery"), SceneRoot());
		return engine.Run();
	}
	return 0;
}
}

int main(int argumentCount, char** arguments)
{
	std::map<std::string, std::string> options;
	for (int i = 1; i + 1 < argumentCount; i += 2)
		options[arguments[i]] = arguments[i + 1];
	const bool isViewAsked = options.size() == 2 && options.contains("--view") && options.contains("--picture");
	if (argumentCount > 1 && (!isViewAsked || argumentCount != 5))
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
