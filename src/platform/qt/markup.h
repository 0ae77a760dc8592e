#pragma once

#include <QColor>
#include <QString>

#include <optional>
#include <vector>

// The markup of texts: <b>, <i>, <size=36>, <color=#rrggbb> or a colour's name, each with its end, nested.
// Anything else in angle brackets is text.

struct Markup_Style
{
	bool bold = false;
	bool italic = false;
	std::optional<double> size;
	std::optional<QColor> color;

	bool operator==(const Markup_Style&) const = default;
};

struct Markup_Piece
{
	int from = 0;
	int to = 0;
	Markup_Style style;
};

// What the reader sees, and the style of each piece in order, without gaps.
struct Marked_Text
{
	QString text;
	std::vector<Markup_Piece> pieces;
};

Marked_Text ReadMarkup(const QString& source);
