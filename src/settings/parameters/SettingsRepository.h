#pragma once

#include "SettingsParameters.h"

#include "platform/link/NativeChannel.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <functional>
#include <memory>

// What became of a value that was written.
struct WriteOutcome
{
    WriteOutcome(bool accepted, const QString &reason = {}) : accepted(accepted), reason(reason) {}
    operator bool() const { return accepted; }

    bool accepted;
    // If the host told why it refused it.
    QString reason;
};

// One of the host's stores of parameters. The window keeps no setting itself: it asks for parameters, writes one at a
// time, and shows a new value when the host has said so.
class SettingsRepository : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    SettingsRepository(BinaryMessenger &host, const QString &channel);

    // Opens the store, for a saved computer by its id. The answer is configReady().
    void initConfig(const QVariant &target = {});
    // The same for whoever does one thing with it: tells once whether the store can be used. A host that refuses says why;
    // one that doesn't answer in time counts like that.
    using Opened = std::function<void(bool isReady, const QString &reason)>;
    void open(QObject *context, const Opened &opened);
    // An empty list stands for all. The answer is paramsReceived(), for everyone who follows the store.
    void requestParams(const QStringList &names);

    using Written = std::function<void(const WriteOutcome &)>;
    // A secret is always written obfuscated. What can't be sent counts as refused.
    void setParamValue(const QString &name, const QString &value, bool obfuscate = false, QObject *context = nullptr,
                       const Written &written = {});
    using Done = std::function<void()>;
    void resetToDefault(const QString &name, QObject *context = nullptr, const Done &done = {});
    // Has the window say that what people changed stays as it was.
    void tellRefused(const QString &label, const WriteOutcome &outcome) { m_host.orderRefused(label, outcome.reason); }

signals:
    void configReady(bool ready);
    void paramsReceived(const QStringList &names, const SettingsParameters &parameters);
    void paramsRefused(const QStringList &names, const QString &reason);

private:
    BinaryMessenger &m_host;
    NativeChannel m_channel;
    // What was asked of the store before it was opened anew may be another computer's: nobody waits for it any more.
    std::unique_ptr<QObject> m_opening = std::make_unique<QObject>();
};
