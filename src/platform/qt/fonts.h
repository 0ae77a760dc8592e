#pragma once

#include <QFont>

// The fonts of the game's look, all of the Noto family. A text names "title" (an elegant serif), "story" (a plainer
// serif) or "text" (a clean sans); any other name is taken as a font family. Other scripts fall back on their own Noto
// fonts. A Chinese text takes all of its letters and marks from the Chinese font, whose strokes and widths are made for
// it.
QFont GameFont(const QString& name, qreal size, bool bold, bool italic, bool isChinese = false);
