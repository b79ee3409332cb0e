#include "IconFont.h"

#include <QFile>
#include <QRawFont>
#include <QResource>

namespace {

constexpr qreal side = 24;

// The resources are stored as they are, so this copies nothing: only the pages that are read are loaded.
QByteArray resource(const char *name)
{
    const QResource file(QLatin1String(name), QLocale::c());
    return QByteArray::fromRawData(reinterpret_cast<const char *>(file.data()), file.size());
}

// `homeVariantOutline` is `home-variant-outline` in the font's own list, `numeric1Box` is `numeric-1-box`.
QByteArray fontName(const QString &name)
{
    QByteArray result;
    QChar previous;
    for (const QChar c : name) {
        const bool startsWord = c.isUpper() || (c.isDigit() && !previous.isDigit());
        if (startsWord && !result.isEmpty())
            result += '-';
        result += c.toLower().toLatin1();
        previous = c;
    }
    return result;
}

// The list has a line for each glyph, "name code point", sorted by name.
char32_t codePoint(const QByteArray &name)
{
    static const QByteArray list = resource(":/lumo_theme/icons.txt");
    const QByteArrayView lines(list);
    qsizetype low = 0;
    qsizetype high = lines.size();
    while (low < high) {
        const qsizetype middle = (low + high) / 2;
        const qsizetype start = middle == 0 ? 0 : lines.lastIndexOf('\n', middle - 1) + 1;
        const qsizetype end = lines.indexOf('\n', start);
        const QByteArrayView line = lines.sliced(start, end - start);
        const qsizetype space = line.indexOf(' ');
        const int order = QByteArrayView(name).compare(line.first(space));
        if (order == 0)
            return line.sliced(space + 1).toByteArray().toUInt(nullptr, 16);
        if (order < 0)
            high = start;
        else
            low = end + 1;
    }
    return 0;
}

} // namespace

QPainterPath IconFont::path(const QString &name)
{
    static const QRawFont font(resource(":/lumo_theme/icons.ttf"), side, QFont::PreferNoHinting);
    char32_t code = codePoint(fontName(name));
    if (code == 0) {
        qWarning("There is no icon called %s", qPrintable(name));
        return {};
    }
    const QList<quint32> glyphs = font.glyphIndexesForString(QString::fromUcs4(&code, 1));
    return glyphs.isEmpty() ? QPainterPath() : font.pathForGlyph(glyphs.first()).translated(0, font.ascent());
}
