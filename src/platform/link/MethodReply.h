#pragma once

#include "platform/messages/MessageReader.h"

#include <QString>
#include <QVariant>

// What came back for a call. Valid while the waiting function runs.
class MethodReply
{
public:
    enum class Kind { Success, Error, NotHandled };

    static MethodReply success(const MessageReader &result) { return {Kind::Success, result, {}}; }
    static MethodReply error(QString message) { return {Kind::Error, MessageReader({}), std::move(message)}; }
    static MethodReply notHandled() { return {Kind::NotHandled, MessageReader({}), QStringLiteral("Nobody listens")}; }

    Kind kind() const { return m_kind; }
    bool isSuccess() const { return m_kind == Kind::Success; }

    // Only of a success.
    MessageReader reader() const { return m_result; }
    QVariant result() const { return isSuccess() ? reader().readValue() : QVariant(); }

    const QString &errorMessage() const { return m_message; }
    // For people: the host's own words, if it has refused and given any.
    QString reason() const { return m_kind == Kind::Error ? m_message : QString(); }

private:
    MethodReply(Kind kind, const MessageReader &result, QString message)
        : m_kind(kind), m_result(result), m_message(std::move(message))
    {
    }

    Kind m_kind;
    MessageReader m_result;
    QString m_message;
};
