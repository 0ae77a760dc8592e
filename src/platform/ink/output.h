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
		// The text that follows becomes a value on the stack.
		Begin_Text,
	};

	void Clear() { Shorten(0); }
	// Adds a piece without applying the rules below.
	void Add(Mark mark, std::string_view added = {});

	// Line breaks that a function writes before anything else don't count, nor those that follow glue or another
	// break. `functionStart` is the size of the output when the current function was called, or none.
	void Write(std::string_view written, int functionStart);
	void BreakLine(int functionStart);
	// Glue takes back the last line break as well.
	void Glue();
	// Removes the breaks and blanks at the end of what a function wrote.
	void EndFunction(int functionStart);
	// Removes the last such mark and everything after it, and returns the text that followed it.
	std::string TakeFrom(Mark mark);

	int Size() const { return int(pieces.size()); }
	bool IsInText() const { return openTexts > 0; }
	bool EndsInBreak() const;
	bool HasBreakAt(int piece) const { return piece < Size() && pieces[piece].mark == Mark::Line_Break; }
	// Whether text or a tag follows after this many pieces.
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

	// The text of all pieces. A piece's part reaches from its `begin` to that of the next one.
	std::string text;
	std::vector<Piece> pieces;
	int openTexts = 0;
};

// Turns each run of blanks into one, and removes those at the ends of a line.
std::string WithoutExtraBlanks(std::string_view text);
}
