#include "Presence.h"

#include "l10n/AppLocalizations.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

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

QString Presence::text(PresenceState::Value presence)
{
    const AppLocalizations &texts = AppLocalizations::current();
    return QStringList{texts.da_presence_online(), texts.da_presence_offline(), texts.da_presence_unknown()}.at(
        presence);
}
