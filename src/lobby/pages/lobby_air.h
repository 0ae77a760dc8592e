#pragma once

#include "core/facade.h"
#include "platform/scene/particles.h"

// What falls through the lobby now, by its name in the view Lobby_Air; empty for nothing. It stands beside the feature
// that knows it:
//	static const Lobby_Effect season([](const Facade& facade) { return Get<Proxy_Calendar>(facade).GetTemplate(); });
class Lobby_Effect
{
public:
	using Find = std::string (*)(const Facade& facade);
	explicit Lobby_Effect(Find find);
};

// Snow, leaves and the like. They fall only while the lobby is in front. When nobody touches the screen, nothing new
// comes after a while: a lobby at rest is hardly ever drawn anew.
class Lobby_Air : public Component
{
public:
	// In seconds.
	static constexpr double lasts = 20;

	void Update() override;
	// The season may be another one.
	void UpdateFx();

private:
	bool IsSeen() const;

	double begin = 0;
	bool isFalling = true;
};
