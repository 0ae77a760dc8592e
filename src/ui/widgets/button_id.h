#pragma once

#include "core/notification.h"
#include "platform/scene/touch.h"
#include "platform/scene/view.h"

#include <map>

// Gives a button a path as its id in the log and analytics: the id of the nearest named button around it, or else the
// name of its view, and then its own name. Copies of one element are numbered.
class ButtonId : public Component
{
public:
	static Ref<ButtonId> TryGetButton(std::string_view fullId);

	void Parts(View_Parts& parts) override;
	void Enabled() override;
	void Disabled() override;

	std::string GetButtonId() const;
	bool IsValid() const { return !id.empty(); }

private:
	void FindParent();

	std::string id;
	bool isTemplate = false;
	Ref<ButtonId> _parent;
	std::string _buttonId;
};

// The body of the notification about a pressed button.
struct ButtonClickInfo
{
	static constexpr Topic<ButtonClickInfo> ButtonClick{"ButtonClick"};

	std::string id;
	// Whether the button makes a sound of its own.
	bool IsIgnoreGeneralAudio = false;
};

// The buttons of the game: Button, Icon_Button and the others in resources/views/base.
class Id_Clickable_Button : public ButtonId, public Tap_Handler
{
public:
	// Called for every tap. The start scene sets it.
	static std::function<void(const Id_Clickable_Button&)> onButtonClick;
	static Ref<Id_Clickable_Button> GetButtonById(std::string_view fullId);

	void Parts(View_Parts& parts) override;
	void Tapped(const Touch&) override;

	bool IsIgnoreGeneralAudio = false;
	bool ignoreAnalytics = false;
};
