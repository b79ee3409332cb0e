#include "PresenceState.h"

PresenceState::Value PresenceState::fromText(QStringView onlineStatus)
{
    if (onlineStatus.compare(u"online", Qt::CaseInsensitive) == 0)
        return Online;
    if (onlineStatus.compare(u"offline", Qt::CaseInsensitive) == 0)
        return Offline;
    return Unknown;
}
