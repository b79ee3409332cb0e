#pragma once

#include "SecurityInfo.h"

#include "platform/link/NativeChannel.h"

#include <optional>

// Takes the host's questions about a computer's identity and encryption, and gives the user's answers back.
class SecurityService : public QObject
{
    Q_OBJECT

public:
    explicit SecurityService(BinaryMessenger &host);

    // Also after it was answered.
    const std::optional<SecurityInfo> &lastSecurityInfo() const { return m_lastSecurityInfo; }

    void submitSecurityResult(bool doNotWarn);
    void closeSecuritySession();

signals:
    void securityInfoStream(const SecurityInfo &info);
    void promptVisibleStream(bool visible);

private:
    NativeChannel m_channel;
    std::optional<SecurityInfo> m_lastSecurityInfo;
};
