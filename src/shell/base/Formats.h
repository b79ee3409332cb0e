#pragma once

#include <QDateTime>
#include <QString>

class AppLocalizations;

// "1.5 KB": in the largest unit that leaves at least one.
QString formatBytesToString(const AppLocalizations &locale, qint64 bytes);

// "3 hours ago". A date in the future was 0 minutes ago.
QString toElapsedText(const QDateTime &date, const AppLocalizations &locale,
                      const QDateTime &now = QDateTime::currentDateTime());

// The host gives times as 100-nanosecond ticks since 1601.
QDateTime convertWindowsFileTimeToDateTime(qint64 ticks);
// Invalid for a time that was never set, which is 0.
QDateTime toLocalDateTimeFromWindowsFileTime(qint64 ticks);

// For QDateTime::toString() and Qt.formatDateTime().
inline const QString fileManagerDateFormat = QStringLiteral("dd/MM/yyyy");
inline const QString fileManagerTimestampFormat = QStringLiteral("HH:mm:ss dd/MM/yyyy");
