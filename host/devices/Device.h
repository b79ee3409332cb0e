#pragma once

#include <QCollator>
#include <QColor>
#include <QDateTime>
#include <QVariantMap>

// One computer of the demo's address book.
struct Device
{
    explicit Device(const QVariantMap &data);

    QString uuid;
    QString name;
    QString host;
    QString os;
    QString serverVersion;
    QString presence;
    QDateTime presenceSince;
    QDateTime lastConnected;
    QString scope;
    QString group;
    QString folder;
    // Index of the picture that stands for it: 0 is its screen.
    int preview = 0;
    QColor colour;
    int activeSessions = 0;
    int monitors = 1;
    // The computer that the host itself runs on.
    bool isOwn = false;
    // How a connection to it goes; see Session.
    QVariantMap session;

    // As the window gets it. Made once for each change, since lists of thousands are sent again and again.
    const QVariantMap &record() const;
    void changed() { m_record.clear(); }

private:
    mutable QVariantMap m_record;
    mutable QVariantMap m_thumbnail;
};

// The times that cross the link count 100 nanoseconds since 1601.
qint64 toFileTime(const QDateTime &time);

// As people sort: by their language, and 2 before 10.
QCollator nameOrder();
