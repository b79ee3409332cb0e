/*
 * Compares the project's font shortcuts with what fontconfig and FreeType give when asked
 * directly: settings for a chosen font, answers found ahead, and glyphs loaded again. An
 * FcConfigSubstitute defined here stands before the library's, keeps a copy of each question, and
 * passes the call on. The list of questions is shared, and the tests' own substitutions land in it
 * too, so tests that read it clear it first. The last two tests change fontconfig's current
 * configuration for the whole process, which is why they come after those that compare with the
 * system's settings.
 */
#include "lumo_theme/text/ChosenFont.h"
#include "lumo_theme/text/FontAnswers.h"
#include "lumo_theme/text/LoadedGlyphs.h"
#include "lumo_theme/text/TextTheme.h"
#include "support/TestCase.h"

#include <QFontMetricsF>

#include <vector>

#include <dlfcn.h>
#include FT_OUTLINE_H

namespace {

// What Qt has asked, before any rules were applied.
std::vector<FontPattern> questions;

// As Qt asks.
FontPattern wanted(const FcPattern &font, double pixelSize)
{
    // Takes over only what names the font, so that everything about drawing has to come from the
    // rules.
    FontPattern pattern(FcPatternCreate());
    FcValue value;
    for (const char *name : {FC_FAMILY, FC_FILE, FC_INDEX}) {
        if (FcPatternGet(&font, name, 0, &value) == FcResultMatch)
            FcPatternAdd(pattern.get(), name, value, FcTrue);
    }
    // The size goes in before the substitution, because rules may depend on it. The defaults come
    // last and fill in what neither the question nor a rule has set.
    FcPatternAddDouble(pattern.get(), FC_PIXEL_SIZE, pixelSize);
    FcConfigSubstitute(nullptr, pattern.get(), FcMatchPattern);
    FcDefaultSubstitute(pattern.get());
    return pattern;
}

void compareDrawing(const FcPattern &font, const FcPattern &expected)
{
    for (const char *name : {FC_HINTING, FC_HINT_STYLE, FC_AUTOHINT, FC_ANTIALIAS, FC_RGBA, FC_LCD_FILTER}) {
        // Both start as void, which counts as equal. A property that neither font has therefore
        // passes, while one that only one of them has fails on the results.
        FcValue ours = {FcTypeVoid, {}};
        FcValue theirs = ours;
        QCOMPARE(FcPatternGet(&font, name, 0, &ours), FcPatternGet(&expected, name, 0, &theirs));
        QVERIFY2(FcValueEqual(ours, theirs), name);
    }
}

// A glyph's picture at a place between two pixels, with all that lays it out.
QByteArray drawn(FT_Face face, FT_UInt glyph, FT_Pos x, bool isBold, decltype(FT_Load_Glyph) *load)
{
    // The place is in 64ths of a pixel, so an x of 32 is half a pixel. FreeType applies the
    // transform while it loads, so it has to be set before that.
    FT_Vector place{x, 0};
    FT_Set_Transform(face, nullptr, &place);
    if (load(face, glyph, FT_LOAD_NO_BITMAP | FT_LOAD_TARGET_LIGHT) != FT_Err_Ok)
        return "can't be loaded";
    const FT_GlyphSlot slot = face->glyph;
    if (isBold)
        FT_Outline_Embolden(&slot->outline, 64);
    if (FT_Render_Glyph(slot, FT_RENDER_MODE_LIGHT) != FT_Err_Ok)
        return "can't be drawn";
    const FT_Bitmap &bitmap = slot->bitmap;
    // The bytes of the numbers and of the bitmap become one array, so a single comparison covers
    // both. It is a copy, since the next load overwrites the slot. A space has no bitmap rows, and
    // only its layout counts.
    const QList<FT_Pos> layout{slot->advance.x,     slot->linearHoriAdvance, slot->metrics.horiBearingX,
                               slot->metrics.width, slot->bitmap_left,       slot->bitmap_top};
    return QByteArray(reinterpret_cast<const char *>(layout.data()), layout.size() * qsizetype(sizeof(FT_Pos)))
        + QByteArray(reinterpret_cast<const char *>(bitmap.buffer), qsizetype(bitmap.rows) * bitmap.pitch);
}

int hintStyle(const FcPattern &font)
{
    // Stays -1 when the font has no hint style.
    int style = -1;
    FcPatternGetInteger(&font, FC_HINT_STYLE, 0, &style);
    return style;
}

} // namespace

// Qt finds this one first.
extern "C" FcBool FcConfigSubstitute(FcConfig *config, FcPattern *question, FcMatchKind kind)
{
    // Copied before the call, because the substitution changes the pattern in place.
    questions.emplace_back(FcPatternDuplicate(question));
    // RTLD_NEXT skips this definition and finds the library's. The lookup is done once.
    static const auto original =
        reinterpret_cast<decltype(&FcConfigSubstitute)>(dlsym(RTLD_NEXT, "FcConfigSubstitute"));
    return original(config, question, kind);
}

class TestFonts : public QObject
{
    Q_OBJECT
private slots:
    void aChosenFontIsDrawnAsFontconfigSays()
    {
        const FcFontSet &fonts = *FcConfigGetFonts(nullptr, FcSetSystem);
        QVERIFY(fonts.nfont > 0);
        for (int i = 0; i < fonts.nfont; ++i) {
            // Sizes alternate, 22 for even places and 12 for odd ones, so rules that depend on the
            // size are met as well.
            const FontPattern pattern = wanted(*fonts.fonts[i], i % 2 ? 12 : 22);
            FcResult result = FcResultNoMatch;
            const FontPattern expected(FcFontMatch(nullptr, pattern.get(), &result));
            const FontPattern font(chosenFont(nullptr, pattern.get()));
            QVERIFY(font);
            compareDrawing(*font, *expected);
        }
    }

    void anyOtherIsLeftToFontconfig()
    {
        const FontPattern family(FcPatternBuild(nullptr, FC_FAMILY, FcTypeString, "Open Sans", nullptr));
        // A family alone doesn't say which file is meant, so no font is returned. The same goes
        // for a file that fontconfig doesn't know.
        QVERIFY(!chosenFont(nullptr, family.get()));
        const FontPattern unknown(
            FcPatternBuild(nullptr, FC_FILE, FcTypeString, "/nowhere.ttf", FC_INDEX, FcTypeInteger, 0, nullptr));
        QVERIFY(!chosenFont(nullptr, unknown.get()));
    }

    void aLetterThatIsLoadedAgainLooksAsAtFirst()
    {
        const FontPattern font = wanted(*FcConfigGetFonts(nullptr, FcSetSystem)->fonts[0], 14);
        FcChar8 *file = nullptr;
        // The name belongs to the pattern, so it is valid only while font exists.
        FcPatternGetString(font.get(), FC_FILE, 0, &file);
        FT_Library library = nullptr;
        FT_Face face = nullptr;
        FT_Face plain = nullptr;
        QCOMPARE(FT_Init_FreeType(&library), FT_Err_Ok);
        QCOMPARE(FT_New_Face(library, reinterpret_cast<const char *>(file), 0, &face), FT_Err_Ok);
        // A second face of the same file, so that nothing kept for the first can influence what it
        // is compared with.
        QCOMPARE(FT_New_Face(library, reinterpret_cast<const char *>(file), 0, &plain), FT_Err_Ok);
        // Static, because the lambdas must capture nothing to be passed as plain function
        // pointers.
        static int loads;
        loads = 0;
        const auto ours = [](FT_Face face, FT_UInt glyph, FT_Int32 flags) {
            return loadGlyph(face, glyph, flags, [](FT_Face face, FT_UInt glyph, FT_Int32 flags) {
                ++loads;
                return FT_Load_Glyph(face, glyph, flags);
            });
        };
        for (const int size : {14, 22}) {
            FT_Set_Pixel_Sizes(face, 0, size);
            FT_Set_Pixel_Sizes(plain, 0, size);
            for (const FT_Pos x : {32, 0, 16}) {
                for (const char letter : {'g', 'W', ' ', 'g'}) {
                    const FT_UInt glyph = FT_Get_Char_Index(plain, letter);
                    // Bold comes first, so the regular glyph after it would show any thickening
                    // left behind.
                    for (const bool isBold : {true, false})
                        QCOMPARE(drawn(face, glyph, x, isBold, ours), drawn(plain, glyph, x, isBold, FT_Load_Glyph));
                }
            }
        }
        // Two sizes with three different letters each, 'g', 'W' and the space, make 6 real loads
        // for 2 * 3 * 4 * 2 = 48 requests. The second 'g', the other places and the bold ones must
        // all do without.
        QCOMPARE(loads, 2 * 3);
        FT_Done_Face(face);
        // Closes the second face along with the library.
        FT_Done_FreeType(library);
    }

    void whatQtAsksFirstIsAnsweredAheadByTheSystemsOwnRules()
    {
        // Somebody wants large text drawn in another way.
        const auto rules = R"(<fontconfig><match target="pattern">
            <test name="pixelsize" compare="more"><double>15</double></test>
            <edit name="hintstyle" mode="assign" binding="strong"><const>hintnone</const></edit>
        </match></fontconfig>)";
        QVERIFY(FcConfigParseAndLoadFromMemory(FcConfigGetCurrent(), reinterpret_cast<const FcChar8 *>(rules), FcTrue));

        const TextTheme regular(TextTheme::Regular);
        const TextTheme emphasized(TextTheme::Emphasized);
        questions.clear();
        // Measuring makes Qt look for the font, and that puts its questions on the list.
        for (const LumoTextStyle &style : {regular.labelLarge, regular.bodyMedium, emphasized.titleMedium})
            QFontMetricsF(style.font()).height();
        // Moved out of the shared list, because the substitutions below add to it, and that could
        // move its elements during the loop.
        const std::vector<FontPattern> asked = std::exchange(questions, {});

        findFontAnswers();
        std::vector<int> hintStyles;
        for (const FontPattern &question : asked) {
            const FontSet answer = takeFontAnswer(question.get());
            QVERIFY(answer);
            // An answer is given away only once, so the same question finds nothing the second
            // time.
            QVERIFY(!takeFontAnswer(question.get()));

            const FontPattern wanted(FcPatternDuplicate(question.get()));
            FcConfigSubstitute(nullptr, wanted.get(), FcMatchPattern);
            FcDefaultSubstitute(wanted.get());
            FcResult result = FcResultNoMatch;
            FcValue file;
            // A question that names a file wants one font, so the first of the answer is compared.
            // Any other wants the whole sorted list, equal in length, order and content.
            if (FcPatternGet(question.get(), FC_FILE, 0, &file) == FcResultMatch) {
                const FontPattern expected(FcFontMatch(nullptr, wanted.get(), &result));
                compareDrawing(*answer->fonts[0], *expected);
                hintStyles.push_back(hintStyle(*answer->fonts[0]));
            } else {
                const FontSet expected(FcFontSort(nullptr, wanted.get(), FcFalse, nullptr, &result));
                QCOMPARE(answer->nfont, expected->nfont);
                for (int i = 0; i < expected->nfont; ++i)
                    QVERIFY(FcPatternEqual(answer->fonts[i], expected->fonts[i]));
            }
        }
        QCOMPARE(hintStyles.size(), size_t(3));
        // The rule applies above 15 pixels. The first two styles are not touched by it, and the
        // third, titleMedium, is.
        QVERIFY(hintStyles[0] != FC_HINT_NONE);
        QCOMPARE(hintStyles[1], hintStyles[0]);
        QCOMPARE(hintStyles[2], FC_HINT_NONE);
    }

    void answersEndWithTheRulesTheyCameFrom()
    {
        questions.clear();
        // Here the search for answers itself asks the questions, so there should be an answer to
        // each until the rules change.
        findFontAnswers();
        QVERIFY(!questions.empty());
        const std::unique_ptr<FcConfig, DestroyFonts> newRules(FcInitLoadConfigAndFonts());
        // With another configuration as the current one, answers found under the old one may no
        // longer be given.
        QVERIFY(FcConfigSetCurrent(newRules.get()));
        for (const FontPattern &question : questions)
            QVERIFY(!takeFontAnswer(question.get()));
    }
};

TEST_CASE(TestFonts)
#include "TestFonts.moc"
