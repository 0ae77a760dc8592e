#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// For views without their game: they show their texts in the language of the device.
void LoadTexts();

// Opens a view with its sample values. A window only shows itself: nobody would answer its buttons.
void OpenSample(const std::string& viewName, const Node& parent);

// The name of a view.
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
