#pragma once

#include "account/AccountModule.h"
#include "support/TestWindow.h"

// The account state with what it needs around it.
struct TestAccount : TestWindow
{
    using TestWindow::TestWindow;

    AccountModule module{parts};
    SignInModel &model = module.signIn;
};
