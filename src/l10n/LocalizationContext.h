#pragma once

#include <QObject>

class AppLocalizations;

// The language of this window.
class LocalizationContext : public QObject
{
    Q_OBJECT
public:
    static LocalizationContext &instance();

    const AppLocalizations &locale() const { return *m_locale; }

    // At the start the system's own; again whenever the user's choice changes while the window is open.
    void setPreferredLocales(const QStringList &locales);

signals:
    void localeChanged();

private:
    LocalizationContext();

    const AppLocalizations *m_locale;
};

// The texts of a language, given with or without a script and a region. They live as long as the program.
// Throws std::invalid_argument for a language that the interface doesn't speak.
const AppLocalizations &lookupAppLocalizations(const QString &locale);
