/*
 * Loads windows by the name of their mediator. Static registrations fill a table of views,
 * LoadWindow looks the name up there, LoadAndRegisterWindowIfNotPresent chooses the parent, and
 * PlaceWindow makes the copy and registers its mediator. Both loading functions ask the facade
 * first, so a name that is already registered gets no second copy.
 */
#include "ui/window/window_loader.h"

#include "core/logger.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/data/text.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window.h"

#include <map>
#include <stdexcept>

namespace
{
// How much of a frame, in seconds, may go into loading windows.
constexpr double frame_share = 0.008;

std::map<std::string, Window_Source, std::less<>>& Sources()
{
	// Made on the first call, because registrations run while static objects of other files are
	// still being built, in no fixed order.
	static std::map<std::string, Window_Source, std::less<>> sources;
	return sources;
}
}

void RegisterWindowSource(std::string mediatorName, const Window_Source& source)
{
	// emplace keeps the first source when a name is registered twice.
	Sources().emplace(std::move(mediatorName), source);
}

Mediator* PlaceWindow(Facade& facade, const Template& source, const Node& parent, bool setViewActive)
{
	const Node view = Instantiate(source, parent);
	if (!view)
		throw std::runtime_error("there is no such view");
	view.SetActive(setViewActive);
	try
	{
		const auto window = view.Get<UIWindow>();
		if (!window)
			throw std::runtime_error("the view has no window class");
		window->Init(facade);
		const auto mediator = window->GetMediator(facade);
		window->controller = mediator;
		facade.RegisterMediator(mediator);
		const auto registered = facade.GetMediator(mediator->mediatorName);
		if (registered != mediator.get())
			view.Destroy();
		return registered;
	}
	catch (...)
	{
		// Otherwise a half-prepared copy would stay in the scene.
		view.Destroy();
		throw;
	}
}

Mediator* LoadAndRegisterWindowIfNotPresent(
	Facade& facade, const Window_Source& source, std::string_view mediatorName, bool setViewActive)
{
	if (const auto mediator = facade.GetMediator(mediatorName))
		return mediator;
	// Tests of models alone have no canvas and no windows.
	const auto* root = Find<Mediator_Common_Canvas>(facade);
	if (!root)
		return nullptr;
	try
	{
		const Node& parent = source.place == Window_Place::canvas ? root->canvas : root->uiRoot;
		PlaceWindow(facade, LoadTemplate(source.resource), parent, setViewActive);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(Format(
			"[LoadAndRegisterWindowIfNotPresent] {0}, {1}, err: {2}", mediatorName, source.resource, error.what()));
	}
	// Asks by name again, so the result is null after a failure, and also when the view's mediator
	// bears another name than the one asked for.
	return facade.GetMediator(mediatorName);
}

Mediator* LoadWindow(Facade& facade, std::string_view mediatorName)
{
	if (const auto mediator = facade.GetMediator(mediatorName))
		return mediator;
	const auto source = Sources().find(mediatorName);
	if (source != Sources().end())
		return LoadAndRegisterWindowIfNotPresent(facade, source->second, mediatorName, source->second.isShown);
	Logger_Orvane::LogError(Format("No view belongs to the window {0}", mediatorName));
	return nullptr;
}

Task<> LoadWindows(Facade& facade, std::vector<std::string_view> mediators)
{
	double begin = RealTime();
	for (const std::string_view name : mediators)
	{
		if (facade.HasMediator(name))
			continue;
		LoadWindow(facade, name);
		// With windows that take 3 ms each, the time is 3, 6 and then 9 ms, so the third one ends
		// the frame's share of 8 ms. The check follows the loading, so one slow window can exceed
		// the share.
		if (RealTime() - begin < frame_share)
			continue;
		co_await NextFrame();
		begin = RealTime();
	}
}

void CloseWindows(const Facade& facade, std::initializer_list<std::string_view> mediators)
{
	for (const std::string_view name : mediators)
		Guarded([&] {
			if (auto* window = FindAs<Mediator_UI_Window>(facade, name))
				window->Close({});
		});
}
