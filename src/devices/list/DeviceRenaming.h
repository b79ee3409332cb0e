#pragma once

#include "DeviceViewModel.h"

#include "platform/link/MethodChannel.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <memory>

// One device at a time is renamed. The host gets each letter, so there is no further step; only a name that is taken back,
// or emptied, becomes the old one again. Until the end its row stays where it is, though the new name may ask for another
// place, or not fit the filters.
class DeviceRenaming : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("DeviceAccessModel has it")
    Q_PROPERTY(QString uuid READ uuid NOTIFY uuidChanged)
public:
    explicit DeviceRenaming(BinaryMessenger &host);

    // Empty while none is.
    QString uuid() const;
    bool isActive() const { return bool(m_current); }
    void begin(const DeviceViewModel &device);
    Q_INVOKABLE void type(const QString &name);
    Q_INVOKABLE void takeBack();
    void end();
    // Unless another one has begun meanwhile.
    Q_INVOKABLE void end(const QString &uuid);

    // The device whose row stays where it is: the one above, and one that has ended with its old name until the host lists
    // it under that, since its lists still have the order of the abandoned one.
    QString uuidInPlace() const;
    // The host has listed these.
    void follow(const QList<DeviceViewModel> &devices);
    // They are put into another order, or others are shown.
    void letGo() { m_takenBack.reset(); }

signals:
    void uuidChanged();
    // What the device is to be called here, until the host's next list brings the name that it keeps.
    void named(const QString &uuid, const QString &name);
    // A moment later, for the view that has lost the field may be changing its rows and the focus just now.
    void ended();

private:
    struct Name;

    void send(const std::shared_ptr<Name> &name, const QString &text);
    void settle(const Name &name);

    BinaryMessenger &m_host;
    MethodChannel m_toHost;
    std::shared_ptr<Name> m_current;
    std::shared_ptr<Name> m_takenBack;
};
