/*
 * Lays out one text in a box with QTextLayout and answers where its letters stand. Lay comes
 * first: it stores text, style and box and breaks the lines at full size. Then it shrinks,
 * shortens and balances as the style asks, each step laying out the same shared layout again, so
 * the last pass counts. Measuring and drawing read that layout together with the markup pieces,
 * whose positions must match its text.
 */
#include "platform/qt/text_layout.h"

#include "platform/qt/fonts.h"
#include "platform/qt/scripts.h"

#include <QGlyphRun>
#include <QGuiApplication>
#include <QPainter>
#include <QRawFont>
#include <QTextBoundaryFinder>

#include <algorithm>
#include <cmath>

// In a language that is read from right to left, a text with any letters of such a script runs from right to left, even
// when it begins with Latin ones.
static Qt::LayoutDirection Direction(const QString& text)
{
	const auto isFromRight = [](QChar letter) {
		return letter.direction() == QChar::DirR || letter.direction() == QChar::DirAL;
	};
	return QGuiApplication::isRightToLeft() && std::ranges::any_of(text, isFromRight) ? Qt::RightToLeft
																					  : Qt::LayoutDirectionAuto;
}

Text_Layout::Text_Layout()
{
	layout.setCacheEnabled(true);
}

void Text_Layout::Lay(const QString& newSource, const Text_Style& newStyle, QSizeF newBox)
{
	const bool sameText = newSource == source && newStyle == style;
	if (sameText && newBox == box && layout.lineCount() > 0)
		return;
	source = newSource;
	style = newStyle;
	box = newBox;
	// A shortened layout no longer holds the whole text, so a new box needs it set again even when
	// text and style are the same.
	if (!sameText || isShortened || layout.lineCount() == 0)
		SetText(source);

	// Taken before shrinking, because each later Break overwrites unwrappedWidth.
	preferred.setHeight(Break(style.size));
	preferred.setWidth(std::ceil(unwrappedWidth));
	const int size = style.smallestSize > 0 ? ShrinkToFit() : style.size;
	// A text that takes its size from its words has no box yet.
	if (style.shortens && !box.isEmpty() && !Fits())
		Shorten(size);
	if (style.alignment & Qt::AlignHCenter || style.font == "title")
		BalanceLines();
}

void Text_Layout::SetText(const QString& text)
{
	// Without markup, one piece covers the whole text, since ForEachRun passes on only what a
	// piece covers.
	Marked_Text marked = style.markup ? ReadMarkup(text) : Marked_Text{text, {{0, int(text.size()), {}}}};
	// QTextLayout breaks at the line separator, not at '\n'. One character replaces one, so the
	// positions of the pieces stay right.
	marked.text.replace('\n', QChar::LineSeparator);
	layout.setText(marked.text);
	pieces = std::move(marked.pieces);
	isShortened = false;
}

qreal Text_Layout::Break(int size)
{
	QList<QTextLayout::FormatRange> formats;
	for (const Markup_Piece& piece : pieces)
	{
		QTextCharFormat format;
		if (piece.style.bold)
			format.setFontWeight(QFont::Bold);
		if (piece.style.italic)
			format.setFontItalic(true);
		// Sizes in the markup shrink with the text: 48 in a style of 36 becomes 24 when 18 is
		// tried.
		if (piece.style.size)
			format.setProperty(QTextFormat::FontPixelSize, std::max(1, qRound(*piece.style.size * size / style.size)));
		if (!format.isEmpty())
			formats.append({piece.from, piece.to - piece.from, format});
	}
	const bool isChinese = Has(QChar::Script_Han, layout.text());
	if (isChinese)
		formats += CloseMarks(layout.text(), size);
	QTextOption option;
	option.setAlignment((style.alignment & Qt::AlignHorizontal_Mask) | Qt::AlignAbsolute);
	option.setTextDirection(Direction(layout.text()));
	option.setWrapMode(QTextOption::NoWrap);
	layout.setFont(GameFont(style.font, size, style.bold, style.italic && !isChinese, isChinese));
	layout.setFormats(formats);
	layout.setTextOption(option);
	// BreakLines reads the chosen ends, and those of an earlier pass must not cut this one, which
	// measures the unwrapped width.
	chosenEnds.clear();
	const qreal height = BreakLines(box.width());
	unwrappedWidth = layout.maximumWidth();
	if (!style.wraps || unwrappedWidth <= box.width())
		return height;

	chosenEnds = LineEnds(layout, box.width());
	option.setWrapMode(chosenEnds.empty() ? WrapMode(size) : QTextOption::WrapAnywhere);
	layout.setTextOption(option);
	return BreakLines(box.width());
}

qreal Text_Layout::BreakLines(qreal width)
{
	// BalanceLines passes a width below that of the box. With a box of 600 and a width of 400,
	// centred lines start at 100 and right-aligned ones at 200.
	const qreal free = box.width() - width;
	const qreal left = style.alignment & Qt::AlignHCenter ? free / 2 : style.alignment & Qt::AlignRight ? free : 0;
	qreal top = 0;
	qreal bottom = 0;
	layout.beginLayout();
	for (QTextLine line = layout.createLine(); line.isValid(); line = layout.createLine())
	{
		line.setLineWidth(width);
		// The first chosen end after the start of the line; the ends must ascend. A line from 10
		// with an end at 18 is given 8 columns, then one fewer each time it still reaches past 18.
		const auto end = std::ranges::upper_bound(chosenEnds, line.textStart());
		// Qt counts glyphs, and Thai has fewer of them than letters.
		if (end != chosenEnds.end())
			for (int glyphs = *end - line.textStart(); glyphs > 0 && *end < line.textStart() + line.textLength();
				--glyphs)
				line.setNumColumns(glyphs, width);
		line.setPosition({left, top - Trim(line)});
		bottom = Bottom(line);
		top += line.height() * Spacing(line);
	}
	layout.endLayout();

	const qreal below = box.height() - bottom;
	const bool atTop = style.alignment & Qt::AlignTop;
	// With neither flag the text is centred. If it is taller than the box, below is negative and
	// bottom-aligned text sticks out at the top.
	layout.setPosition({0, atTop ? 0 : style.alignment & Qt::AlignBottom ? below : below / 2});
	return bottom;
}

// Arabic and Thai fonts leave a lot of room for marks above and below the letters.
qreal Text_Layout::Spacing(const QTextLine& line) const
{
	const QString text = layout.text().mid(line.textStart(), line.textLength());
	const qreal ofScript = Has(QChar::Script_Arabic, text) ? 0.7 : Has(QChar::Script_Thai, text) ? 0.9 : 1;
	return style.lineSpacing * ofScript;
}

// A line spacing below 1 takes room away above and below each line, so even a single line needs less height.
qreal Text_Layout::Trim(const QTextLine& line) const
{
	// With a height of 50 and a spacing of 0.7, 7.5 goes above and below: the first line stands at
	// -7.5, its bottom counts as 35 and the next line follows 35 lower.
	return line.height() * std::max(0., 1 - Spacing(line)) / 2;
}

qreal Text_Layout::Bottom(const QTextLine& line) const
{
	return line.y() + line.height() - Trim(line);
}

QTextOption::WrapMode Text_Layout::WrapMode(int size) const
{
	// A text that may still shrink does so before a word is broken.
	const bool mayShrink = style.smallestSize > 0 && size > style.smallestSize;
	// WordWrap lets a word that is too long stick out, which Fits notices through LongestLine, so
	// ShrinkToFit goes on to a smaller size. At the smallest size the word may break.
	return mayShrink ? QTextOption::WordWrap : QTextOption::WrapAtWordBoundaryOrAnywhere;
}

bool Text_Layout::Fits() const
{
	const int lines = layout.lineCount();
	return lines == 0 || (Bottom(layout.lineAt(lines - 1)) <= box.height() && LongestLine() <= box.width());
}

int Text_Layout::ShrinkToFit()
{
	if (Fits())
		return style.size;
	int low = std::min(style.smallestSize, style.size);
	int high = style.size;
	// high is known not to fit, while low is taken as the result even if it does not fit either.
	// Between 20 and 36, the first try is 28.
	while (low + 1 < high)
	{
		const int middle = (low + high) / 2;
		Break(middle);
		(Fits() ? low : high) = middle;
	}
	Break(low);
	return low;
}

void Text_Layout::Shorten(int size)
{
	const QString whole = layout.text();
	const std::vector<Markup_Piece> wholePieces = pieces;
	QTextBoundaryFinder letters(QTextBoundaryFinder::Grapheme, whole);
	const auto show = [&](int length) {
		// A letter keeps its marks.
		letters.setPosition(length);
		if (!letters.isAtBoundary())
			letters.toPreviousBoundary();
		QString start = whole.left(letters.position());
		// "Hello, world" cut after 7 characters becomes "Hello...", not "Hello, ...".
		while (!start.isEmpty() && (start.back().isSpace() || start.back().isPunct()))
			start.chop(1);
		const int end = int(start.size());
		pieces = wholePieces;
		std::erase_if(pieces, [end](const Markup_Piece& piece) { return piece.from > end; });
		for (Markup_Piece& piece : pieces)
			piece.to = std::min(piece.to, end);
		// The last piece also covers the three dots, or they would not be drawn.
		if (!pieces.empty())
			pieces.back().to = end + 3;
		layout.setText(start + "...");
		Break(size);
	};
	int low = 0;
	int high = int(whole.size());
	while (low + 1 < high)
	{
		const int middle = (low + high) / 2;
		show(middle);
		(Fits() ? low : high) = middle;
	}
	// A paragraph ends with a whole word; a single line says as much as it can.
	constexpr int longest_word = 16;
	// With low at 40, a space at 34 moves the cut there. One at 20 is too far back, so the cut
	// stays at 40, as it does in a text without spaces.
	const int wordEnd = int(whole.lastIndexOf(' ', low));
	show(style.wraps && wordEnd > 0 && low - wordEnd < longest_word ? wordEnd : low);
	isShortened = true;
}

// Centred lines and titles look better with lines of about the same length than with a last one of one word.
void Text_Layout::BalanceLines()
{
	const int count = layout.lineCount();
	if (count < 2 || !chosenEnds.empty())
		return;
	const QTextOption option = layout.textOption();
	QTextOption wholeWords = option;
	wholeWords.setWrapMode(QTextOption::WordWrap);
	layout.setTextOption(wholeWords);
	// minimumWidth describes the latest pass, so this one makes it the width that whole words
	// need.
	BreakLines(box.width());

	qreal narrow = std::max(box.width() / 2, layout.minimumWidth());
	qreal wide = box.width();
	// Seeks the narrowest width that needs no more lines than before, to within 2 units. Words of
	// 900 units in a box of 600 become two lines of about 450 instead of 600 and 300.
	while (wide - narrow > 2)
	{
		const qreal middle = (narrow + wide) / 2;
		BreakLines(middle);
		(layout.lineCount() > count ? narrow : wide) = middle;
	}
	layout.setTextOption(option);
	BreakLines(wide);
}

qreal Text_Layout::LongestLine() const
{
	qreal longest = 0;
	for (int i = 0; i < layout.lineCount(); ++i)
		longest = std::max(longest, layout.lineAt(i).naturalTextWidth());
	return longest;
}

int Text_Layout::ShownLength(int asked) const
{
	int length = std::clamp(asked, 0, Length());
	if (!layout.isValidCursorPosition(length))
		length = layout.previousCursorPosition(length);
	while (length > 0 && IsInsideGlyph(length))
		--length;
	return length;
}

// Some letters merge into one glyph, such as the Arabic lam and alef.
bool Text_Layout::IsInsideGlyph(int position) const
{
	const QTextLine line = layout.lineForTextPosition(position);
	if (!line.isValid() || position <= line.textStart() || position >= Length())
		return false;
	const auto before = line.glyphRuns(position - 1, 1);
	const auto after = line.glyphRuns(position, 1);
	// glyphRuns returns whole glyphs, so two letters that share one both yield it at the same
	// place.
	return !before.isEmpty() && !after.isEmpty() && before.last().positions() == after.first().positions();
}

QRectF Text_Layout::CharacterRect(int position) const
{
	const QTextLine line = layout.lineForTextPosition(position);
	if (!line.isValid() || position >= Length())
		return {};
	const qreal from = line.cursorToX(position);
	const qreal to = line.cursorToX(layout.nextCursorPosition(position));
	return QRectF(std::min(from, to), line.y(), std::abs(to - from), line.height()).translated(layout.position());
}

QRectF Text_Layout::Bounds() const
{
	QRectF bounds;
	for (int i = 0; i < layout.lineCount(); ++i)
	{
		const QTextLine line = layout.lineAt(i);
		const qreal overhang = line.height() / 3;
		bounds |= line.naturalTextRect().adjusted(-overhang, -overhang, overhang, overhang);
	}
	return bounds.translated(layout.position());
}

template <typename Use>
void Text_Layout::ForEachRun(int from, int to, const Use& use) const
{
	for (int i = 0; i < layout.lineCount(); ++i)
	{
		const QTextLine line = layout.lineAt(i);
		for (const Markup_Piece& piece : pieces)
		{
			// The part common to the range, the piece and the line, with the end excluded: 0 to
			// 10, a piece from 4 to 20 and a line from 0 to 8 give 4 to 8.
			const int first = std::max({from, piece.from, line.textStart()});
			const int end = std::min({to, piece.to, line.textStart() + line.textLength()});
			// Whole glyphs, shaped together with the rest of their word.
			if (first < end)
				for (const QGlyphRun& run : line.glyphRuns(first, end - first))
					use(run, piece);
		}
	}
}

void Text_Layout::Draw(QPainter& painter, const QColor& color, int from, int to) const
{
	ForEachRun(from, to, [&](const QGlyphRun& run, const Markup_Piece& piece) {
		painter.setPen(piece.style.color.value_or(color));
		painter.drawGlyphRun(layout.position(), run);
	});
}

QPainterPath Text_Layout::Outline(int to) const
{
	QPainterPath outline;
	// With the odd-even rule, overlapping letters would cut holes into each other.
	outline.setFillRule(Qt::WindingFill);
	ForEachRun(0, to, [&](const QGlyphRun& run, const Markup_Piece&) {
		const QRawFont font = run.rawFont();
		const auto glyphs = run.glyphIndexes();
		const auto places = run.positions();
		for (qsizetype i = 0; i < glyphs.size(); ++i)
			outline.addPath(font.pathForGlyph(glyphs[i]).translated(places[i] + layout.position()));
	});
	return outline;
}
