#include "SettingsRepository.h"

#include "ParameterList.h"

#include <QTimer>

using namespace std::chrono_literals;

SettingsRepository::SettingsRepository(BinaryMessenger &host, const QString &channel)
    : m_host(host), m_channel(host, channel)
{
    m_channel.on("configReady", [this](const QVariant &ready) {
        emit configReady(ready.typeId() != QMetaType::Bool || ready.toBool());
    });
}

void SettingsRepository::initConfig(const QVariant &target)
{
    m_opening = std::make_unique<QObject>();
    m_channel.call(QLatin1StringView("initConfig"), target);
}

void SettingsRepository::open(QObject *context, const Opened &opened)
{
    auto *const waiting = new QObject(context);
    // Whatever comes first counts.
    const auto finish = [waiting, opened = std::make_shared<Opened>(opened)](bool isReady, const QString &reason = {}) {
        if (const Opened tell = std::exchange(*opened, {})) {
            waiting->deleteLater();
            tell(isReady, reason);
        }
    };
    connect(this, &SettingsRepository::configReady, waiting, [finish](bool isReady) { finish(isReady); });
    QTimer::singleShot(10s, waiting, [finish] { finish(false); });
    m_opening = std::make_unique<QObject>();
    m_channel.call(QLatin1StringView("initConfig"), {}, waiting, [finish](const MethodReply &reply) {
        if (!reply.isSuccess())
            finish(false, reply.errorMessage());
    });
}

void SettingsRepository::requestParams(const QStringList &names)
{
    m_channel.call(QLatin1StringView("requestParams"), QVariant(QVariantList(names.begin(), names.end())),
                   m_opening.get(), [this, names](const MethodReply &reply) {
                       if (!reply.isSuccess()) {
                           emit paramsRefused(names, reply.errorMessage());
                           return;
                       }
                       MessageReader reader = reply.reader();
                       const auto parameters = readAs<std::optional<QList<SettingsParameters::Parameter>>>(reader);
                       emit paramsReceived(
                           names, SettingsParameters(parameters.value_or(QList<SettingsParameters::Parameter>())));
                   });
}

void SettingsRepository::setParamValue(const QString &name, const QString &value, bool obfuscate, QObject *context,
                                       const Written &written)
{
    const QVariantList argument = values(name, value, obfuscate || isSecretParameter(name));
    m_channel.call(QLatin1StringView("setParamValue"), argument, context ? context : this,
                   [written](const MethodReply &reply) {
                       const QVariant accepted = reply.result();
                       if (written)
                           written({accepted.typeId() == QMetaType::Bool && accepted.toBool(), reply.reason()});
                   });
}

void SettingsRepository::resetToDefault(const QString &name, QObject *context, const Done &done)
{
    m_channel.order(QLatin1StringView("resetToDefault"), name, parameterLabel(name), context ? context : this,
                    [done](const MethodReply &) {
                        if (done)
                            done();
                    });
}
