/*
 * Collects what the story writes as one string cut into marked pieces, and applies the rules for
 * breaks, glue and blanks as the pieces arrive. Write hands its line breaks to BreakLine, which
 * looks back over the last pieces to see whether a break counts, while Glue, EndFunction and
 * TakeFrom cut pieces off the end through Shorten. Line and Tags read the finished pieces without
 * changing them.
 */
#include "platform/ink/output.h"

#include <algorithm>

namespace ink
{
void Output::Add(Mark mark, std::string_view added)
{
	pieces.push_back({mark, int(text.size())});
	text += added;
	openTexts += mark == Mark::Begin_Text;
}

void Output::Write(std::string_view written, int functionStart)
{
	// For "a\n\nb" this adds the text a and a break, leaves the second break to BreakLine, which
	// drops it, and adds b.
	auto lineBreak = written.find('\n');
	while (lineBreak != written.npos)
	{
		if (lineBreak > 0)
			Add(Mark::Text, written.substr(0, lineBreak));
		BreakLine(functionStart);
		written.remove_prefix(lineBreak + 1);
		if (written.empty())
			return;
		lineBreak = written.find('\n');
	}
	Add(Mark::Text, written);
}

void Output::BreakLine(int functionStart)
{
	bool hasBlanks = false;
	bool hasTag = false;
	// Looks back for the piece that decides. Text that isn't blank lets the break in, while an
	// output that is empty or holds only whole tags gets none.
	for (int piece = Size() - 1; piece >= functionStart && piece >= 0; --piece)
	{
		const Mark mark = pieces[piece].mark;
		if (mark == Mark::Glue || mark == Mark::Line_Break)
			return;
		if (mark == Mark::Whole_Tag)
			continue;
		if (mark == Mark::End_Tag)
		{
			// A tag between glue and the break is skipped.
			while (piece > 0 && pieces[piece].mark != Mark::Begin_Tag)
				--piece;
			hasTag = true;
		}
		else if (mark == Mark::Text && IsBlank(piece))
			hasBlanks = true;
		else
			return Add(Mark::Line_Break, "\n");
	}
	if (hasTag || (hasBlanks && functionStart < 0))
		Add(Mark::Line_Break, "\n");
}

void Output::Glue()
{
	// Cuts from the earliest break in the blank run at the end, so blanks before it stay: "a", "
	// ", "\n", " " becomes "a", " " and the glue.
	int size = Size();
	for (int piece = Size() - 1; piece >= 0 && pieces[piece].mark < Mark::Begin_Tag && IsBlank(piece); --piece)
		if (pieces[piece].mark == Mark::Line_Break)
			size = piece;
	Shorten(size);
	Add(Mark::Glue);
}

void Output::EndFunction(int functionStart)
{
	int size = Size();
	while (size > std::max(functionStart, 0) && pieces[size - 1].mark <= Mark::Line_Break && IsBlank(size - 1))
		--size;
	Shorten(size);
}

std::string Output::TakeFrom(Mark mark)
{
	int start = Size() - 1;
	while (start >= 0 && pieces[start].mark != mark)
		--start;
	if (start < 0)
		return {};
	// The copy has to come first, as Shorten cuts the same string.
	std::string taken = text.substr(pieces[start].begin);
	Shorten(start);
	return taken;
}

bool Output::EndsInBreak() const
{
	int piece = Size() - 1;
	while (piece >= 0 && pieces[piece].mark == Mark::Text && IsBlank(piece))
		--piece;
	return piece >= 0 && pieces[piece].mark == Mark::Line_Break;
}

bool Output::GoesOnAfter(int size) const
{
	for (int piece = size; piece < Size(); ++piece)
		if (pieces[piece].mark >= Mark::Whole_Tag || !IsBlank(piece))
			return true;
	return false;
}

std::string Output::Line() const
{
	std::string line;
	bool isInTag = false;
	for (int piece = 0; piece < Size(); ++piece)
	{
		const Mark mark = pieces[piece].mark;
		if (mark == Mark::Begin_Tag || mark == Mark::End_Tag)
			isInTag = mark == Mark::Begin_Tag;
		else if (!isInTag && mark != Mark::Whole_Tag)
			line += TextAt(piece);
	}
	return WithoutExtraBlanks(line);
}

std::vector<std::string> Output::Tags() const
{
	std::vector<std::string> tags;
	for (int piece = 0; piece < Size(); ++piece)
	{
		std::string tag(TextAt(piece));
		if (pieces[piece].mark == Mark::Begin_Tag)
			while (piece + 1 < Size() && pieces[piece + 1].mark < Mark::Begin_Tag)
				tag += TextAt(++piece);
		else if (pieces[piece].mark != Mark::Whole_Tag)
			continue;
		tags.push_back(WithoutExtraBlanks(tag));
	}
	return tags;
}

std::string_view Output::TextAt(int piece) const
{
	const auto begin = std::size_t(pieces[piece].begin);
	const auto end = piece + 1 < Size() ? std::size_t(pieces[piece + 1].begin) : text.size();
	return std::string_view(text).substr(begin, end - begin);
}

bool Output::IsBlank(int piece) const
{
	return TextAt(piece).find_first_not_of(" \t\n") == std::string_view::npos;
}

void Output::Shorten(int size)
{
	if (size >= Size())
		return;
	// Must run before the pieces go, or IsInText would still count a text that was cut off.
	for (int piece = size; piece < Size(); ++piece)
		openTexts -= pieces[piece].mark == Mark::Begin_Text;
	text.resize(std::size_t(pieces[size].begin));
	pieces.resize(std::size_t(size));
}

std::string WithoutExtraBlanks(std::string_view text)
{
	std::string clean;
	clean.reserve(text.size());
	bool hasBlank = false;
	for (const char letter : text)
	{
		if (letter == ' ' || letter == '\t')
		{
			hasBlank = true;
			continue;
		}
		// A blank is written only when something else follows it on the same line, so " a \t b \n
		// c " becomes "a b\nc".
		if (hasBlank && letter != '\n' && !clean.empty() && clean.back() != '\n')
			clean += ' ';
		hasBlank = false;
		clean += letter;
	}
	return clean;
}
}
