#include "PresenceState.h"

PresenceState::Value PresenceState::fromText(QStringView onlineStatus)
{
    // Every device of every list comes here, and most names differ in length already.
    const auto is = [onlineStatus](QStringView state) {
        return onlineStatus.size() == state.size() && onlineStatus.compare(state, Qt::CaseInsensitive) == 0;
    };
    return is(u"online") ? Online : is(u"offline") ? Offline : Unknown;
}
