/*
 * Shows single views of the game filled with sample values. On creation the gallery turns the
 * names of the views into rows. A chosen row comes back as a call with its name, which opens that
 * view below a common parent, and going back destroys it again. The built-in texts are loaded by a
 * separate step, which must have run before a view needs them.
 */
#include "debug/gallery.h"

#include "assets/localization.h"
#include "platform/scene/view_sample.h"
#include "ui/widgets/list_rows.h"
#include "ui/window/window.h"

#include <stdexcept>

namespace
{
const Component_Class<Gallery> gallery;
const Component_Class<Row_View> row;
}

void LoadTexts()
{
	Proxies proxies(Facade::GetInstance());
	RegisterLocalization(proxies, device::SystemLanguage());
	auto& builtIn = Get<Proxy_Resources_Localization>(proxies.facade);
	// The refresh has to come first, since the data handed to the general localization below is
	// what it has loaded for this language.
	builtIn.RefreshLocalization(builtIn.GetSystemLanguageCode());
	Get<Proxy_Localization>(proxies.facade).SetLocalizationData(builtIn.GetLocalizationData());
}

void OpenSample(const std::string& viewName, const Node& parent)
{
	const Node view = Instantiate(LoadTemplate(viewName), parent);
	// A wrong name ends here with an error, before the empty node is used.
	if (!view)
		throw std::runtime_error("there is no view named " + viewName);
	view.SetActive(true);
	if (view.Get<UIWindow>())
		view.SetBlocksTouches(false);
	ShowSample(view);
}

void Row_View::Parts(View_Parts& parts)
{
	parts("name", name);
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
	std::vector<std::string> others = ViewNames();
	// The gallery is a view too. Without this it would be listed and could be opened inside
	// itself.
	std::erase(others, GetNode().Name());
	ShowRows<Row_View>(list, entry, others, [](auto& row, const std::string& view) { row.name.SetText(view); });
}

void Gallery::Show(const std::string& viewName)
{
	stage.SetActive(true);
	OpenSample(viewName, shownView);
}

void Gallery::Close()
{
	// Show only adds to this node, so all its children go before the next choice.
	for (const Node& view : shownView.Children())
		view.Destroy();
	stage.SetActive(false);
	// Closing the start scene removes the texts.
	if (!Find<Proxy_Localization>(Facade::GetInstance()))
		LoadTexts();
}
