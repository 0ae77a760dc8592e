#include "platform/qt/chinese.h"

#include <QTextBoundaryFinder>

#include <unicode/ubrk.h>

#include <algorithm>
#include <limits>
#include <memory>

namespace
{
const QString opening = "“‘（《";
const QString closing = "。，、；：？！”’）》";
// A number belongs to the word after it, and these words to the one before.
const QString numbers = "一二两三四五六七八九十百千万几半";
const QString particles = "的地得了着过吗呢吧啊呀里上下";

// A longer text is a block, which is filled to its edge.
constexpr int mostLines = 3;

struct Line_End
{
	int position = 0;
	// How much it disturbs the reader.
	double strain = 0;
	// The best way that leads here: its lines, what is to be said against it, and the end before this one.
	int lines = std::numeric_limits<int>::max();
	double cost = 0;
	std::size_t before = 0;
};

// The beginning, and each place where a line may end.
std::vector<Line_End> PossibleEnds(const QString& text)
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

	std::vector<Line_End> ends{{.lines = 0}};
	QTextBoundaryFinder finder(QTextBoundaryFinder::Line, text);
	for (int i = int(finder.toNextBoundary()); i > 0; i = int(finder.toNextBoundary()))
		ends.push_back({.position = i, .strain = strainAt(i)});
	return ends;
}

// As few lines as possible, of about the same length.
std::vector<int> BestEnds(const QTextLine& paragraph, const QString& text, qreal width)
{
	std::vector<Line_End> ends = PossibleEnds(text);
	const auto x = [&](const Line_End& end) { return paragraph.cursorToX(paragraph.textStart() + end.position); };
	for (std::size_t to = 1; to < ends.size(); ++to)
		for (std::size_t from = to; from-- > 0;)
		{
			const double filled = (x(ends[to]) - x(ends[from])) / width;
			if (filled > 1)
				break;
			if (ends[from].lines >= mostLines)
				continue;
			const int lines = ends[from].lines + 1;
			const double cost = ends[from].cost + filled * filled + ends[to].strain;
			if (std::pair(lines, cost) < std::pair(ends[to].lines, ends[to].cost))
				ends[to] = {ends[to].position, ends[to].strain, lines, cost, from};
		}

	std::vector<int> best;
	if (ends.back().lines <= mostLines)
		for (std::size_t i = ends.back().before; i > 0; i = ends[i].before)
			best.insert(best.begin(), paragraph.textStart() + ends[i].position);
	return best;
}
}

bool IsChinese(const QString& text)
{
	return std::ranges::any_of(text, [](QChar sign) { return sign.script() == QChar::Script_Han; });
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

std::vector<int> ChineseLineEnds(const QTextLayout& layout, qreal width)
{
	std::vector<int> ends;
	for (int i = 0; i < layout.lineCount(); ++i)
	{
		const QTextLine paragraph = layout.lineAt(i);
		const QString text = layout.text().mid(paragraph.textStart(), paragraph.textLength());
		std::ranges::copy(BestEnds(paragraph, text, width), std::back_inserter(ends));
	}
	return ends;
}
