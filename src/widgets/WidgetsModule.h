#pragma once

#include "shell/WindowParts.h"
#include "widgets/dialogs/MsgBoxModel.h"

struct WidgetsModule
{
    const WindowParts &parts;

    MsgBoxModel hostMessages{parts.host};
};
