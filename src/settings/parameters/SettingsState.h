#pragma once

#include "SettingsParameters.h"

#include <optional>

struct SettingsState
{
    SettingsParameters params;
    // Part of a name; empty when the list isn't filtered.
    QString filterString;
    bool isLoading = false;
    // Nothing until the host has said whether the store can be used.
    std::optional<bool> configReady;

    friend bool operator==(const SettingsState &, const SettingsState &) = default;

    // Those whose name has the filter in it, in small or capital letters.
    QList<SettingsParameters::Parameter> filteredParams() const;
};
