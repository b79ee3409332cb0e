#include "Original.h"

#include "lumo_theme/text/ChosenFont.h"
#include "lumo_theme/text/FontAnswers.h"

#include <utility>

// Qt asks fontconfig for each size and weight how to draw a font whose file it has chosen before. Fontconfig applies all its
// rules to the question, and goes through all fonts of the computer again, which are thousands on some. Qt finds these
// functions first.

namespace {

// Qt has the rules applied to a question before it asks. One whose answer is known needs none.
thread_local const FcPattern *answered = nullptr;
thread_local FontSet answer;

FontSet takeAnswer(const FcPattern *question)
{
    return std::exchange(answered, nullptr) == question ? std::move(answer) : nullptr;
}

} // namespace

extern "C" FcBool FcConfigSubstitute(FcConfig *config, FcPattern *question, FcMatchKind kind)
{
    answer = config || kind != FcMatchPattern ? nullptr : takeFontAnswer(question);
    answered = answer ? question : nullptr;
    static auto *const substitute = original<decltype(FcConfigSubstitute)>("FcConfigSubstitute");
    return answered ? FcTrue : substitute(config, question, kind);
}

extern "C" FcPattern *FcFontMatch(FcConfig *config, FcPattern *question, FcResult *result)
{
    const FontSet known = takeAnswer(question);
    if (known)
        FcPatternReference(known->fonts[0]);
    if (FcPattern *font = known ? known->fonts[0] : chosenFont(config, question)) {
        *result = FcResultMatch;
        return font;
    }
    static auto *const match = original<decltype(FcFontMatch)>("FcFontMatch");
    return match(config, question, result);
}

extern "C" FcFontSet *FcFontSort(FcConfig *config, FcPattern *question, FcBool trim, FcCharSet **letters,
                                 FcResult *result)
{
    if (FontSet known = takeAnswer(question)) {
        *result = FcResultMatch;
        return known.release();
    }
    static auto *const sort = original<decltype(FcFontSort)>("FcFontSort");
    return sort(config, question, trim, letters, result);
}
