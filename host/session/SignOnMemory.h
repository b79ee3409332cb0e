#pragma once

#include <QSet>
#include <QString>

// What the person has asked the host to remember, for one run. It goes with their account.
struct SignOnMemory
{
    QSet<QString> passwords;
    QSet<QString> unencrypted;
};
