#include "Log.h"

#include <cstdio>

namespace {
constexpr int debug = 100;
}

Log::Log(FeatureWindow &window)
    : Feature(window), m_log(window.link, QStringLiteral("com.ostrane.dazozev/log")),
      m_analytics(window.link, QStringLiteral("com.ostrane.dazozev/analytics"))
{
    m_log.on("log", [this](int level, const QString &tag, const QString &text) { print(level, tag, text); });
    for (const char *method : {"view", "recordEvent"})
        m_analytics.on(method, [this, method](const QString &text) { print(debug, QLatin1String(method), text); });
}

void Log::print(int level, const QString &tag, const QString &text) const
{
    // What Qt says has gone to this console already.
    if (level > options().logLevel || tag == u"Qt")
        return;
    QString line = QStringLiteral("[%1] %2: %3").arg(window().name, tag, text);
    // A name from elsewhere may stand in it, and a terminal obeys control characters.
    for (QChar &character : line) {
        if (character.category() == QChar::Other_Control)
            character = u' ';
    }
    std::fprintf(stderr, "%s\n", qPrintable(line));
}
