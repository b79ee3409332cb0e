#pragma once

#include "Formats.h"
#include "Texts.h"

#include "l10n/QmlCatalogue.h"

#include <QQmlEngine>

// Sizes and times for views, in the language of the window and following it.
class QmlFormats : public QmlCatalogue
{
    Q_OBJECT
    QML_NAMED_ELEMENT(Formats)
    QML_SINGLETON
public:
    Q_INVOKABLE QString formatBytesToString(qint64 bytes) const { return ::formatBytesToString(observed(), bytes); }
    // Nothing for a time that was never set.
    Q_INVOKABLE QString toElapsedText(const QDateTime &date) const
    {
        return date.isValid() ? ::toElapsedText(date, observed()) : QString();
    }
    Q_INVOKABLE static QString fileNameFromPath(const QString &path) { return ::fileNameFromPath(path); }
    Q_INVOKABLE QString toTitleCase(const QString &text) const { return ::toTitleCase(text); }
};
