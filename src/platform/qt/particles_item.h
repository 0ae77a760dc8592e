#pragma once

#include "platform/qt/item.h"
#include "platform/scene/particles.h"

#include <QVariantList>

// The type "Particles" of the views. A pair such as "40,60" is a range, out of which each particle gets its own value.
// Angles are degrees, counter-clockwise; 0 points to the right.
class Particles_Item : public Item
{
	Q_OBJECT
	// Pictures of the program, as LoadPicture takes them, and the colours that multiply them. Each particle gets one of
	// each.
	Q_PROPERTY(QStringList sprites MEMBER sprites)
	Q_PROPERTY(QVariantList colors MEMBER colors)
	// How many particles come per second, how many at once in the beginning, and for how many seconds the effect plays,
	// where 0 is endless.
	Q_PROPERTY(qreal rate MEMBER rate)
	Q_PROPERTY(int burst MEMBER burst)
	Q_PROPERTY(qreal duration MEMBER duration)
	Q_PROPERTY(int greatestCount MEMBER greatestCount)
	// Whether it plays as soon as it is shown, and whether it then looks as if it had played for a while.
	Q_PROPERTY(bool playsWhenShown MEMBER playsWhenShown)
	Q_PROPERTY(bool beginsFull MEMBER beginsFull)

	Q_PROPERTY(QPointF lifetime MEMBER lifetime)
	Q_PROPERTY(QPointF size MEMBER sizeRange)
	// Particles start anywhere in the element's rectangle and fly in this direction, give or take half of the spread.
	Q_PROPERTY(qreal direction MEMBER direction)
	Q_PROPERTY(qreal spread MEMBER spread)
	Q_PROPERTY(QPointF speed MEMBER speed)
	Q_PROPERTY(QPointF angle MEMBER angle)
	Q_PROPERTY(QPointF spin MEMBER spin)
	// The acceleration of the particles, such as gravity, with y upwards; and the drag of the air, which divides their
	// speed by exp(drag) in a second.
	Q_PROPERTY(QPointF pull MEMBER pull)
	Q_PROPERTY(qreal drag MEMBER drag)
	// How far particles swing to the sides, and how often per second they turn over like a leaf.
	Q_PROPERTY(qreal sway MEMBER sway)
	Q_PROPERTY(qreal flutter MEMBER flutter)
	// Factors for the size and alpha of a particle, at equal distances over its lifetime: sizes: [0, 1, 0.5]
	Q_PROPERTY(QList<qreal> sizes MEMBER sizes)
	Q_PROPERTY(QList<qreal> alphas MEMBER alphas)

public:
	explicit Particles_Item(QQuickItem* parent = nullptr);
	~Particles_Item() override;

	void Play();
	void Stop() { isEmitting = false; }
	void Clear();
	void Step(float seconds, bool draws);

	QStringList sprites;
	QVariantList colors;
	qreal rate = 10;
	int burst = 0;
	qreal duration = 0;
	int greatestCount = 200;
	bool playsWhenShown = true;
	bool beginsFull = false;
	QPointF lifetime{1, 1};
	QPointF sizeRange{40, 40};
	qreal direction = 90;
	qreal spread = 0;
	QPointF speed;
	QPointF angle;
	QPointF spin;
	QPointF pull;
	qreal drag = 0;
	qreal sway = 0;
	qreal flutter = 0;
	QList<qreal> sizes;
	QList<qreal> alphas;

	std::vector<Particle> living;
	bool isEmitting = false;

protected:
	void componentComplete() override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;

private:
	void Emit(float seconds);
	void Add(float age);
	void Move(Particle& particle, float seconds) const;

	float playedFor = 0;
	// For how many seconds the effect counts as having played before its first step.
	float headStart = 0;
	// The particles that are due but haven't come yet, with the fraction of the next one.
	float due = 0;
};
