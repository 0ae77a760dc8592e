#include "debug/gallery.h"

#include "platform/scene/ui.h"
#include "platform/scene/view_sample.h"
#include "ui/window/window.h"

#include <stdexcept>

static const Component_Class<Gallery> registered;

void OpenSample(const std::string& viewName, const Node& parent)
{
	const Node view = Instantiate(LoadTemplate(viewName), parent);
	if (!view)
		throw std::runtime_error("there is no view named " + viewName);
	view.SetActive(true);
	if (view.Get<UIWindow>())
		view.SetBlocksTouches(false);
	ShowSample(view);
}

void Gallery::Parts(View_Parts& parts)
{
	parts("list", list);
	parts("entry", entry);
	parts("stage", stage);
	parts("shownView", shownView);
	parts.Call("OnViewChosen", [this](const std::string& viewName) { Show(viewName); });
	parts.Call("OnBackPressed", [this] { Close(); });
}

void Gallery::Created()
{
	for (const std::string& viewName : ViewNames())
		if (viewName != GetNode().Name())
			Text(Instantiate(entry, list).Find("name")).SetText(viewName);
}

void Gallery::Show(const std::string& viewName)
{
	stage.SetActive(true);
	OpenSample(viewName, shownView);
}

void Gallery::Close()
{
	for (const Node& view : shownView.Children())
		view.Destroy();
	stage.SetActive(false);
}
