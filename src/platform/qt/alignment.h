#pragma once

#include <QObject>
#include <QString>

// The words with which views name a side or corner: "left", "top right", "center". A direction that is not named is
// centred.
QString AlignmentWords(Qt::Alignment alignment);
Qt::Alignment ReadAlignment(const QString& words, const QObject& asking);
