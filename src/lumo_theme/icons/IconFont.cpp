#include "IconFont.h"

#include <QRawFont>
#include <QResource>
#include <QTransform>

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

// The list has a line for each glyph, "name code point".
char32_t codePoint(const QByteArray &name)
{
    static const QByteArray list = resource(":/lumo_theme/icons.txt");
    const QByteArray start = '\n' + name + ' ';
    const qsizetype line = list.indexOf(start);
    if (line < 0)
        return 0;
    const qsizetype code = line + start.size();
    return list.sliced(code, list.indexOf('\n', code) - code).toUInt(nullptr, 16);
}

} // namespace

QPainterPath IconFont::path(const QString &name)
{
    // As large as its own units, in which its shapes aren't rounded.
    static const QRawFont font = [] {
        QRawFont font(resource(":/lumo_theme/icons.ttf"), side, QFont::PreferNoHinting);
        font.setPixelSize(font.unitsPerEm());
        return font;
    }();
    const char32_t code = codePoint(fontName(name));
    if (code == 0) {
        qWarning("There is no icon called %s", qPrintable(name));
        return {};
    }
    const quint32 glyph = font.glyphIndexesForString(QString::fromUcs4(&code, 1)).value(0);
    const qreal scale = side / font.pixelSize();
    // Every glyph's square reaches an eighth of its height below the line.
    return QTransform::fromScale(scale, scale).translate(0, font.pixelSize() * 7 / 8).map(font.pathForGlyph(glyph));
}
