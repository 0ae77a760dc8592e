#pragma once

#include "platform/scene/scene.h"

#include <span>

// Effects made of many small pictures: falling petals, a burst of stars, sparkles around a reward. The view says how
// they look and move; the code starts and stops them. They lie in the order of the interface, like any element.
//   Particles { place: "fill"; sprites: ["effects/petal"]; rate: 6; lifetime: "5,8"; speed: "60,120"; direction: -90 }

// One of them. Lengths are units of the effect's own space, which starts at its pivot; angles are degrees.
struct Particle
{
	Vec2 position;
	// In a second.
	Vec2 velocity;
	float rotation = 0;
	float spin = 0;
	float size = 0;
	// In seconds.
	float age = 0;
	float lifetime = 0;
	// Which of the effect's sprites and colours it has.
	int sprite = 0;
	int color = 0;
	// Where in its swing it began, from 0 to 1.
	float phase = 0;
};

class Particles : public Node
{
public:
	Particles() = default;
	explicit Particles(const Node& node);

	// An effect plays from its beginning when it is shown, unless the view says otherwise, and ends when it is hidden.
	// By default the effects below it follow.
	void Play(bool childrenToo = true) const;
	// No more come; those that are there end as they would.
	void Stop(bool childrenToo = true) const;
	// Takes away those that are there.
	void Clear(bool childrenToo = true) const;
	// Whether more will come.
	bool IsPlaying() const;

	// For those that come from now on: how many in a second, for how long (0 is without end), and what each gets.
	void SetRate(float count) const;
	void SetDuration(float seconds) const;
	void SetSpeed(float from, float to) const;
	void SetLifetime(float from, float to) const;
	void SetSpin(float from, float to) const;
	void SetColor(const Color& color) const;

	// Those that are there, for a component that moves them itself in its LateUpdate.
	std::span<Particle> Living() const;
};
