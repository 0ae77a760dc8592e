#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// What a story has written since its last line, with ink's rules for line breaks, glue and blanks.
namespace ink
{
class Output
{
public:
	enum class Mark : std::uint8_t
	{
		Text,
		Line_Break,
		Glue,
		Whole_Tag,
		Begin_Tag,
		End_Tag,
		// What follows becomes a value of the story.
		Begin_Text,
	};

	void Clear() { Shorten(0); }
	// Adds a piece just as it is.
	void Add(Mark mark, std::string_view added = {});

	// Line breaks that a function writes before anything else don't count, nor those that follow glue or another
	// break. `functionStart` is the size of the output when the present function was called, or none.
	void Write(std::string_view written, int functionStart);
	void BreakLine(int functionStart);
	// Glue takes back the last line break as well.
	void Glue();
	// Removes the breaks and blanks at the end of what a function wrote.
	void EndFunction(int functionStart);
	// Takes out what follows the last such mark, and the mark itself.
	std::string TakeFrom(Mark mark);

	int Size() const { return int(pieces.size()); }
	bool IsInText() const { return openTexts > 0; }
	bool EndsInBreak() const;
	bool HasBreakAt(int piece) const { return piece < Size() && pieces[piece].mark == Mark::Line_Break; }
	// Whether text or a tag stands behind the first pieces.
	bool GoesOnAfter(int size) const;

	std::string Line() const;
	std::vector<std::string> Tags() const;

	Mark MarkAt(int piece) const { return pieces[piece].mark; }
	std::string_view TextAt(int piece) const;

private:
	struct Piece
	{
		Mark mark;
		int begin;
	};

	bool IsBlank(int piece) const;
	void Shorten(int size);

	// A piece's text reaches to that of the next one.
	std::string text;
	std::vector<Piece> pieces;
	int openTexts = 0;
};

// One blank for each run of them, and none at the ends of a line.
std::string WithoutExtraBlanks(std::string_view text);
}
