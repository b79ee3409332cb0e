/*
 * Answers the window's question whether an address is well formed, and passes its wishes to
 * connect on as signals, either with a device's id or with an address and a name. The wishes
 * themselves are answered with an empty value.
 */
#include "Connecting.h"

#include <QRegularExpression>

namespace {

// What is wrong with an address, or null.
QVariant complaint(const QString &address)
{
    // Takes names and IPv4 addresses, or IPv6 in brackets, each with an optional port after one or
    // two colons: "pc-1.local:5900" and "[fe80::1]::5900" both capture 5900.
    static const QRegularExpression valid(
        QStringLiteral("^(?:[\\w-]+(?:\\.[\\w-]+)*\\.?|\\[[0-9a-f:]+\\])(?::{1,2}(\\d{1,5}))?$"),
        QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption);
    const QRegularExpressionMatch match = valid.match(address.trimmed());
    // Five digits reach 99999, so 70000 passes the pattern and is refused here. Without a port the
    // capture is empty and counts as 0.
    if (match.hasMatch() && match.captured(1).toInt() <= 65535)
        return {};
    return QStringLiteral("Enter a computer's name or IP address.");
}

} // namespace

Connecting::Connecting(BinaryMessenger &window)
    : m_requests(window, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C")),
      m_notices(window, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceC2D"))
{
    m_requests.onOther([this](const MethodCall &call) {
        if (call.is("validateHostString"))
            return complaint(call.reader().readString());
        if (call.is("deviceDazozev"))
            emit deviceWanted(call.reader().readString());
        if (call.is("hostStringDazozev")) {
            const QStringList texts = call.argument().toStringList();
            emit addressWanted(texts.value(0).trimmed(), texts.value(1));
        }
        return QVariant();
    });
}
