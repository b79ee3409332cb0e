/*
 * Sends the window a record of one computer and applies the edits made there. Which computer that
 * is gets asked of the open Parameters at each call, so it follows when the window chooses
 * another. Edits of name, host and preview go through change(), which alters the device in the
 * book and then sends the whole record again. The scaling goes to that computer's parameter store
 * instead.
 */
#include "DeviceRecord.h"

#include "Parameters.h"

DeviceRecord::DeviceRecord(FeatureWindow &window, const Parameters &store, const QString &session)
    : Feature(window), m_store(store), m_session(session),
      m_channel(window.link, QStringLiteral("com.ostrane.dazozev/connDevice")),
      m_forgetting(window.link, QStringLiteral("com.ostrane.dazozev/connForget"))
{
    m_channel.on("fetchDeviceData", [this] { send(); });
    m_channel.on("setFriendlyName", [this](const QString &name) {
        change([&name](Device &device) {
            // A name of blanks alone changes nothing, and the record sent afterwards still carries
            // the old one.
            if (!name.trimmed().isEmpty())
                device.name = name;
        });
    });
    m_channel.on("setHost", [this](const QString &host) { change([&host](Device &device) { device.host = host; }); });
    m_channel.on("setScreenPreview", [this](const QString &preview) {
        change([&preview](Device &device) { device.preview = preview.toInt(); });
    });
    m_channel.on("setScaling", [this](const QString &scaling, int) {
        this->window().host.settings.device(m_store.device()).set(QStringLiteral("Scaling"), scaling, false);
    });
    m_forgetting.on("forgetSensitiveData",
                    [this](const QString &uuid) { this->window().host.signOns.passwords.remove(uuid); });
}

template <typename Change> void DeviceRecord::change(Change change)
{
    window().host.book.change(m_store.device(), change);
    send();
}

void DeviceRecord::send()
{
    // Looked up anew each time, since the computer may not be in the book. Then nothing is sent.
    const Device *device = window().host.book.find(m_store.device());
    if (!device)
        return;
    QVariantMap record = device->record();
    // These replace entries of the same name that the device's own record may have.
    record.insert({{QStringLiteral("editableHost"), device->scope.isEmpty()},
                   {QStringLiteral("isCurrentSession"), device->uuid == m_session},
                   {QStringLiteral("friendlyName"), device->name},
                   {QStringLiteral("catchphrase"), QStringLiteral("Quiet harbour, seven lanterns")},
                   {QStringLiteral("signature"), QStringLiteral("6f-1a-2b-3c-4d-5e-8f-90")}});
    if (!device->scope.isEmpty())
        record.insert(QStringLiteral("nameInTeam"), device->name);
    m_channel.call(QLatin1StringView("fetchDeviceDataResult"), record);
}
