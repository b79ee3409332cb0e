#include "Presence.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

Presence::Presence(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &Presence::textsChanged);
}

QColor Presence::color(PresenceState::Value presence)
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    switch (presence) {
    case PresenceState::Online:
        return theme.colorExt()->teal;
    case PresenceState::Offline:
        return theme.colors()->error;
    case PresenceState::Unknown:
        break;
    }
    return theme.colors()->outlineVariant;
}

QString Presence::icon(PresenceState::Value presence)
{
    switch (presence) {
    case PresenceState::Online:
        return QStringLiteral("cloudCheckVariant");
    case PresenceState::Offline:
        return QStringLiteral("cloud");
    case PresenceState::Unknown:
        break;
    }
    return QStringLiteral("cloudOff");
}

QStringList Presence::texts()
{
    const AppLocalizations &texts = AppLocalizations::current();
    return {texts.da_presence_online(), texts.da_presence_offline(), texts.da_presence_unknown()};
}
