#pragma once

#include <QList>
#include <QString>

class MessageReader;

// What the host finds wrong with the account. Without a condition nothing is.
struct PopoverData
{
    // A way out of it: what it's called, and where it leads.
    struct Action
    {
        QString text;
        QString target;
    };

    // The account's picture carries a warning.
    bool show = false;
    QString condition;
    QString solution;
    QList<Action> actions;

    static PopoverData read(MessageReader &reader);
};
