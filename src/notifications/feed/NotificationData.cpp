#include "NotificationData.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/ReadAs.h"

#include <algorithm>

namespace {

NotificationRecovery::Value recoveryOf(int code)
{
    switch (code) {
    case 0:
        return NotificationRecovery::None;
    case 4:
        return NotificationRecovery::Online;
    case 5:
        return NotificationRecovery::Update;
    default:
        return NotificationRecovery::Code;
    }
}

std::optional<QString> optionalText(const QVariant &value)
{
    return value.isValid() ? std::optional(value.toString()) : std::nullopt;
}

} // namespace

QString NotificationData::resolveText() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (recovery) {
    case NotificationRecovery::None:
        break;
    case NotificationRecovery::Code:
        return texts.resolve_code_btn();
    case NotificationRecovery::Online:
        return texts.resolve_online_btn();
    case NotificationRecovery::Update:
        return texts.resolve_update_btn();
    }
    return {};
}

std::optional<NotificationSeverity::Value> NotificationData::getHighestSeverity(const QList<NotificationData> &events)
{
    const auto highest =
        std::max_element(events.cbegin(), events.cend(),
                         [](const NotificationData &a, const NotificationData &b) { return a.severity < b.severity; });
    return highest == events.cend() ? std::nullopt : std::optional(highest->severity);
}

SentNotification SentNotification::read(MessageReader &reader)
{
    const NamedArguments values(reader.readValue());
    const auto integer = [&](const char *name) {
        const QVariant value = values.optionalInteger(name);
        if (!value.isValid())
            throw MessageError(QStringLiteral("Expected a value for \"%1\"").arg(QLatin1StringView(name)));
        return value.toInt();
    };
    SentNotification sent;
    sent.event.id = values.text("id");
    sent.event.title = values.text("title");
    sent.event.desc = values.text("desc");
    sent.event.solution = optionalText(values.optionalText("solution"));
    sent.event.resolveBtnLabel = optionalText(values.optionalText("resolveBtnLabel"));
    sent.event.severity = NotificationSeverity::Value(values.index("severity", NotificationSeverity::Error));
    sent.event.recovery = recoveryOf(integer("recovery"));
    sent.event.resolveType = integer("resolveType") == 1 ? NotificationData::Portal : NotificationData::Native;
    sent.destination = values.text("destination");
    return sent;
}
