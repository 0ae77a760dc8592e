#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Loads the built-in texts in the language of the device, for views that are shown without the game.
void LoadTexts();

// Opens a view with its sample values. A window takes no touches, as it has no mediator to handle its buttons.
void OpenSample(const std::string& viewName, const Node& parent);

class Row_View : public Component
{
public:
	void Parts(View_Parts& parts) override;
	Text name;
};

// Lists all views of the game and shows the chosen one with its sample values.
class Gallery : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

private:
	void Show(const std::string& viewName);
	void Close();

	Node list;
	Template entry;
	Node stage;
	Node shownView;
};
