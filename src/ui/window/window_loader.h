#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "platform/scene/scene.h"

// Places a copy of a window under the parent, shown or hidden, and registers its mediator. When that fails, or when
// another mediator has the name, the copy is destroyed. Gives the mediator that has the name now.
Mediator* PlaceWindow(Facade& facade, const Template& source, const Node& parent, bool setViewActive);

// Windows come into being on first use: when a mediator of this name is registered, the task ends at once with it, else
// the window is loaded and placed. One that can't be loaded is logged and gives null.
Task<Mediator*> LoadAndRegisterWindowIfNotPresent(
	Facade& facade, std::string resourceName, std::string mediatorName, Node parent, bool setViewActive);

// The same for a mediator's class, which says the name:
//   const auto settings = co_await LoadAndRegisterWindowIfNotPresent<Mediator_Settings_Window>(
//   	facade, "UISettings", uiRoot, false);
template <typename T>
Task<T*> LoadAndRegisterWindowIfNotPresent(Facade& facade, std::string resourceName, Node parent, bool setViewActive)
{
	co_await LoadAndRegisterWindowIfNotPresent(facade, resourceName, T::Name, parent, setViewActive);
	co_return Find<T>(facade);
}

// The whole screen, or the part of it that no notch covers.
enum class Window_Place
{
	canvas,
	ui_root
};

// A window that is loaded ahead, hidden unless it says otherwise.
struct Window_Entry
{
	std::string resource;
	std::string mediator;
	Window_Place place = Window_Place::ui_root;
	bool isShown = false;
};

// One after the other, each in a frame of its own: the loading screen goes on moving. Those that are there are left
// out.
Task<> LoadWindows(Facade& facade, std::vector<Window_Entry> windows);
