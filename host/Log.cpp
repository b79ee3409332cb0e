/*
 * Prints a window's messages to standard error, one line each. Both channels end in print(), which
 * drops what is finer than the chosen level: a log line brings its own level, an analytics event
 * counts as Debug.
 */
#include "Log.h"

#include <cstdio>

Log::Log(BinaryMessenger &window, QString windowName, int level)
    : m_windowName(std::move(windowName)), m_level(level), m_log(window, QStringLiteral("com.ostrane.dazozev/log")),
      m_analytics(window, QStringLiteral("com.ostrane.dazozev/analytics"))
{
    m_log.onOther([this](const MethodCall &call) {
        if (call.is("log")) {
            // Level, tag and text have to be read in this order.
            MessageReader line = call.reader();
            line.beginList();
            const qint64 level = line.readInt();
            const QString tag = line.readString();
            print(int(level), tag, line.readString());
        }
        return QVariant();
    });
    m_analytics.onOther([this](const MethodCall &call) {
        print(Debug, call.method(), call.reader().readString());
        return QVariant();
    });
}

void Log::print(int level, const QString &tag, const QString &text) const
{
    // Larger is finer: at level 30 a message of 30 is printed, one of 100 is not.
    if (level > m_level)
        return;
    // One arg() for all three, so that a "%1" within the tag or text stays as it is.
    QString line = QStringLiteral("[%1] %2: %3").arg(m_windowName, tag, text);
    // A name from elsewhere may stand in it, and a terminal obeys control characters.
    for (QChar &character : line) {
        if (character.category() == QChar::Other_Control)
            character = u' ';
    }
    std::fprintf(stderr, "%s\n", qPrintable(line));
}
