#include "SettingsRepository.h"

#include "ParameterList.h"

SettingsRepository::SettingsRepository(BinaryMessenger &host, const QString &channel) : m_channel(host, channel)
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

void SettingsRepository::requestParams(const QStringList &names)
{
    m_channel.call(QLatin1StringView("requestParams"), QVariant(QVariantList(names.begin(), names.end())),
                   m_opening.get(), [this, names](const MethodReply &reply) {
                       if (!reply.isSuccess())
                           return;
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
                       const bool isRefused = reply.kind() == MethodReply::Kind::Error;
                       if (written)
                           written({accepted.typeId() == QMetaType::Bool && accepted.toBool(),
                                    isRefused ? reply.errorMessage() : QString()});
                   });
}

void SettingsRepository::resetToDefault(const QString &name, QObject *context, const Done &done)
{
    m_channel.call(QLatin1StringView("resetToDefault"), name, context ? context : this, [done](const MethodReply &) {
        if (done)
            done();
    });
}
