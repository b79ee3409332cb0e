#include "DeviceRenaming.h"

// A device's name from the first letter until the host has answered for the last one.
struct DeviceRenaming::Name
{
    // As it was.
    DeviceViewModel device;
    // What the host was asked for last, and what it has agreed to.
    QString wanted = device.name();
    QString accepted = device.name();
    QStringList sent = {};
    int answersToCome = 0;
    bool isEmptied = false;
    bool hasEnded = false;

    bool isTakenBack() const { return wanted == device.name(); }
    // A list that names the device so was made before the host had the last name.
    bool isAbandoned(const QString &name) const { return name != wanted && sent.contains(name); }
};

DeviceRenaming::DeviceRenaming(BinaryMessenger &host)
    : m_host(host), m_toHost(host, QStringLiteral("com.ostrane.viewer/deviceAccessChannel"))
{
}

QString DeviceRenaming::uuid() const
{
    return m_current ? m_current->device.uuid() : QString();
}

void DeviceRenaming::begin(const DeviceViewModel &device)
{
    end();
    m_current = std::make_shared<Name>(Name{device});
    emit uuidChanged();
}

void DeviceRenaming::type(const QString &name)
{
    if (!m_current)
        return;
    // Nobody wants a device without a name. Whoever goes on typing gets to the next one.
    m_current->isEmptied = name.trimmed().isEmpty();
    if (!m_current->isEmptied)
        send(m_current, name);
}

void DeviceRenaming::takeBack()
{
    if (m_current && !m_current->isTakenBack())
        send(m_current, m_current->device.name());
}

void DeviceRenaming::end(const QString &uuid)
{
    if (uuid == this->uuid())
        end();
}

void DeviceRenaming::end()
{
    if (!m_current)
        return;
    if (m_current->isEmptied)
        takeBack();
    const std::shared_ptr<Name> name = std::exchange(m_current, {});
    m_takenBack = name->isTakenBack() ? name : nullptr;
    emit uuidChanged();
    const auto finish = [this, name] {
        name->hasEnded = true;
        emit ended();
        settle(*name);
    };
    QMetaObject::invokeMethod(this, finish, Qt::QueuedConnection);
}

void DeviceRenaming::send(const std::shared_ptr<Name> &name, const QString &text)
{
    name->wanted = text;
    name->sent.append(text);
    ++name->answersToCome;
    emit named(name->device.uuid(), text);
    m_toHost.call(QLatin1StringView("setUserRecParam"),
                  values(name->device.uuid(), QStringLiteral("FriendlyName"), text), this,
                  [this, name, text](const MethodReply &reply) {
                      --name->answersToCome;
                      if (reply.isSuccess())
                          name->accepted = text;
                      settle(*name);
                  });
}

void DeviceRenaming::settle(const Name &name)
{
    // Letters in between don't matter, nor does anybody want to hear of them while typing.
    if (!name.hasEnded || name.answersToCome > 0 || name.accepted == name.wanted)
        return;
    if (m_takenBack.get() == &name)
        m_takenBack.reset();
    emit named(name.device.uuid(), name.accepted);
    m_host.orderRefused(name.accepted, {});
}

QString DeviceRenaming::uuidInPlace() const
{
    const std::shared_ptr<Name> &name = m_current ? m_current : m_takenBack;
    return name ? name->device.uuid() : QString();
}

void DeviceRenaming::follow(const QList<DeviceViewModel> &devices)
{
    if (!m_takenBack)
        return;
    const qsizetype place = placeOf(m_takenBack->device.uuid(), devices);
    if (place < 0 || !m_takenBack->isAbandoned(devices.at(place).name()))
        m_takenBack.reset();
}
