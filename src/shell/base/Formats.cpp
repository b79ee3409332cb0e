/*
 * Turns sizes, ages and host times into texts and dates. Words come from the given locale; the
 * numbers are worked out here in whole units, cut off rather than rounded except for the tenths of
 * a size.
 */
#include "Formats.h"

#include "l10n/AppLocalizations.h"

#include <algorithm>
#include <cmath>

QString formatBytesToString(const AppLocalizations &locale, qint64 bytes)
{
    const QStringList units = locale.file_bytes_units().split(u'|');
    // The logarithm below has no value for 0 or less.
    if (bytes <= 0)
        return QStringLiteral("0 ") + units.first();
    const int unit = int(std::log(double(bytes)) / std::log(1024.0));
    const quint64 size = Q_UINT64_C(1) << (10 * unit);
    // In whole numbers, since the usual ways to print a double round a half to even, or its decimal digits.
    const quint64 whole = quint64(bytes) / size;
    // 1536 bytes: whole is 1, and the rest of 512 gives (5120 + 512) / 1024 = 5, so 15 tenths,
    // shown as 1.5. Adding half the size rounds a half up.
    const quint64 tenths = whole * 10 + (quint64(bytes) % size * 10 + size / 2) / size;
    return QStringLiteral("%1.%2 %3").arg(tenths / 10).arg(tenths % 10).arg(units.value(unit));
}

static int calendarMonths(const QDate &from, const QDate &to)
{
    const int months = (to.year() - from.year()) * 12 + to.month() - from.month();
    // 15 January to 14 March is 2 months by the calendar but only 1 complete one.
    return std::max(to.day() < from.day() ? months - 1 : months, 0);
}

QString toElapsedText(const QDateTime &date, const AppLocalizations &locale, const QDateTime &now)
{
    const qint64 minutes = date.msecsTo(now) / 60'000;
    if (minutes < 60)
        return locale.da_list_time_minutes_ago(std::max<qint64>(minutes, 0));
    if (minutes < 24 * 60)
        return locale.da_list_time_hours_ago(minutes / 60);
    // Days go on until a calendar month is complete, so 30 days may still be shown as days.
    const int months = calendarMonths(date.date(), now.date());
    if (months < 1)
        return locale.da_list_time_days_ago(minutes / (24 * 60));
    if (months < 12)
        return locale.da_list_time_months_ago(months);
    return locale.da_list_time_years_ago(months / 12);
}

QDateTime convertWindowsFileTimeToDateTime(qint64 ticks)
{
    return QDateTime(QDate(1601, 1, 1), QTime(0, 0), Qt::UTC).addMSecs(ticks / 10'000);
}

QDateTime toLocalDateTimeFromWindowsFileTime(qint64 ticks)
{
    return ticks > 0 ? convertWindowsFileTimeToDateTime(ticks).toLocalTime() : QDateTime();
}
