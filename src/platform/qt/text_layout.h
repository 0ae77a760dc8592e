#pragma once

#include "platform/qt/markup.h"

#include <QPainterPath>
#include <QTextLayout>

#include <vector>

class QPainter;

struct Text_Style
{
	QString font = "text";
	int size = 36;
	// A text that does not fit its box shrinks down to this size; 0 leaves it as it is.
	int smallestSize = 0;
	bool bold = false;
	bool italic = false;
	bool markup = true;
	// Whether long lines wrap instead of running over the side of the box.
	bool wraps = true;
	// What doesn't fit ends in "..." instead.
	bool shortens = false;
	// Left is left in every language.
	Qt::Alignment alignment = Qt::AlignLeft | Qt::AlignTop;
	qreal lineSpacing = 1;

	bool operator==(const Text_Style&) const = default;
};

// Breaks a text into lines and knows where its letters stand. Measures are units of the box, from its top left corner;
// positions count what the reader sees, not the markup.
class Text_Layout
{
public:
	Text_Layout();
	// Costs nothing when nothing changed.
	void Lay(const QString& source, const Text_Style& style, QSizeF box);

	int Length() const { return int(layout.text().size()); }
	// The width of the text without wrapping, and its height at the width of the box, both at the full font size.
	QSizeF Preferred() const { return preferred; }
	qreal LongestLine() const;
	int LineCount() const { return layout.lineCount(); }
	int LineStart(int line) const { return layout.lineAt(line).textStart(); }
	// How many characters are drawn when this many are asked for: never more, and no part of a glyph.
	int ShownLength(int asked) const;
	QRectF CharacterRect(int position) const;

	// Where the letters are, with room for those that reach over their line.
	QRectF Bounds() const;
	void Draw(QPainter& painter, const QColor& color, int from, int to) const;
	QPainterPath Outline(int to) const;

private:
	void SetText(const QString& source);
	// Returns the height of all lines.
	qreal Break(int size);
	qreal BreakLines(qreal width);
	qreal Spacing(const QTextLine& line) const;
	qreal Trim(const QTextLine& line) const;
	qreal Bottom(const QTextLine& line) const;
	QTextOption::WrapMode WrapMode(int size) const;
	bool Fits() const;
	// Returns the size of the letters.
	int ShrinkToFit();
	void Shorten(int size);
	void BalanceLines();
	bool IsInsideGlyph(int position) const;
	template <typename Use>
	void ForEachRun(int from, int to, const Use& use) const;

	QString source;
	Text_Style style;
	QSizeF box;
	QTextLayout layout;
	std::vector<Markup_Piece> pieces;
	bool isShortened = false;
	QSizeF preferred;
	// At the size of the letters that was tried last.
	qreal unwrappedWidth = 0;
	// The line ends that LineEnds chose, although there would be room for more.
	std::vector<int> chosenEnds;
};
