#pragma once

#include <QList>
#include <QTextLayout>

#include <vector>

// Typesetting rules for the scripts of the game's languages.

bool Has(QChar::Script script, const QString& text);

// Chinese punctuation marks are as wide as the characters. These formats halve the first of two marks in a row.
QList<QTextLayout::FormatRange> CloseMarks(const QString& text, int size);

// Chinese and Thai have no spaces between words. Returns the positions where lines end best when such a text has to be
// wrapped: at a pause in the sentence, or else after a whole word. Empty for other texts. The layout must not be
// wrapped yet.
std::vector<int> LineEnds(const QTextLayout& layout, qreal width);
