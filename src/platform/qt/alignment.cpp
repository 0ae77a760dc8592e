/*
 * Translates between Qt's alignment flags and the words used in views, through one table for both
 * directions. Centring has no entry there: it is what remains when a direction has no flag.
 */
#include "platform/qt/alignment.h"

#include <QQmlInfo>
#include <algorithm>

namespace
{
struct Side
{
	const char* word;
	Qt::Alignment flag;
};
constexpr Side sides[] = {
	{"left", Qt::AlignLeft}, {"right", Qt::AlignRight}, {"top", Qt::AlignTop}, {"bottom", Qt::AlignBottom}};
}

QString AlignmentWords(Qt::Alignment alignment)
{
	QStringList all;
	for (const Side& side : sides)
		if (alignment & side.flag)
			all.append(side.word);
	// The order is that of the table: top and right give "right top", which ReadAlignment takes in
	// either order.
	return all.isEmpty() ? "center" : all.join(' ');
}

Qt::Alignment ReadAlignment(const QString& words, const QObject& asking)
{
	Qt::Alignment alignment;
	for (const QString& word : words.split(' ', Qt::SkipEmptyParts))
	{
		const auto side = std::ranges::find_if(sides, [&](const Side& known) { return word == known.word; });
		if (side != std::end(sides))
			alignment |= side->flag;
		else if (word != "center")
			qmlWarning(&asking) << "align knows no \"" << word << "\"";
	}
	// "top" alone becomes top and horizontally centred; "center" sets no flag, so both directions
	// are filled in here.
	if (!(alignment & Qt::AlignHorizontal_Mask))
		alignment |= Qt::AlignHCenter;
	if (!(alignment & Qt::AlignVertical_Mask))
		alignment |= Qt::AlignVCenter;
	return alignment;
}
