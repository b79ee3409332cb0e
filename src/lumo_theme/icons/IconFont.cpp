#include "IconFont.h"

#include <QResource>
#include <QTransform>

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H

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

// Qt's own way to a font's shapes would read how the system wants its texts drawn, which takes longer than all icons.
FT_Face openFont()
{
    static const QByteArray file = resource(":/lumo_theme/icons.ttf");
    // To the end of the program, as any thread that draws may need it.
    FT_Library library = nullptr;
    FT_Face face = nullptr;
    if (FT_Init_FreeType(&library) == 0)
        FT_New_Memory_Face(library, reinterpret_cast<const FT_Byte *>(file.data()), FT_Long(file.size()), 0, &face);
    return face;
}

// In the font's own units, which grow upwards.
QPainterPath shape(FT_Outline &outline)
{
    static constexpr auto point = [](const FT_Vector *at) { return QPointF(qreal(at->x), qreal(at->y)); };
    FT_Outline_Funcs steps = {};
    steps.move_to = [](const FT_Vector *to, void *path) {
        static_cast<QPainterPath *>(path)->moveTo(point(to));
        return 0;
    };
    steps.line_to = [](const FT_Vector *to, void *path) {
        static_cast<QPainterPath *>(path)->lineTo(point(to));
        return 0;
    };
    steps.conic_to = [](const FT_Vector *control, const FT_Vector *to, void *path) {
        static_cast<QPainterPath *>(path)->quadTo(point(control), point(to));
        return 0;
    };
    steps.cubic_to = [](const FT_Vector *first, const FT_Vector *second, const FT_Vector *to, void *path) {
        static_cast<QPainterPath *>(path)->cubicTo(point(first), point(second), point(to));
        return 0;
    };
    QPainterPath path;
    path.setFillRule(Qt::WindingFill);
    FT_Outline_Decompose(&outline, &steps, &path);
    return path;
}

} // namespace

QPainterPath IconFont::path(const QString &name)
{
    static const FT_Face font = openFont();
    const char32_t code = codePoint(fontName(name));
    if (code == 0) {
        qWarning("There is no icon called %s", qPrintable(name));
        return {};
    }
    if (!font || FT_Load_Char(font, code, FT_LOAD_NO_SCALE) != 0)
        return {};
    const qreal scale = side / font->units_per_EM;
    return QTransform(scale, 0, 0, -scale, 0, font->ascender * scale).map(shape(font->glyph->outline));
}
