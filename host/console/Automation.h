#pragma once

#include "platform/link/MethodChannel.h"

#include <optional>

// Operates a window from outside, through the hook that every window has for it. One command at a time.
class Automation : public QObject
{
    Q_OBJECT

public:
    explicit Automation(BinaryMessenger &window);

    // `done` gets what the window says of it: whether a widget was found, its state, or the list of all key paths.
    // Nothing when the window couldn't carry it out; its console then says why.
    using Done = std::function<void(const std::optional<QVariant> &)>;
    void run(const QString &method, const QStringList &arguments, Done done);
    // The window has gone.
    void giveUp() { finish({}); }

private:
    void finish(const std::optional<QVariant> &result);

    MethodChannel m_enabling;
    MethodChannel m_commands;
    MethodChannel m_results;
    Done m_done;
    int m_number = 0;
};
