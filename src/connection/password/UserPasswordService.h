#pragma once

#include "UserPasswordInfo.h"

#include "platform/link/NativeChannel.h"

// Takes the host's requests for a user name and password, and gives the user's answers back.
class UserPasswordService : public QObject
{
    Q_OBJECT

public:
    explicit UserPasswordService(BinaryMessenger &host);

    void submitCredentials(const QString &username, const QString &password, bool remember);
    void closeSession();

signals:
    void userPasswordInfoStream(const UserPasswordInfo &info);
    void promptVisibleStream(bool visible);

private:
    NativeChannel m_fromHost;
    NativeChannel m_toHost;
};
