/*
 * Runs the particle effects of the views. StepParticles moves each visible effect on by the frame
 * time; Step ages the living particles, drops the dead, emits new ones and asks for a repaint,
 * upon which updatePaintNode hands the list to a Particles_Node. Positions are relative to the
 * pivot, with y upwards. The Particles methods at the end do nothing on a node that isn't an
 * effect.
 */
#include "platform/qt/particles_item.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/app/frame.h"
#include "platform/qt/particles_node.h"
#include "platform/qt/qt_values.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace
{
const View_Type<Particles_Item> registered("Particles");

// The pointers are not owned. Each effect enters itself on construction and must leave on
// destruction, or StepParticles would follow a dangling pointer.
std::vector<Particles_Item*>& Effects()
{
	static std::vector<Particles_Item*> effects;
	return effects;
}

float OneOf(QPointF range)
{
	return device::Random(float(range.x()), float(range.y()));
}

int IndexIn(qsizetype count)
{
	return device::Random(0, int(count));
}

void ForEach(const Particles& effect, bool childrenToo, void (Particles_Item::*act)())
{
	if (!effect)
		return;
	for (const Particles& one : childrenToo ? effect.GetAllDown<Particles>(true) : std::vector{effect})
		(static_cast<Particles_Item*>(one.GetItem())->*act)();
}
}

// Endless effects such as rain have the whole screen drawn anew for as long as the player reads, so they are drawn only
// thirty times a second. Effects with a duration are soon over, and fast: they are drawn in each frame.
void StepParticles()
{
	// Slightly less than two frames at 60 Hz, 0.033 s, so that small variations don't put the
	// drawing off to a third frame.
	constexpr double two_frames = 0.03;
	static double sinceDrawing = 0;
	sinceDrawing += FrameTime();
	const bool draws = sinceDrawing >= two_frames;
	if (draws)
		sinceDrawing = 0;
	for (Particles_Item* effect : Effects())
		if (effect->isVisible())
			effect->Step(float(FrameTime()), draws || effect->duration > 0);
}

Particles_Item::Particles_Item(QQuickItem* parent) : Item(parent)
{
	setFlag(ItemHasContents);
	Effects().push_back(this);
}

Particles_Item::~Particles_Item()
{
	std::erase(Effects(), this);
}

void Particles_Item::componentComplete()
{
	Item::componentComplete();
	if (isVisible() && playsWhenShown)
		Play();
}

void Particles_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	// Until the element is complete, its properties may not be set yet; componentComplete starts
	// the effect then. Clear comes before Play because beginsFull only works on an empty list.
	if (change == ItemVisibleHasChanged && isComponentComplete())
	{
		Stop();
		Clear();
		if (data.boolValue && playsWhenShown)
			Play();
	}
	Item::itemChange(change, data);
}

void Particles_Item::Play()
{
	isEmitting = true;
	playedFor = 0;
	due = float(burst);
	headStart = beginsFull && living.empty() ? float(lifetime.y()) : 0;
}

void Particles_Item::Clear()
{
	living.clear();
	update();
}

void Particles_Item::Step(float seconds, bool draws)
{
	const bool wasEmpty = living.empty();
	for (Particle& particle : living)
		Move(particle, seconds);
	// The dead go before Emit, to free their places under greatestCount. New particles come after
	// the move, because Add has already moved them by their own age.
	std::erase_if(living, [](const Particle& particle) { return particle.age >= particle.lifetime; });
	if (isEmitting)
		Emit(seconds + std::exchange(headStart, 0.f));
	// A change to or from empty is drawn even in a skipped frame, so that the last particle
	// doesn't linger.
	if (living.empty() != wasEmpty || (draws && !wasEmpty))
		update();
}

void Particles_Item::Emit(float seconds)
{
	if (duration > 0)
	{
		// The last step counts only up to the end: with 0.01 s left, a step of 0.016 s emits for
		// 0.01 s and stops.
		const float left = float(duration) - playedFor;
		playedFor += seconds;
		isEmitting = seconds < left;
		seconds = std::min(seconds, left);
	}
	// After a long time, those that came first are already gone.
	seconds = std::min(seconds, float(lifetime.y()));
	// At a rate of 10, a frame of 0.016 s adds 0.16: from zero, the seventh frame reaches 1.12,
	// emits one particle and keeps 0.12.
	due += float(rate) * seconds;
	for (; due >= 1 && int(living.size()) < greatestCount; --due)
		Add(device::Random(0.f, seconds));
	// Whole particles that found no room under greatestCount are dropped here and don't burst out
	// later.
	due -= std::floor(due);
}

void Particles_Item::Add(float age)
{
	if (int(living.size()) >= greatestCount)
		return;
	const float way = float(direction + spread * device::Random(-0.5f, 0.5f)) * std::numbers::pi_v<float> / 180;
	const Vec2 place(device::Random(0.f, 1.f) - float(Pivot().x()), device::Random(0.f, 1.f) - float(Pivot().y()));
	Particle particle{
		.position = place * Vec2{float(width()), float(height())},
		.velocity = Vec2{std::cos(way), std::sin(way)} * OneOf(speed),
		.rotation = OneOf(angle),
		.spin = OneOf(spin),
		.size = OneOf(sizeRange),
		.lifetime = OneOf(lifetime),
		.sprite = IndexIn(sprites.size()),
		.color = IndexIn(colors.size()),
		.phase = device::Random(0.f, 1.f),
	};
	Move(particle, age);
	if (particle.age < particle.lifetime)
		living.push_back(particle);
}

void Particles_Item::Move(Particle& particle, float seconds) const
{
	const Vec2 before = particle.velocity;
	const Vec2 pulled = Vec2{float(pull.x()), float(pull.y())} * seconds;
	particle.velocity = before * std::exp(float(-drag) * seconds) + pulled;
	// The mean of both velocities gives the exact way under a constant pull without drag, however
	// long the step. Add covers a whole age in one such step.
	particle.position = particle.position + (before + particle.velocity) * (seconds / 2);
	particle.rotation += particle.spin * seconds;
	particle.age += seconds;
}

QSGNode* Particles_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	if (living.empty())
	{
		delete old;
		return nullptr;
	}
	auto* node = old ? static_cast<Particles_Node*>(old) : new Particles_Node;
	node->Show(*this);
	return node;
}

// A node of another type gives an empty handle, on which the static_casts below rely.
Particles::Particles(const Node& node) : Node(qobject_cast<Particles_Item*>(node.GetItem())) {}

void Particles::Play(bool childrenToo) const
{
	ForEach(*this, childrenToo, &Particles_Item::Play);
}

void Particles::Stop(bool childrenToo) const
{
	ForEach(*this, childrenToo, &Particles_Item::Stop);
}

void Particles::Clear(bool childrenToo) const
{
	ForEach(*this, childrenToo, &Particles_Item::Clear);
}

bool Particles::IsPlaying() const
{
	return *this && static_cast<Particles_Item*>(GetItem())->isEmitting;
}

void Particles::SetRate(float count) const
{
	if (*this)
		static_cast<Particles_Item*>(GetItem())->rate = count;
}

void Particles::SetDuration(float seconds) const
{
	if (*this)
		static_cast<Particles_Item*>(GetItem())->duration = seconds;
}

void Particles::SetSpeed(float from, float to) const
{
	if (*this)
		static_cast<Particles_Item*>(GetItem())->speed = {from, to};
}

void Particles::SetLifetime(float from, float to) const
{
	if (*this)
		static_cast<Particles_Item*>(GetItem())->lifetime = {from, to};
}

void Particles::SetSpin(float from, float to) const
{
	if (*this)
		static_cast<Particles_Item*>(GetItem())->spin = {from, to};
}

void Particles::SetColor(const Color& color) const
{
	if (*this)
	{
		static_cast<Particles_Item*>(GetItem())->colors = {ToQt(color)};
		GetItem()->update();
	}
}

// The span points into the effect's own list, so it must not be kept beyond the next step or
// Clear.
std::span<Particle> Particles::Living() const
{
	return *this ? std::span(static_cast<Particles_Item*>(GetItem())->living) : std::span<Particle>();
}
