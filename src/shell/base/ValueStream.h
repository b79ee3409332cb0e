#pragma once

#include <QObject>

#include <optional>

// The part of a stream that doesn't depend on its type of value.
class ValueStreamSignals : public QObject
{
    Q_OBJECT

signals:
    void added(const void *value, quint64 number);
};

// A value that the host pushes and that several objects follow. One that begins to listen late starts with the current
// value. Listeners hear of a value once the code that added it has returned, in the order of adding, so nobody sees a
// change that is half done. For a value that can be missing, take ValueStream<std::optional<...>>.
template <typename Type> class ValueStream
{
public:
    void add(Type value)
    {
        m_value = value;
        const auto tell = [this, value = std::move(value), number = ++m_count] {
            emit m_signals.added(&value, number);
        };
        QMetaObject::invokeMethod(&m_signals, tell, Qt::QueuedConnection);
    }

    // Calls `listener` now with the current value, unless that is missing, and with each later one, until `context`
    // goes or the connection is cut with QObject::disconnect().
    template <typename Listener> QMetaObject::Connection listen(const QObject *context, Listener listener)
    {
        const QMetaObject::Connection connection = listenToNew(context, listener);
        if (m_value && !isMissing(*m_value)) {
            const Type current = *m_value;
            listener(current);
        }
        return connection;
    }

    // The same without the current value.
    template <typename Listener> QMetaObject::Connection listenToNew(const QObject *context, Listener listener)
    {
        // A value that is on its way already is the current one.
        return QObject::connect(&m_signals, &ValueStreamSignals::added, context,
                                [listener, since = m_count](const void *value, quint64 number) mutable {
                                    if (number > since)
                                        listener(*static_cast<const Type *>(value));
                                });
    }

    // The last one added.
    const std::optional<Type> &value() const { return m_value; }

private:
    template <typename Value> static bool isMissing(const Value &) { return false; }
    template <typename Value> static bool isMissing(const std::optional<Value> &value) { return !value; }

    ValueStreamSignals m_signals;
    std::optional<Type> m_value;
    quint64 m_count = 0;
};
