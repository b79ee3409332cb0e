#pragma once

#include <fontconfig/fontconfig.h>

#include <memory>

struct DestroyFonts
{
    void operator()(FcPattern *pattern) const { FcPatternDestroy(pattern); }
    void operator()(FcFontSet *fonts) const { FcFontSetDestroy(fonts); }
    void operator()(FcConfig *rules) const { FcConfigDestroy(rules); }
};
using FontPattern = std::unique_ptr<FcPattern, DestroyFonts>;
using FontSet = std::unique_ptr<FcFontSet, DestroyFonts>;

// Finds out ahead what fontconfig answers to Qt's questions about the fonts of the main window's first pages. Its rules may
// tell sizes apart, so Qt asks for each, and they take half a million instructions every time. Any thread may do it.
void findFontAnswers();

// The fonts that answer a question as Qt puts it, before fontconfig's rules are applied to it. Only once: Qt keeps them.
// Nothing if the answer isn't known, or if the rules have changed since.
FontSet takeFontAnswer(const FcPattern *question);
