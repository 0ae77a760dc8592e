#pragma once

#include <QList>
#include <QTextLayout>

#include <vector>

// What the scripts of the game's languages need to be set well.

bool Has(QChar::Script script, const QString& text);

// Chinese marks are as wide as its signs; two in a row stand as close as one and a sign.
QList<QTextLayout::FormatRange> CloseMarks(const QString& text, int size);

// Chinese and Thai have no blanks between their words. Where their lines end best when a text has to be broken: where
// the sentence pauses, or else with a word. The layout is not broken yet.
std::vector<int> LineEnds(const QTextLayout& layout, qreal width);
