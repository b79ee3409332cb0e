/*
 * Sends a look-up to the host and brings its later message back to whoever asked. The reply to the
 * call tells only whether the request got through; the result itself comes as a separate message
 * with the same request id. Whichever ends the look-up first, result, failed call or timer, goes
 * through finish(), which answers once.
 */
#include "GroupLookup.h"

#include "my_device/server/ServerUiChannel.h"

#include <QPointer>
#include <QTimer>

namespace {

QString requestId(int number)
{
    return QStringLiteral("lookup_%1").arg(number);
}

} // namespace

GroupLookup::GroupLookup(ServerUiChannel &serverUi, std::chrono::milliseconds longest)
    : m_serverUi(serverUi), m_longest(longest)
{
    serverUi.on("groupLookupResult", [this](const NamedArguments &result) {
        const QString id = result.text("requestId");
        const QVariant success = result.optionalBool("success");
        // A message without this value is malformed, which is not the same as a group that wasn't
        // found.
        if (!success.isValid())
            throw MessageError(QStringLiteral("Expected whether the group was found"));
        // Results of earlier requests are dropped: once lookup_2 is sent, an answer to lookup_1 no
        // longer matches.
        if (id == requestId(m_count))
            finish({success.toBool(), result.optionalText("displayName").toString(),
                    result.optionalText("uuid").toString(), result.optionalText("error").toString()});
    });
}

void GroupLookup::lookUp(By kind, const QString &text, QObject *context, const Answered &answered)
{
    // Destroying the previous object cancels that request's timer and reply handler, which could
    // otherwise end the new look-up.
    m_request = std::make_unique<QObject>();
    // The asker may be gone before the answer comes.
    m_answered = [context = QPointer(context), answered](const GroupLookupResult &result) {
        if (context)
            answered(result);
    };
    const bool byName = kind == By::Name;
    m_serverUi.call(byName ? QLatin1StringView("lookupGroupByName") : QLatin1StringView("lookupGroupByUuid"),
                    QVariantMap{{byName ? QStringLiteral("name") : QStringLiteral("uuid"), text},
                                {QStringLiteral("requestId"), requestId(++m_count)}},
                    m_request.get(), [this](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            finish({.error = QStringLiteral("connectionError")});
                    });
    QTimer::singleShot(m_longest, m_request.get(), [this] { finish({.error = QStringLiteral("timeout")}); });
}

void GroupLookup::finish(const GroupLookupResult &result)
{
    // Emptied before the call, so that a late timer or result finds nobody to answer, and the
    // callback can begin another look-up without losing it.
    if (const Answered answered = std::exchange(m_answered, nullptr))
        answered(result);
}
