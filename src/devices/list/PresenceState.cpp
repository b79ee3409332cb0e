#include "PresenceState.h"

PresenceState::Value PresenceState::fromText(QStringView onlineStatus)
{
    const auto is = [onlineStatus](QStringView state) { return onlineStatus.compare(state, Qt::CaseInsensitive) == 0; };
    return is(u"online") ? Online : is(u"offline") ? Offline : Unknown;
}
