#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "platform/scene/view.h"

// The whole screen, or the part of it that no notch covers.
enum class Window_Place
{
	canvas,
	ui_root
};

// The view of a window, named by its mediator:
//	static constexpr Window_Source source{"UISettings"};
struct Window_Source
{
	const char* resource;
	Window_Place place = Window_Place::ui_root;
	// Whether the window is visible as soon as it is loaded.
	bool isShown = false;
};

void RegisterWindowSource(std::string mediatorName, const Window_Source& source);

// Registers a window's view class, and its view under the mediator's name, so that LoadWindow finds it:
//	static const Window_Class<Window_Settings, Mediator_Settings_Window> registered;
template <typename View, typename Controller>
struct Window_Class : Component_Class<View>
{
	Window_Class() { RegisterWindowSource(Controller::Name, Controller::source); }
};

// Places a copy of a window under the parent, shown or hidden, and registers its mediator. When that fails, or when
// another mediator has the name, the copy is destroyed. Returns the mediator that has the name now.
Mediator* PlaceWindow(Facade& facade, const Template& source, const Node& parent, bool setViewActive);

// Windows are loaded on first use: returns the mediator of this name, and loads and places the window when there is
// none. Logs a failure and returns null.
Mediator* LoadAndRegisterWindowIfNotPresent(
	Facade& facade, const Window_Source& source, std::string_view mediatorName, bool setViewActive);

// The same for a mediator's class:
//	if (const auto settings = LoadAndRegisterWindowIfNotPresent<Mediator_Settings_Window>(facade))
//		settings->Show();
template <typename T>
T* LoadAndRegisterWindowIfNotPresent(Facade& facade)
{
	LoadAndRegisterWindowIfNotPresent(facade, T::source, T::Name, T::source.isShown);
	return Find<T>(facade);
}

// The same for a window that must exist:
//	LoadWindow<Mediator_Gift_Window>(facade).Show(giver);
template <typename T>
T& LoadWindow(Facade& facade)
{
	LoadAndRegisterWindowIfNotPresent<T>(facade);
	return Get<T>(facade);
}

// Loads a window by the name of its mediator.
Mediator* LoadWindow(Facade& facade, std::string_view mediatorName);

// Loads and shows a window whose Show() takes no arguments.
template <typename T>
void OpenWindow(Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<T>(facade))
		window->Show();
}

// Loads windows ahead by the names of their mediators, one after the other. Frames are drawn in between, so that the
// loading screen keeps moving. Windows that are already loaded are skipped.
Task<> LoadWindows(Facade& facade, std::vector<std::string_view> mediators);

// Closes those of the windows that are loaded. An exception from one of them must not keep the others on the screen.
void CloseWindows(const Facade& facade, std::initializer_list<std::string_view> mediators);
