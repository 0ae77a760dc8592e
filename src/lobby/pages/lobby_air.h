#pragma once

#include "core/facade.h"
#include "platform/scene/particles.h"

// Chooses an effect for the lobby, such as falling snow. The function returns the effect's name in the view Lobby_Air,
// or an empty text for none. Declare it beside its feature:
//	static const Lobby_Effect season([](const Facade& facade) { return Get<Proxy_Calendar>(facade).GetTemplate(); });
class Lobby_Effect
{
public:
	using Find = std::string (*)(const Facade& facade);
	explicit Lobby_Effect(Find find);
};

// Snow, leaves and the like. They fall only while the lobby is in front. When nobody touches the screen, nothing new
// comes after a while: a lobby at rest is hardly ever redrawn.
class Lobby_Air : public Component
{
public:
	// How many seconds the effects go on after UpdateFx when nobody touches the screen.
	static constexpr double lasts = 20;

	void Update() override;
	// Shows the effects that the features choose now. The season may have changed.
	void UpdateFx();

private:
	bool IsSeen() const;

	double begin = 0;
	bool isFalling = true;
};
