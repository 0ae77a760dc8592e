/*
 * Measures a text and paints it, whole or letter by letter. Measuring and painting go through
 * Layout() first, which lays the text out for the current size. Reveal stores how many characters
 * show and asks for a repaint; Paint then draws up to there and, for a plain text, continues the
 * image of the step before.
 */
#include "platform/qt/text_item.h"

#include "platform/qt/canvas_image.h"

#include <QPainterPath>

#include <algorithm>
#include <cmath>
#include <utility>

namespace
{
const View_Type<Text_Item> registered("Text");
}

Text_Item::Text_Item(QQuickItem* parent) : Drawn_Item(parent) {}

const Text_Layout& Text_Item::Layout()
{
	layout.Lay(text, words, size());
	return layout;
}

QSizeF Text_Item::ContentSize()
{
	const QSizeF size = Layout().Preferred();
	if (size.width() <= widest || !FitsWidth())
		return size;
	// Broken lines are rarely as long as they may be.
	layout.Lay(text, words, {widest, height()});
	// Rounded up, since a width below the longest line would break that line again.
	return {std::ceil(layout.LongestLine()), size.height()};
}

bool Text_Item::Reveal(int characters)
{
	const bool isWhole = characters >= Layout().Length();
	// After Reveal(0), a text stays hidden when it gets other words.
	const int now = isWhole && characters > 0 ? everything : std::max(0, characters);
	if (now != shown)
	{
		// Letters can't be taken off the kept image, so going back drops it, while going forward
		// keeps it.
		now < shown ? Repaint() : Drawn_Item::Repaint();
		shown = now;
	}
	return isWhole;
}

void Text_Item::componentComplete()
{
	Drawn_Item::componentComplete();
	// Another width may break the lines in other places.
	connect(this, &Item::placed, this, [this] { FitContent(); });
}

void Text_Item::Repaint()
{
	painted = {};
	Drawn_Item::Repaint();
}

QRectF Text_Item::PaintedArea()
{
	const QRectF letters = Layout().Bounds();
	const qreal outline = Style().outlineWidth;
	return letters.isEmpty() ? QRectF() : Style().WithShadow(letters.adjusted(-outline, -outline, outline, outline));
}

QImage Text_Item::Paint(const QRectF& area, qreal pixelsPerUnit)
{
	const Paint_Style& style = Style();
	const bool isPlain = style.outlineWidth <= 0 && !style.HasShadow() && !style.gradient;
	// With 5 letters kept and 8 to show, only the last 3 are drawn. A gradient, outline or shadow
	// would be applied twice to a kept image, so such texts start anew.
	const int from = isPlain && !painted.isNull() ? paintedLength : 0;
	const int to = Layout().ShownLength(shown);
	Canvas_Image canvas(std::exchange(painted, {}), area, pixelsPerUnit);
	QColor color = style.gradient ? Qt::white : style.color;
	color.setAlpha(255);
	layout.Draw(canvas.Painter(), color, from, to);

	if (style.gradient)
		canvas.Tint(style.gradient, 0, height());
	if (style.outlineWidth > 0)
	{
		canvas.Painter().setCompositionMode(QPainter::CompositionMode_DestinationOver);
		// Half of the pen falls inside the letters and is hidden behind them: an outline of 3
		// needs a pen of 6.
		canvas.Painter().strokePath(layout.Outline(to),
			QPen(style.outlineColor, 2 * style.outlineWidth, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
	}
	canvas.AddShadow(style);

	QImage image = canvas.Take();
	if (isPlain && shown != everything)
	{
		painted = image;
		paintedLength = to;
	}
	return image;
}
