#pragma once

#include "platform/scene/geometry.h"

#include <QColor>
#include <QString>

#include <string_view>

// Between the game's plain values and those of Qt. Only sources of the engine layer include this.

inline QString ToQt(std::string_view text)
{
	return QString::fromUtf8(text.data(), qsizetype(text.size()));
}

inline QColor ToQt(const Color& color)
{
	const auto channel = [](float value) { return value < 0 ? 0 : value > 1 ? 1 : value; };
	return QColor::fromRgbF(channel(color.r), channel(color.g), channel(color.b), channel(color.a));
}

inline Color FromQt(const QColor& color)
{
	return {float(color.redF()), float(color.greenF()), float(color.blueF()), float(color.alphaF())};
}
