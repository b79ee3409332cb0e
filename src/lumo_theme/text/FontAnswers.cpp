/*
 * Puts questions to fontconfig ahead of time and keeps the results until they are collected.
 * findFontAnswers() builds one question for the fallback fonts and one for each style whose font
 * is installed. find() applies the rules to a copy and stores the untouched question with the
 * fonts found. takeFontAnswer() looks for an equal question and hands its fonts over. A mutex
 * guards the list that both sides share.
 */
#include "FontAnswers.h"

#include "ChosenFont.h"

#include <algorithm>
#include <mutex>
#include <string_view>
#include <vector>

namespace {

constexpr auto family = "Open Sans";

struct Style
{
    double pixelSize;
    int weight;
};
// Of the first pages, in the order in which they are needed. For any other, Qt asks when its first text comes.
constexpr Style styles[] = {{14, FC_WEIGHT_DEMIBOLD}, {14, FC_WEIGHT_REGULAR},  {22, FC_WEIGHT_BOLD},
                            {16, FC_WEIGHT_BOLD},     {11, FC_WEIGHT_BOLD},     {12, FC_WEIGHT_DEMIBOLD},
                            {10, FC_WEIGHT_REGULAR},  {11, FC_WEIGHT_DEMIBOLD}, {16, FC_WEIGHT_REGULAR},
                            {12, FC_WEIGHT_BOLD}};

struct Answer
{
    // Kept, so that no later ones have their address.
    std::unique_ptr<FcConfig, DestroyFonts> rules;
    FontPattern question;
    FontSet fonts;
};
std::mutex answersMutex;
std::vector<Answer> answers;

int number(const FcPattern *font, const char *name)
{
    // Stays -1 where the property is missing or isn't a number, which equals none of the values
    // looked for.
    int value = -1;
    FcPatternGetInteger(font, name, 0, &value);
    return value;
}

const char *text(const FcPattern *font, const char *name)
{
    FcChar8 *value = nullptr;
    FcPatternGetString(font, name, 0, &value);
    return value ? reinterpret_cast<const char *>(value) : "";
}

const FcPattern *fontFor(const FcFontSet &fonts, int weight)
{
    const auto end = fonts.fonts + fonts.nfont;
    const auto font = std::find_if(fonts.fonts, end, [weight](const FcPattern *font) {
        // Only the first family name of a font is compared.
        return number(font, FC_WEIGHT) == weight && number(font, FC_SLANT) == FC_SLANT_ROMAN
            && number(font, FC_WIDTH) == FC_WIDTH_NORMAL && text(font, FC_FAMILY) == std::string_view(family);
    });
    return font == end ? nullptr : *font;
}

template <typename Answerer> void find(FcConfig *rules, FontPattern question, const Answerer &answerer)
{
    // Substitution writes into the pattern it gets. Without the copy, the stored question would no
    // longer equal the one asked later.
    const FontPattern wanted(FcPatternDuplicate(question.get()));
    FcConfigSubstitute(rules, wanted.get(), FcMatchPattern);
    FcDefaultSubstitute(wanted.get());
    FontSet fonts(answerer(wanted.get()));
    // Locked only now, so that takeFontAnswer() needn't wait for a slow search on another thread.
    const std::lock_guard lock(answersMutex);
    // The added reference is given back by DestroyFonts when the entry goes.
    answers.push_back({decltype(Answer::rules)(FcConfigReference(rules)), std::move(question), std::move(fonts)});
}

} // namespace

void findFontAnswers()
{
    FcConfig *const rules = FcConfigGetCurrent();
    const FcFontSet *const installed = FcConfigGetFonts(rules, FcSetSystem);
    if (!installed)
        return;

    // Which others have the letters that the family lacks.
    find(rules,
         FontPattern(FcPatternBuild(nullptr, FC_FAMILY, FcTypeString, family, FC_SLANT, FcTypeInteger, FC_SLANT_ROMAN,
                                    nullptr)),
         [rules](FcPattern *wanted) {
             FcResult result = FcResultMatch;
             // FcFalse leaves in the list even those fonts that add no letters to the ones before
             // them.
             return FcFontSort(rules, wanted, FcFalse, nullptr, &result);
         });

    // How each style is drawn.
    for (const Style &style : styles) {
        const FcPattern *const font = fontFor(*installed, style.weight);
        // Without an installed font of that weight there is no file to ask about, and the style is
        // left out.
        if (!font)
            continue;
        // FcPatternEqual looks at all properties. One more or one less here than in the question
        // asked later, or a size of another value, and the answer isn't found.
        find(rules,
             FontPattern(FcPatternBuild(nullptr, FC_FAMILY, FcTypeString, family, FC_FILE, FcTypeString,
                                        text(font, FC_FILE), FC_INDEX, FcTypeInteger, number(font, FC_INDEX),
                                        FC_PIXEL_SIZE, FcTypeDouble, style.pixelSize, nullptr)),
             [rules](FcPattern *wanted) {
                 FcFontSet *fonts = FcFontSetCreate();
                 FcFontSetAdd(fonts, chosenFont(rules, wanted));
                 return fonts;
             });
    }
}

FontSet takeFontAnswer(const FcPattern *question)
{
    const std::lock_guard lock(answersMutex);
    const auto answer = std::ranges::find_if(
        answers, [question](const Answer &known) { return FcPatternEqual(known.question.get(), question); });
    // Answers found under other rules are not handed out, but stay in the list.
    if (answer == answers.end() || answer->rules.get() != FcConfigGetCurrent())
        return nullptr;
    // Moved out first, because erasing the entry destroys what it still owns.
    FontSet fonts = std::move(answer->fonts);
    answers.erase(answer);
    return fonts;
}
