/*
 * Sends a command to a window and hands the outcome to `done`. A command ends with whatever comes
 * first: a call on the results channel, the reply to the command itself, or the next run().
 */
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
}

void Automation::run(const QString &method, const QStringList &arguments, Done done)
{
    finish({});
    m_done = std::move(done);
    m_enabling.call(QLatin1StringView("isTestEnabled"), true);
    // The result comes before the answer. A failed command sends none.
    m_commands.call(QLatin1StringView(method.toLatin1()), QVariant(arguments).toList(), this,
                    [this, number = ++m_number](const MethodReply &) {
                        // The reply to command 3 may arrive when command 4 is under way, and must
                        // not end that one.
                        if (number == m_number)
                            finish({});
                    });
}

void Automation::finish(const std::optional<QVariant> &result)
{
    // Emptied before the call, since `done` may itself start the next command through run().
    if (const Done done = std::exchange(m_done, {}))
        done(result);
}
