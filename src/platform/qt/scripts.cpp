#include "platform/qt/scripts.h"

#include <QTextBoundaryFinder>

#include <unicode/ubrk.h>

#include <algorithm>
#include <limits>
#include <memory>

namespace
{
const QString opening = "“‘（《";
const QString closing = "。，、；：？！”’）》";
// A line shouldn't end between a number and the word after it, nor between a particle and the word before it.
const QString numbers = "一二两三四五六七八九十百千万几半";
const QString particles = "的地得了着过吗呢吧啊呀里上下";

struct Line_End
{
	int position = 0;
	qreal x = 0;
	// How much a line end at this position disturbs the reader.
	double strain = 0;
	// The best way to break the text up to here: its number of lines, its cost, and the line end before this one.
	int lines = std::numeric_limits<int>::max();
	double cost = 0;
	std::size_t before = 0;
};

Line_End EndAt(int position, const QTextLine& paragraph, double strain)
{
	return {.position = position, .x = paragraph.cursorToX(paragraph.textStart() + position), .strain = strain};
}

// Each place where a line may end.
std::vector<Line_End> ChineseEnds(const QTextLine& paragraph, const QString& text)
{
	UErrorCode error = U_ZERO_ERROR;
	const auto* letters = reinterpret_cast<const UChar*>(text.utf16());
	const std::unique_ptr<UBreakIterator, decltype(&ubrk_close)> words(
		ubrk_open(UBRK_WORD, "zh", letters, int(text.size()), &error), &ubrk_close);
	const auto isBetweenWords = [&](int i) { return U_FAILURE(error) || ubrk_isBoundary(words.get(), i); };
	const auto strainAt = [&](int i) {
		const QChar last = text[i - 1];
		if (i == text.size() || closing.contains(last) || last == u'…')
			return 0.;
		const bool beginsWithParticle = particles.contains(text[i]) && isBetweenWords(i + 1);
		return isBetweenWords(i) && !numbers.contains(last) && !beginsWithParticle ? 0.15 : 0.6;
	};

	QTextBoundaryFinder finder(QTextBoundaryFinder::Line, text);
	const auto isPossible = [&](int i) {
		finder.setPosition(i);
		if (i == text.size() || finder.isAtBoundary())
			return true;
		// The general rules can't tell whether a quotation begins or ends.
		const bool beginsQuotation = opening.contains(text[i]) && !opening.contains(text[i - 1]);
		const bool endsQuotation = closing.contains(text[i - 1]) && text[i].isLetterOrNumber();
		return beginsQuotation || endsQuotation;
	};

	std::vector<Line_End> ends;
	for (int i = 1; i <= text.size(); ++i)
		if (isPossible(i))
			ends.push_back(EndAt(i, paragraph, strainAt(i)));
	return ends;
}

// The places where a line may end in Thai, and in other scripts beside it. A space ends a phrase, unless it stands
// beside a number or the sign that repeats a word. Other places are worse, because they may break a name that the
// dictionary doesn't know.
std::vector<Line_End> PhraseEnds(const QTextLine& paragraph, const QString& text)
{
	const auto isWithinPhrase = [](QChar letter) { return letter.isDigit() || letter == u'ๆ'; };
	const auto endsPhrase = [&](int i) {
		return i == text.size() ||
			   (i > 1 && text[i - 1] == ' ' && !isWithinPhrase(text[i - 2]) && !isWithinPhrase(text[i]));
	};
	std::vector<Line_End> ends;
	QTextBoundaryFinder finder(QTextBoundaryFinder::Line, text);
	for (int i = int(finder.toNextBoundary()); i > 0; i = int(finder.toNextBoundary()))
		ends.push_back(EndAt(i, paragraph, endsPhrase(i) ? 0 : 0.6));
	return ends;
}

// Chooses line ends for as few lines as possible. Up to three lines get about the same length. More lines form a block:
// they are filled to the edge, and the last one isn't a single word.
std::vector<int> BestEnds(const QTextLine& paragraph, std::vector<Line_End> ends, qreal width)
{
	Line_End beginning = EndAt(0, paragraph, 0);
	beginning.lines = 0;
	ends.insert(ends.begin(), beginning);
	const bool isBlock = ends.back().x - ends.front().x > 3 * width;
	const auto costOf = [&](double filled, const Line_End& end) {
		if (!isBlock)
			return filled * filled + end.strain;
		if (&end == &ends.back())
			return filled < 0.15 ? 1. : 0.;
		return (1 - filled) * (1 - filled) + end.strain / 20;
	};
	for (std::size_t to = 1; to < ends.size(); ++to)
		for (std::size_t from = to; from-- > 0;)
		{
			const double filled = (ends[to].x - ends[from].x) / width;
			if (filled > 1)
				break;
			// This place may be out of reach, because a word can be longer than a line.
			if (ends[from].lines == std::numeric_limits<int>::max())
				continue;
			const int lines = ends[from].lines + 1;
			const double cost = ends[from].cost + costOf(filled, ends[to]);
			if (std::pair(lines, cost) < std::pair(ends[to].lines, ends[to].cost))
			{
				ends[to].lines = lines;
				ends[to].cost = cost;
				ends[to].before = from;
			}
		}

	std::vector<int> best;
	for (std::size_t i = ends.back().before; i > 0; i = ends[i].before)
		best.insert(best.begin(), paragraph.textStart() + ends[i].position);
	return best;
}
}

bool Has(QChar::Script script, const QString& text)
{
	return std::ranges::any_of(text, [script](QChar sign) { return sign.script() == script; });
}

QList<QTextLayout::FormatRange> CloseMarks(const QString& text, int size)
{
	QTextCharFormat close;
	close.setFontLetterSpacingType(QFont::AbsoluteSpacing);
	close.setFontLetterSpacing(-size / 2.);
	QList<QTextLayout::FormatRange> ranges;
	for (int i = 0; i + 1 < text.size(); ++i)
		if (closing.contains(text[i]) && (closing.contains(text[i + 1]) || opening.contains(text[i + 1])))
			ranges.append({i, 1, close});
	return ranges;
}

std::vector<int> LineEnds(const QTextLayout& layout, qreal width)
{
	if (!Has(QChar::Script_Han, layout.text()) && !Has(QChar::Script_Thai, layout.text()))
		return {};
	std::vector<int> ends;
	for (int i = 0; i < layout.lineCount(); ++i)
	{
		const QTextLine paragraph = layout.lineAt(i);
		const QString text = layout.text().mid(paragraph.textStart(), paragraph.textLength());
		const bool isChinese = Has(QChar::Script_Han, text);
		std::ranges::copy(
			BestEnds(paragraph, isChinese ? ChineseEnds(paragraph, text) : PhraseEnds(paragraph, text), width),
			std::back_inserter(ends));
	}
	return ends;
}
