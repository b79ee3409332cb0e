/*
 * Gives a column its title in the current language. Nothing is kept here, so asking again after a
 * change of language gives the new title.
 */
#include "ListDisplayOptions.h"

#include "l10n/AppLocalizations.h"

QString ListDisplayOptions::localizedString(Value column)
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (column) {
    case Name:
        return texts.home_recent_table_device();
    case OnlineStatus:
        return texts.file_manager_status();
    case LastSeen:
        return texts.da_list_option_last_seen();
    case LastConn:
        return texts.da_list_option_last_conn();
    case ConcurrentSessions:
        return texts.da_list_option_concurrent_sessions();
    case Os:
        return texts.da_list_option_os();
    case Version:
        return texts.da_list_option_version();
    case Actions:
        return texts.da_list_option_actions();
    }
    // A value without a case above has an empty title.
    return {};
}
