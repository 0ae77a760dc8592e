/*
 * Collects the functions that choose effects for the lobby, and plays the chosen ones. UpdateFx
 * activates the children whose names were returned and starts the time anew; Update plays or stops
 * the particles when IsSeen changes.
 */
#include "lobby/pages/lobby_air.h"

#include "platform/app/clock.h"
#include "platform/scene/touch.h"
#include "platform/scene/view.h"
#include "ui/window/window_stack.h"

#include <set>

static const Component_Class<Lobby_Air> registered;

namespace
{
std::vector<Lobby_Effect::Find>& Features()
{
	// Static inside the function, so that it exists as soon as the first Lobby_Effect registers,
	// whatever the order in which static objects are made.
	static std::vector<Lobby_Effect::Find> features;
	return features;
}
}

Lobby_Effect::Lobby_Effect(Find find)
{
	Features().push_back(find);
}

void Lobby_Air::UpdateFx()
{
	std::set<std::string> present;
	for (const auto find : Features())
		present.insert(find(Facade::GetInstance()));
	for (const Node& effect : GetNode().Children())
		effect.SetActive(present.contains(effect.Name()));
	begin = UnscaledTime();
}

void Lobby_Air::Update()
{
	if (isFalling == IsSeen())
		return;
	isFalling = !isFalling;
	for (const Node& effect : GetNode().Children())
		if (isFalling)
			Particles(effect).Play();
		else
			Particles(effect).Stop();
}

bool Lobby_Air::IsSeen() const
{
	return (IsPlayerThere() || UnscaledTime() - begin < lasts) && !IsBelowWindow(Facade::GetInstance());
}
