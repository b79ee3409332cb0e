#pragma once

#include "platform/messages/MessageReader.h"

#include <QString>

// A call that arrived: its method and its argument. Valid while the handler runs.
class MethodCall
{
public:
    MethodCall(QString method, const MessageReader &argument) : m_method(std::move(method)), m_argument(argument) {}

    const QString &method() const { return m_method; }
    bool is(const char *method) const { return m_method == QLatin1StringView(method); }

    // A reader that stands at the argument; each call gives a fresh one.
    MessageReader reader() const { return m_argument; }
    // The whole argument, for small ones.
    QVariant argument() const { return reader().readValue(); }

private:
    QString m_method;
    MessageReader m_argument;
};
