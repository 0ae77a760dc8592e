#pragma once

#include "platform/scene/scene.h"

#include <span>

// Effects made of many small pictures: falling petals, a burst of stars, sparkles around a reward. The view says how
// they look and move; the code starts and stops them. They are drawn in the order of siblings, like any element.
//   Particles { place: "fill"; sprites: ["effects/petal"]; rate: 6; lifetime: "5,8"; speed: "60,120"; direction: -90 }

// One particle. Lengths are in units of the effect's own space, whose origin is its pivot; angles are degrees.
struct Particle
{
	Vec2 position;
	// In units per second.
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
	// Where in their cycle sway and flutter begin, from 0 to 1.
	float phase = 0;
};

class Particles : public Node
{
public:
	Particles() = default;
	explicit Particles(const Node& node);

	// An effect plays from its beginning when it is shown, unless the view says otherwise, and ends when it is hidden.
	// By default, these calls also apply to the effects below this one.
	void Play(bool childrenToo = true) const;
	// Emits no more particles. The living ones stay to the end of their lifetime.
	void Stop(bool childrenToo = true) const;
	// Removes all living particles.
	void Clear(bool childrenToo = true) const;
	// Whether the effect still emits particles.
	bool IsPlaying() const;

	// Settings for the particles to come: how many per second, for how long (0 is endless), and the ranges of their
	// values. SetColor also changes the living ones.
	void SetRate(float count) const;
	void SetDuration(float seconds) const;
	void SetSpeed(float from, float to) const;
	void SetLifetime(float from, float to) const;
	void SetSpin(float from, float to) const;
	void SetColor(const Color& color) const;

	// The living particles, for a component that moves them itself in its LateUpdate.
	std::span<Particle> Living() const;
};
