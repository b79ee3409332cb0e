/*
 * Plays one settings store of the host on its own channel: it opens, lists parameters, takes
 * writes and notes resets. Its handlers on FakeHost work on one list of parameters, which a test
 * fills with add and changes with set. Opening pushes configReady at once, while an accepted write
 * goes through set, whose push is queued and needs a running event loop.
 */
#pragma once

#include "platform/messages/NativeTypes.h"
#include "support/FakeHost.h"

#include <QMap>

// One of the host's stores, as it answers: after each accepted write it says that it is ready, and is asked again.
class FakeStore
{
public:
    // The handlers keep the this pointer, so the store has to live as long as the host may still
    // call them.
    FakeStore(FakeHost &host, const QString &name) : m_host(host), m_channel("com.ostrane.dazozev/" + name)
    {
        host.answer(m_channel, "initConfig", [this](const QVariant &) {
            push();
            return QVariant();
        });
        host.answer(m_channel, "requestParams", [this](const QVariant &names) { return list(names.toStringList()); });
        host.answer(m_channel, "setParamValue", [this](const QVariant &argument) {
            const QVariantList write = argument.toList();
            // Refused writes are recorded too, so a test can see what was sent whatever became of
            // it.
            writes.append(write);
            const QString name = write.at(0).toString();
            if (refused.contains(name) || !has(name))
                return false;
            set(name, write.at(1).toString());
            return true;
        });
        host.answer(m_channel, "resetToDefault", [this](const QVariant &name) {
            resets.append(name.toString());
            return QVariant();
        });
    }

    struct More
    {
        QString type = "string";
        QString defaultValue;
        bool isLocked = false;
        QStringList allowedValues;
        QString description;
    };
    void add(const QString &name, const QString &value, const More &more)
    {
        // A name that is there already moves to the end with its new value. Nothing is pushed, so
        // a view keeps the old value until it asks again.
        m_parameters.removeIf([&name](const Parameter &each) { return each->name == name; });
        // With a default of 80, the value 80 counts as unchanged and 55 as changed.
        m_parameters.append(std::make_shared<const SettingsParameter>(name, value, more.type, more.defaultValue,
                                                                      value != more.defaultValue, more.isLocked,
                                                                      more.description, more.allowedValues));
    }
    void add(const QString &name, const QString &value) { add(name, value, More()); }
    // As the host changes it itself.
    void set(const QString &name, const QString &value)
    {
        // A change puts a new object in the list, so answers given earlier keep their old values.
        // An unknown name changes nothing, yet the push still follows.
        for (Parameter &each : m_parameters) {
            if (each->name == name)
                each = std::make_shared<const SettingsParameter>(name, value, each->type, each->defaultValue,
                                                                 value != each->defaultValue, each->isPolicyLocked,
                                                                 each->description, each->allowedValues);
        }
        // Once the write has its answer.
        QMetaObject::invokeMethod(
            &m_later, [this] { push(); }, Qt::QueuedConnection);
    }
    void clear() { m_parameters.clear(), writes.clear(), resets.clear(), refused.clear(); }
    void push(const QVariant &ready = true) { m_host.push(m_channel, "configReady", ready); }
    const QString &channel() const { return m_channel; }

    QList<QVariantList> writes;
    QStringList resets;
    QStringList refused;

private:
    using Parameter = std::shared_ptr<const SettingsParameter>;

    bool has(const QString &name) const
    {
        return std::any_of(m_parameters.begin(), m_parameters.end(),
                           [&name](const Parameter &each) { return each->name == name; });
    }
    QVariant list(const QStringList &names) const
    {
        QVariantList found;
        // An empty request gets all parameters, and the order is the store's, not that of the
        // names.
        for (const Parameter &each : m_parameters) {
            if (names.isEmpty() || names.contains(each->name))
                found.append(QVariant::fromValue(NativeValue(each)));
        }
        return found;
    }

    FakeHost &m_host;
    QString m_channel;
    QList<Parameter> m_parameters;
    // Context of the queued push: when the store is destroyed, pushes still waiting are dropped
    // with it.
    QObject m_later;
};
