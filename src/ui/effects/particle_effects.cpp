/*
 * Runs the particle effects of views: shows them in turn, starts or stops one, places one at the
 * camera and lets hearts follow the scrolling. The hearts are steered in LateUpdate, which reads
 * the scroll velocity and changes each living particle directly.
 */
#include "ui/effects/particle_effects.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/scene/ease.h"
#include "platform/scene/world.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Enabler_UI_Particles> enablerClass;
const Component_Class<Helper_Particles> helperClass;
const Component_Class<Position_Particle> positionClass;
const Component_Class<Controller_Fx_Hearts> heartsClass;

constexpr float heartSmoothingTime = 2;
}

void Enabler_UI_Particles::Parts(View_Parts& parts)
{
	parts("particles", particles);
	parts.Value("delayPerParticle", delayPerParticle);
}

Task<> Enabler_UI_Particles::ShowAll()
{
	for (const Particles& effect : particles)
	{
		effect.SetActive(true);
		// With 0.2 the third effect appears 0.4 seconds after the first.
		co_await Wait(delayPerParticle);
	}
}

void Enabler_UI_Particles::DisableParticles() const
{
	for (const Particles& effect : particles)
		effect.SetActive(false);
}

void Helper_Particles::Show(bool isShow) const
{
	const Particles effect(GetNode());
	if (!isShow)
		return effect.Stop();
	effect.SetActive(true);
	effect.Play();
}

void Position_Particle::Parts(View_Parts& parts)
{
	parts.Value("xCorrection", xCorrection);
	parts.Value("yCorrection", yCorrection);
}

void Position_Particle::Enabled()
{
	// Without a camera the effect stays where it is.
	if (const Camera camera = SceneRoot().GetDown<Camera>())
		GetNode().SetWorldPosition(camera.WorldPosition() + Vec2{xCorrection, yCorrection});
}

void Controller_Fx_Hearts::Parts(View_Parts& parts)
{
	parts("scrollRect", scrollRect);
	parts("particles", particles);
	parts.Value("maxSpeed", maxSpeed);
	parts.Value("angular", angular);
}

void Controller_Fx_Hearts::LateUpdate()
{
	const Vec2 target = scrollRect->velocity;
	const auto hearts = particles.Living();
	_velocities.resize(std::max(_velocities.size(), hearts.size()));
	for (std::size_t i = 0; i < hearts.size(); ++i)
	{
		Particle& heart = hearts[i];
		const Vec2 way = target - heart.velocity;
		// The step towards the target is capped at maxSpeed times the smoothing time. With 100 and
		// 2 that is 200: a way of 500 gives 2.5 and is cut to 200, a way of 150 is kept.
		const float tooFar = std::hypot(way.x, way.y) / (maxSpeed * heartSmoothingTime);
		const Vec2 next = heart.velocity + way * (1 / std::max(1.f, tooFar));
		heart.velocity = SmoothDamp(heart.velocity, next, _velocities[i], heartSmoothingTime, float(FrameTime()));
		// A random share for each heart keeps them from turning in step, and scrolling the other
		// way turns them back.
		heart.spin -= target.y * device::Random(0.f, angular) * float(FrameTime());
	}
}
