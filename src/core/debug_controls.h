#pragma once

#include "core/facade.h"

#include <functional>
#include <map>
#include <vector>

// The texts and controls of the development tools (./play --tools). Each is defined beside its feature:
//	const Debug_Button egg("Easter", "+1 egg", [](Facade& facade) { Get<Proxy_Easter_Offer>(facade).DebugAddEggs(1); });
// Those with the same title are shown in one group. Nothing uses them when the tools are off.
struct Debug_Controls
{
	struct Button
	{
		std::string text;
		std::function<void(Facade&)> press;
		bool leavesTools = false;
	};
	struct Switch
	{
		std::string text;
		std::function<bool(const Facade&)> isOn;
		std::function<void(Facade&, bool)> turn;
	};
	struct Choice
	{
		std::function<std::vector<std::string>(const Facade&)> options;
		std::function<int()> chosen;
		std::function<void(Facade&, int)> choose;
	};

	std::vector<std::function<std::string(const Facade&)>> texts;
	std::vector<Button> buttons;
	std::vector<Switch> switches;
	std::vector<Choice> choices;

	// The groups by their titles.
	static std::map<std::string, Debug_Controls>& All();
};

// A line of text. `say` is called in each frame.
struct Debug_Text
{
	Debug_Text(const std::string& title, std::function<std::string(const Facade&)> say)
	{
		Debug_Controls::All()[title].texts.push_back(std::move(say));
	}
};

struct Debug_Button
{
	Debug_Button(const std::string& title, std::string text, std::function<void(Facade&)> press)
	{
		Debug_Controls::All()[title].buttons.push_back({std::move(text), std::move(press)});
	}
};

// A button that closes the tools before it calls `press`, so that the player sees the result or the game goes on.
struct Debug_Way_Out
{
	Debug_Way_Out(const std::string& title, std::string text, std::function<void(Facade&)> press)
	{
		Debug_Controls::All()[title].buttons.push_back({std::move(text), std::move(press), true});
	}
};

struct Debug_Switch
{
	Debug_Switch(const std::string& title, std::string text, std::function<bool(const Facade&)> isOn,
		std::function<void(Facade&, bool)> turn)
	{
		Debug_Controls::All()[title].switches.push_back({std::move(text), std::move(isOn), std::move(turn)});
	}
};

// A choice from a list. The first option is the default. When another one is still chosen at the next start of the
// game, `choose` is called for it again.
struct Debug_Choice
{
	Debug_Choice(const std::string& title, std::function<std::vector<std::string>(const Facade&)> options,
		std::function<int()> chosen, std::function<void(Facade&, int)> choose)
	{
		Debug_Controls::All()[title].choices.push_back({std::move(options), std::move(chosen), std::move(choose)});
	}
};
