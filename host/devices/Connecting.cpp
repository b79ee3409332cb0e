/*
 * Answers what the main window asks about reaching another computer: it checks a typed address,
 * and turns a chosen device or address into a signal for others to act on. No connection is made
 * here.
 */
#include "Connecting.h"

#include <QRegularExpression>

namespace {

// What is wrong with an address, or null.
QVariant complaint(const QString &address)
{
    static const QRegularExpression valid(
        QStringLiteral("^(?:[\\w-]+(?:\\.[\\w-]+)*\\.?|\\[[0-9a-f:]+\\])(?::{1,2}(\\d{1,5}))?$"),
        QRegularExpression::UseUnicodePropertiesOption | QRegularExpression::CaseInsensitiveOption);
    const QRegularExpressionMatch match = valid.match(address.trimmed());
    // The pattern lets through up to five digits, so 99999 matches and is refused by this
    // comparison. Without a port the capture is empty and counts as 0.
    if (match.hasMatch() && match.captured(1).toInt() <= 65535)
        return {};
    return QStringLiteral("Enter a computer's name or IP address.");
}

} // namespace

Connecting::Connecting(FeatureWindow &window)
    : Feature(window), m_requests(window.link, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C")),
      m_notices(window.link, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceC2D"))
{
    m_requests.on("validateHostString", complaint);
    m_requests.on("deviceDazozev", [this](const QString &uuid) { emit deviceWanted(uuid); });
    // An address, and a name if the person gave one.
    m_requests.on("hostStringDazozev", [this](const QStringList &texts) {
        if (texts.isEmpty())
            throw MessageError(QStringLiteral("Expected an address"));
        emit addressWanted(texts[0].trimmed(), texts.value(1));
    });
}
