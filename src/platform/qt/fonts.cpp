/*
 * Builds a font from a style name or a family name, by giving Qt a list of families to try in
 * order.
 */
#include "platform/qt/fonts.h"

#include <QStringList>

namespace
{
QStringList Families(const QString& name)
{
	static const QStringList serifs{"Noto Serif Display", "Noto Serif", "Noto Naskh Arabic", "Noto Serif Hebrew",
		"Noto Serif Thai", "Noto Serif CJK SC"};
	static const QStringList sans{
		"Noto Sans", "Noto Sans Arabic", "Noto Sans Hebrew", "Noto Sans Thai", "Noto Sans CJK SC"};
	if (name == "title")
		return serifs;
	if (name == "story")
		return serifs.mid(1);
	return name == "text" ? sans : QStringList{name} + sans;
}
}

QFont GameFont(const QString& name, qreal size, bool bold, bool italic, bool isChinese)
{
	QFont font;
	QStringList families = Families(name);
	// Each list ends with its CJK family, so moving the last entry to the front makes Chinese text
	// try that one first.
	if (isChinese)
		families.move(families.size() - 1, 0);
	font.setFamilies(families);
	// A size of 0.4 rounds to 0 and is raised to 1.
	font.setPixelSize(std::max(1, qRound(size)));
	font.setBold(bold);
	font.setItalic(italic);
	// Lines break at the same place at any scale of the screen.
	font.setHintingPreference(QFont::PreferNoHinting);
	return font;
}
