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
	// Those that are loaded ahead are hidden unless they say otherwise.
	bool isShown = false;
};

void RegisterWindowSource(std::string mediatorName, const Window_Source& source);

// Makes a window known to the views, and to the lists of those that are loaded ahead:
//	static const Window_Class<Window_Settings, Mediator_Settings_Window> registered;
template <typename View, typename Controller>
struct Window_Class : Component_Class<View>
{
	Window_Class() { RegisterWindowSource(Controller::Name, Controller::source); }
};

// Places a copy of a window under the parent, shown or hidden, and registers its mediator. When that fails, or when
// another mediator has the name, the copy is destroyed. Gives the mediator that has the name now.
Mediator* PlaceWindow(Facade& facade, const Template& source, const Node& parent, bool setViewActive);

// Windows come into being on first use: when a mediator of this name is registered, it is given at once, else the
// window is loaded and placed. One that can't be loaded is logged and gives null.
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

// For what is told to a window at once:
//	LoadWindow<Mediator_Gift_Window>(facade).Show(giver);
template <typename T>
T& LoadWindow(Facade& facade)
{
	LoadAndRegisterWindowIfNotPresent<T>(facade);
	return Get<T>(facade);
}

// One that is known by the name of its mediator.
Mediator* LoadWindow(Facade& facade, std::string_view mediatorName);

// Shows one that has no more to be told.
template <typename T>
void OpenWindow(Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<T>(facade))
		window->Show();
}

// Loads windows ahead by the names of their mediators, one after the other, and lets frames through in between: the
// loading screen goes on moving. Those that are there stay.
Task<> LoadWindows(Facade& facade, std::vector<std::string_view> mediators);

// Closes those that are there. One that fails must not keep the others on the screen.
void CloseWindows(const Facade& facade, std::initializer_list<std::string_view> mediators);
