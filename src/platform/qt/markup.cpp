/*
 * Turns text with tags into plain text and a list of pieces that each have one style. The reader
 * walks through the source once: a known tag changes the current style and stores the previous one
 * on a stack, and its closing tag brings that back. Anything that isn't a valid tag stays in the
 * text as written.
 */
#include "platform/qt/markup.h"

#include "platform/qt/qt_values.h"

namespace
{
struct Open_Tag
{
	QString name;
	Markup_Style styleBefore;
};

std::optional<QColor> ReadColor(const QString& value)
{
	if (const auto color = ParseColor(value.toStdString()))
		return ToQt(*color);
	// Values with # are left to ParseColor alone, so Qt's other # notations don't count.
	const bool isName = !value.startsWith('#') && QColor::isValidColorName(value);
	return isName ? std::optional(QColor(value)) : std::nullopt;
}

// Applies the tag to the style; false when it is not one of ours.
bool Apply(const QString& name, QString value, Markup_Style& style)
{
	// A null value means that the tag had no equals sign; "b=1" is refused.
	if (name == "b" && value.isNull())
		return style.bold = true;
	if (name == "i" && value.isNull())
		return style.italic = true;
	if (name == "color")
		return (style.color = ReadColor(value)).has_value();
	if (name != "size")
		return false;
	if (value.endsWith("px"))
		value.chop(2);
	const double size = value.toDouble();
	// Written this way round, the test also refuses NaN. Text that isn't a number gives 0 and
	// fails too.
	if (!(size >= 1 && size <= 1000))
		return false;
	style.size = size;
	return true;
}

// The longest name of a colour, with its tag, is a little shorter.
constexpr qsizetype longest_tag = 40;

class Markup_Reader
{
public:
	Marked_Text Read(const QString& source)
	{
		for (qsizetype i = 0; i < source.size();)
		{
			const QString tag = source[i] == '<' ? source.mid(i + 1, longest_tag) : QString();
			const qsizetype length = tag.indexOf('>');
			// The 2 stands for the angle brackets: "<b>" has length 1 and takes 3 letters.
			if (length >= 0 && ReadTag(tag.left(length)))
				i += length + 2;
			else
				Add(source[i++]);
		}
		return std::move(result);
	}

private:
	bool ReadTag(const QString& tag)
	{
		if (tag.startsWith('/'))
			return Close(tag.mid(1));
		const qsizetype equals = tag.indexOf('=');
		const QString name = tag.left(equals);
		const Markup_Style before = style;
		if (!Apply(name, equals < 0 ? QString() : tag.mid(equals + 1), style))
		{
			// A refused colour has already emptied the colour of the style.
			style = before;
			return false;
		}
		open.push_back({name, before});
		return true;
	}

	// Ends the last tag of this name and whatever was left open inside it.
	bool Close(const QString& name)
	{
		for (auto tag = open.rbegin(); tag != open.rend(); ++tag)
			if (tag->name == name)
			{
				style = tag->styleBefore;
				// The base of a reverse iterator lies one past its element, hence the step back.
				open.erase(std::prev(tag.base()), open.end());
				return true;
			}
		return false;
	}

	void Add(QChar letter)
	{
		const int at = int(result.text.size());
		// Neighbouring letters of equal style share a piece, and a tag around nothing makes none.
		// The end is exclusive and counts in the text without tags.
		if (result.pieces.empty() || !(result.pieces.back().style == style))
			result.pieces.push_back({at, at, style});
		result.text += letter;
		result.pieces.back().to = at + 1;
	}

	Marked_Text result;
	Markup_Style style;
	std::vector<Open_Tag> open;
};
}

Marked_Text ReadMarkup(const QString& source)
{
	return Markup_Reader().Read(source);
}
