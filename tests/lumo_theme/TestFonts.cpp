#include "lumo_theme/text/ChosenFont.h"
#include "support/TestCase.h"

#include <memory>

namespace {

struct Destroy
{
    void operator()(FcPattern *pattern) const { FcPatternDestroy(pattern); }
};
using Pattern = std::unique_ptr<FcPattern, Destroy>;

// As Qt asks.
Pattern wanted(const FcPattern &font, double pixelSize)
{
    Pattern pattern(FcPatternCreate());
    FcValue value;
    for (const char *name : {FC_FAMILY, FC_FILE, FC_INDEX}) {
        if (FcPatternGet(&font, name, 0, &value) == FcResultMatch)
            FcPatternAdd(pattern.get(), name, value, FcTrue);
    }
    FcPatternAddDouble(pattern.get(), FC_PIXEL_SIZE, pixelSize);
    FcConfigSubstitute(nullptr, pattern.get(), FcMatchPattern);
    FcDefaultSubstitute(pattern.get());
    return pattern;
}

} // namespace

class TestFonts : public QObject
{
    Q_OBJECT
private slots:
    void aChosenFontIsDrawnAsFontconfigSays()
    {
        const FcFontSet &fonts = *FcConfigGetFonts(nullptr, FcSetSystem);
        QVERIFY(fonts.nfont > 0);
        for (int i = 0; i < fonts.nfont; ++i) {
            const Pattern pattern = wanted(*fonts.fonts[i], i % 2 ? 12 : 22);
            FcResult result = FcResultNoMatch;
            const Pattern expected(FcFontMatch(nullptr, pattern.get(), &result));
            const Pattern font(chosenFont(nullptr, pattern.get()));
            QVERIFY(font);
            for (const char *name : {FC_HINTING, FC_HINT_STYLE, FC_AUTOHINT, FC_ANTIALIAS, FC_RGBA, FC_LCD_FILTER}) {
                FcValue ours = {FcTypeVoid, {}};
                FcValue theirs = ours;
                QCOMPARE(FcPatternGet(font.get(), name, 0, &ours), FcPatternGet(expected.get(), name, 0, &theirs));
                QVERIFY2(FcValueEqual(ours, theirs), name);
            }
        }
    }

    void anyOtherIsLeftToFontconfig()
    {
        const Pattern family(FcPatternBuild(nullptr, FC_FAMILY, FcTypeString, "Open Sans", nullptr));
        QVERIFY(!chosenFont(nullptr, family.get()));
        const Pattern unknown(
            FcPatternBuild(nullptr, FC_FILE, FcTypeString, "/nowhere.ttf", FC_INDEX, FcTypeInteger, 0, nullptr));
        QVERIFY(!chosenFont(nullptr, unknown.get()));
    }
};

TEST_CASE(TestFonts)
#include "TestFonts.moc"
