/*
 * Draws a text in a view, sizes the item to its words where asked, and can reveal the letters
 * little by little. Measuring and painting go through Layout(), which lays the text out for the
 * current size. While a plain text is being revealed, Paint() keeps its last image and adds only
 * the new letters; Repaint() drops that image.
 */
#include "platform/text_item.h"

#include "platform/canvas_image.h"

#include <QPainterPath>

#include <algorithm>
#include <utility>

namespace
{
const View_Type<Text_Item> registered("Text");

struct Side
{
	const char* word;
	Qt::Alignment flag;
};
constexpr Side sides[] = {
	{"left", Qt::AlignLeft}, {"right", Qt::AlignRight}, {"top", Qt::AlignTop}, {"bottom", Qt::AlignBottom}};
}

Text_Item::Text_Item(QQuickItem* parent) : Drawn_Item(parent) {}

QString Text_Item::GetAlign() const
{
	QStringList all;
	for (const Side& side : sides)
		if (words.alignment & side.flag)
			all.append(side.word);
	return all.isEmpty() ? "center" : all.join(' ');
}

void Text_Item::SetAlign(const QString& align)
{
	Qt::Alignment alignment;
	for (const QString& word : align.split(' ', Qt::SkipEmptyParts))
	{
		const auto side = std::ranges::find_if(sides, [&](const Side& known) { return word == known.word; });
		if (side != std::end(sides))
			alignment |= side->flag;
		else if (word != "center")
			qmlWarning(this) << "align knows no \"" << word << "\"";
	}
	// A direction that no word names is centred, so "left" means left and vertically centred, and
	// "center" needs no flag of its own.
	if (!(alignment & Qt::AlignHorizontal_Mask))
		alignment |= Qt::AlignHCenter;
	if (!(alignment & Qt::AlignVertical_Mask))
		alignment |= Qt::AlignVCenter;
	SetAlignment(alignment);
}

const Text_Layout& Text_Item::Layout()
{
	layout.Lay(text, words, size());
	return layout;
}

bool Text_Item::Reveal(int characters)
{
	const int length = Layout().Length();
	// With 10 characters, Reveal(12) shows everything and returns true, Reveal(4) shows four, and
	// Reveal(-3) none.
	const int now = characters >= length ? everything : std::max(0, characters);
	if (now != shown)
	{
		// Letters can't be taken off the kept image, so going back drops it. Going forward calls
		// the base method, which leaves it for Paint() to continue.
		now < shown ? Repaint() : Drawn_Item::Repaint();
		shown = now;
	}
	return now == everything;
}

void Text_Item::componentComplete()
{
	Drawn_Item::componentComplete();
	// Without stretching anchors or a given size, the words decide the width; the next line does
	// the same for the height.
	fitsWidth |= AnchorMin().x() == AnchorMax().x() && SizeDelta().width() == 0;
	fitsHeight |= AnchorMin().y() == AnchorMax().y() && SizeDelta().height() == 0;
	connect(this, &Item::placed, this, &Text_Item::FitWords);
	FitWords();
}

void Text_Item::FitWords()
{
	if (!isComponentComplete())
		return;
	// The width comes first, because the height is then measured in a layout of the new width.
	// Only the difference is added: a delta of -20 at width 80, for words 140 wide, becomes 40.
	if (fitsWidth && width() != Layout().Preferred().width())
		SetSizeDelta({SizeDelta().width() + Layout().Preferred().width() - width(), SizeDelta().height()});
	if (fitsHeight && height() != Layout().Preferred().height())
		SetSizeDelta({SizeDelta().width(), SizeDelta().height() + Layout().Preferred().height() - height()});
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

QImage Text_Item::Paint(qreal pixelsPerUnit)
{
	const Paint_Style& style = Style();
	// A gradient, outline or shadow covers the whole text and would be applied twice on a kept
	// image, so such a text is drawn afresh.
	const bool isPlain = style.outlineWidth <= 0 && !style.HasShadow() && !style.gradient;
	const int from = isPlain && !painted.isNull() ? paintedLength : 0;
	const int to = Layout().ShownLength(shown);
	Canvas_Image canvas(std::exchange(painted, {}), PaintedArea(), pixelsPerUnit);
	QColor color = style.gradient ? Qt::white : style.color;
	color.setAlpha(255);
	layout.Draw(canvas.Painter(), color, from, to);

	if (style.gradient)
		canvas.Tint(style.gradient, 0, height());
	if (style.outlineWidth > 0)
	{
		// The outline goes behind the letters, which hide the inner half of the stroke. Hence the
		// doubled pen: a width of 2 takes a pen of 4. It follows the tint, which would colour it
		// too.
		canvas.Painter().setCompositionMode(QPainter::CompositionMode_DestinationOver);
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
