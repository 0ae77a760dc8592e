#include "ui/window/window_loader.h"

#include "core/logger.h"
#include "platform/data/text.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window.h"

#include <stdexcept>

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
		view.Destroy();
		throw;
	}
}

Task<Mediator*> LoadAndRegisterWindowIfNotPresent(
	Facade& facade, std::string resourceName, std::string mediatorName, Node parent, bool setViewActive)
{
	if (const auto mediator = facade.GetMediator(mediatorName))
		co_return mediator;
	try
	{
		PlaceWindow(facade, LoadTemplate(resourceName), parent, setViewActive);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(
			Format("[LoadAndRegisterWindowIfNotPresent] {0}, {1}, err: {2}", mediatorName, resourceName, error.what()));
	}
	co_return facade.GetMediator(mediatorName);
}

Task<> LoadWindows(Facade& facade, std::vector<Window_Entry> windows)
{
	const auto& root = Get<Mediator_Common_Canvas>(facade);
	for (const Window_Entry& window : windows)
	{
		if (facade.HasMediator(window.mediator))
			continue;
		const Node& parent = window.place == Window_Place::canvas ? root.canvas : root.uiRoot;
		co_await LoadAndRegisterWindowIfNotPresent(facade, window.resource, window.mediator, parent, window.isShown);
		co_await NextFrame();
	}
}
