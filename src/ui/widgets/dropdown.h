#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// One choice out of a list that opens when it is pressed: the type "Dropdown" of the views, for development screens.
class Dropdown : public Component
{
public:
	// Selects the first option, without calling the listeners.
	void SetOptions(std::vector<std::string> options);
	const std::vector<std::string>& Options() const { return options; }
	int Selected() const { return selected; }
	// Calls the listeners when the option changes. An index outside of the list changes nothing.
	void Select(int index);
	void OnChange(std::function<void(int)> listener) { listeners.push_back(std::move(listener)); }

	void Parts(View_Parts& parts) override;
	void Disabled() override { Close(); }

private:
	void Toggle();
	void Open();
	void Close();

	Text caption;
	// Covers the screen while the list is open: a tap outside the list closes it.
	Node shade;
	Node list;
	Node rows;
	Template option;

	std::vector<std::string> options;
	int selected = 0;
	std::vector<std::function<void(int)>> listeners;
};
