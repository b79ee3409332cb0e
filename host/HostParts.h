/*
 * Bundles the options, the remembered state and the shared features; what is built from `options`
 * or `state` must stay declared below them.
 */
#pragma once

#include "Options.h"
#include "StateFile.h"

#include "host/devices/AddressBook.h"
#include "host/file_transfer/SharedFolders.h"
#include "host/session/SignOnMemory.h"
#include "host/settings/ParameterStores.h"

// What the features of all windows share.
struct HostParts
{
    Options options;
    StateFile state;
    AddressBook book{options.devices};
    SignOnMemory signOns;
    SharedFolders files;
    ParameterStores settings{state, options};
};
