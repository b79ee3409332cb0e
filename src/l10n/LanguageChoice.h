#pragma once

#include <QStringList>

// The languages of the interface. The first is for everybody who asks for none of them.
const QStringList &supportedLanguages();

// The language for a user's locales ("de-AT", "zh_Hant_TW", "fr"), the preferred one first.
QString resolveLanguage(const QStringList &preferredLocales);

// The user's locales as the system's environment lists them.
QStringList systemLocales();
