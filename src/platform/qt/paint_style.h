#pragma once

#include "platform/scene/geometry.h"

#include <QColor>
#include <QRectF>

#include <algorithm>
#include <cmath>

// What texts and panels have in common: the colours inside, and what lies around them. Lengths are canvas units.
struct Paint_Style
{
	QColor color = Qt::white;
	// Takes the place of the colour.
	Gradient gradient;
	qreal outlineWidth = 0;
	QColor outlineColor = Qt::white;
	QColor shadowColor = Qt::transparent;
	qreal shadowBlur = 24;
	// With y upwards.
	QPointF shadowOffset{0, -8};

	bool operator==(const Paint_Style&) const = default;
	bool HasShadow() const { return shadowColor.alpha() > 0; }
	// How far the shadow reaches around a shape, at most.
	qreal ShadowReach() const
	{
		const qreal offset = std::max(std::abs(shadowOffset.x()), std::abs(shadowOffset.y()));
		return HasShadow() ? shadowBlur + offset : 0;
	}
	QRectF WithShadow(const QRectF& shape) const
	{
		const qreal reach = ShadowReach();
		return shape.adjusted(-reach, -reach, reach, reach);
	}
};
