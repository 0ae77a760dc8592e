/*
 * Lets a tester choose remote values before the game goes on. The list comes from the settings,
 * and each entry becomes a row with one toggle for each option. A choice changes the override in
 * the Firebase mediator and stores the option's index, from which the next showing switches the
 * same toggle on. The coroutine opens the screen, waits for the flag that the start button sets,
 * and removes the screen.
 */
#include "debug/launch_parameters.h"

#include "core/config/remote_config.h"
#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "ui/widgets/list_rows.h"

static const Window_Class<Screen_Launch_Parameters, Mediator_Launch_Parameters_Screen> registered;
static const Component_Class<Toggle_Launch_Parameters_Screen_AB> rowClass;

namespace
{
struct Launch_Parameter
{
	std::string name;
	std::string info;
	std::string firebaseKey;
	// The values by the names of the options. With null, the servers' value is used.
	json::Value::Object options;

	// The names given here are the keys that the settings use.
	static void Fields(auto&& field, auto& parameter)
	{
		field("name", parameter.name);
		field("info", parameter.info);
		field("firebaseKey", parameter.firebaseKey);
		field("options", parameter.options);
	}
};

// The option is an index into the parameter's options, or -1 for none, and must be below their
// number. The old override goes first, so both -1 and an option with null leave the servers' value
// in force. As only the index is stored, a changed order of the options changes what an earlier
// choice means.
void Choose(const Launch_Parameter& parameter, int option, const Facade& facade)
{
	auto& firebase = Get<Mediator_Firebase_Controller>(facade);
	firebase.RemoveOverride(parameter.firebaseKey);
	if (option >= 0)
		if (const json::Value& value = std::next(parameter.options.begin(), option)->second; !value.IsNull())
			firebase.SetOverride(parameter.firebaseKey, remote_config::TextOf(value));
	preferences::SetInt("LS_firebase_override_v2_" + parameter.firebaseKey, option);
}

void Show(const Toggle_Launch_Parameters_Screen_AB& row, const Launch_Parameter& parameter, const Facade& facade)
{
	row.nameText.SetText(parameter.name);
	row.info.SetText(parameter.info);
	// The default of -1 matches no toggle, since the options count from 0.
	const int chosen = preferences::GetInt("LS_firebase_override_v2_" + parameter.firebaseKey, -1);
	int option = 0;
	for (const auto& [name, value] : parameter.options)
	{
		const Toggle toggle(Instantiate(row.toggleTemplate, row.options));
		toggle.SetGroup(row.group);
		toggle.Find("caption").Get<Text>().SetText(name);
		// Changing from one option to another also switches the old toggle off. That event is
		// passed over while another toggle of the group is on, and -1 is stored only when none is
		// left. The parameter is copied because the list it comes from is gone once the mediator
		// is constructed.
		toggle.OnChange([parameter, option, group = row.group, &facade](bool isOn) {
			if (isOn || !group.IsAnyOn())
				Choose(parameter, isOn ? option : -1, facade);
		});
		// This also applies the choice again.
		if (option == chosen)
			toggle.SetOn(true);
		++option;
	}
}
}

Task<> ShowLaunchParameters(Facade& facade)
{
	// Without a screen there is nothing to wait for, and the start goes on with the values as they
	// are.
	const auto* screen = LoadAndRegisterWindowIfNotPresent<Mediator_Launch_Parameters_Screen>(facade);
	if (!screen)
		co_return;
	// The pointer is read until the button is pressed, so the mediator may be removed only
	// afterwards.
	co_await Until([screen] { return screen->IsSelected(); });
	facade.RemoveMediator(Mediator_Launch_Parameters_Screen::Name);
}

void Screen_Launch_Parameters::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("scrollContent", scrollContent);
	parts("abToggleTemplate", abToggleTemplate);
	parts("deviceText", deviceText);
	parts.Call("OnStartButtonPressed", [this] { isSelected = true; });
}

Mediator_Launch_Parameters_Screen::Mediator_Launch_Parameters_Screen(Screen_Launch_Parameters& screen, Facade& facade)
	: View_Mediator(Name, screen, facade)
{
	screen.deviceText.SetText(Format("{0}\n{1}\n{2}", device::Name(), device::Model(), device::OperatingSystem()));
	const auto parameters = json::Read<std::vector<Launch_Parameter>>(LoadSettings("launch_parameters").value());
	ShowRows<Toggle_Launch_Parameters_Screen_AB>(screen.scrollContent, screen.abToggleTemplate, parameters,
		[&facade](const auto& row, const Launch_Parameter& parameter) { Show(row, parameter, facade); });
}

void Toggle_Launch_Parameters_Screen_AB::Parts(View_Parts& parts)
{
	parts("nameText", nameText);
	parts("info", info);
	parts("group", group);
	parts("options", options);
	parts("toggleTemplate", toggleTemplate);
}
