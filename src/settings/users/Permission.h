#pragma once

#include <QStringList>

#include <optional>

class MessageReader;

// One thing that people can do while they are connected, and whether one of them may.
struct Permission
{
    // What the host calls it.
    int code = 0;
    QString description;
    // The server's settings that allow it to everybody.
    QStringList globalParams;
    bool isPolicyLocked = false;
    // Nothing where the host leaves it open, or says nothing.
    std::optional<bool> allowed;
    bool isLeftOpen = false;

    static Permission read(MessageReader &reader);
    friend bool operator==(const Permission &, const Permission &) = default;
};
