#include "Automation.h"

#include <utility>

Automation::Automation(BinaryMessenger &window)
    : m_enabling(window, QStringLiteral("com.ostrane.viewer/muiCommsTestChannel")),
      m_commands(window, QStringLiteral("com.ostrane.viewer/fluttercomms")),
      m_results(window, QStringLiteral("com.ostrane.viewer/fluttercommsCb"))
{
    m_results.onOther([this](const MethodCall &call) {
        finish(call.argument());
        return QVariant();
    });
    // A failed command sends no result.
    m_patience.setSingleShot(true);
    m_patience.setInterval(5000);
    connect(&m_patience, &QTimer::timeout, this, [this] { finish({}); });
}

void Automation::run(const QString &method, const QStringList &arguments, Done done)
{
    finish({});
    m_done = std::move(done);
    m_enabling.call(QLatin1StringView("isTestEnabled"), true);
    m_patience.start();
    m_commands.call(QLatin1StringView(method.toLatin1()), QVariant(arguments).toList(), this,
                    [this](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            finish({});
                    });
}

void Automation::finish(const std::optional<QVariant> &result)
{
    m_patience.stop();
    if (const Done done = std::exchange(m_done, {}))
        done(result);
}
