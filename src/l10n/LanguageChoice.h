#pragma once

#include <QStringList>

#include <functional>

// The languages of the interface. The first is for everybody who asks for none of them.
const QStringList &supportedLanguages();

// The language for a user's locales ("de-AT", "zh_Hant_TW", "fr"), the preferred one first.
QString resolveLanguage(const QStringList &preferredLocales);

// A locale setting by its POSIX name ("LANG"), empty when it isn't set.
using LocaleSetting = std::function<QString(const char *name)>;
QString environmentSetting(const char *name);

// The user's locales as the system lists them, the preferred one first.
QStringList systemLocales(const LocaleSetting &setting = environmentSetting);
