#pragma once

#include "platform/scene/view.h"

// Opens a view with its sample values. A window only shows itself: nobody would answer its buttons.
void OpenSample(const std::string& viewName, const Node& parent);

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
