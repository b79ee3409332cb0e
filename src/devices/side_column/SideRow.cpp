/*
 * Takes a row's letter by whole grapheme, so that combined characters are not split.
 */
#include "SideRow.h"

#include <QTextBoundaryFinder>

QString SideRow::letter() const
{
    if (name.isEmpty())
        return QStringLiteral("T");
    QTextBoundaryFinder letters(QTextBoundaryFinder::Grapheme, name);
    return name.first(letters.toNextBoundary()).toUpper();
}
