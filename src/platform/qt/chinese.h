#pragma once

#include <QList>
#include <QTextLayout>

#include <vector>

// How Chinese is set. It has no blanks between its words, no italics, and marks that are as wide as its signs.

bool IsChinese(const QString& text);

// Two marks in a row stand as close as one and a sign.
QList<QTextLayout::FormatRange> CloseMarks(const QString& text, int size);

// Where the lines of a text end best when it has to be broken: where the sentence pauses, or else with a word. The
// layout is not broken yet.
std::vector<int> ChineseLineEnds(const QTextLayout& layout, qreal width);
