#pragma once

#include "host/windows/Feature.h"

#include <QStringList>

// What this computer's user should know. The host repairs some of it when asked; the rest stays.
class Notifications : public Feature
{
    Q_OBJECT

public:
    explicit Notifications(FeatureWindow &window);

    void start() override { send(); }

    // Has one of the demo's notifications come or go, by its id.
    void toggle(const QString &id);

private:
    void send();
    void resolve(const QString &id);

    QStringList m_shown;
    HostChannel m_channel;
};

// Asks for the master password that guards what is remembered for other computers.
class MasterPasswordQuestion : public Feature
{
    Q_OBJECT

public:
    explicit MasterPasswordQuestion(FeatureWindow &window);

    void ask();

private:
    HostChannel m_application;
    HostChannel m_questions;
    HostChannel m_answers;
    // The first attempt is always wrong.
    bool m_hasRefused = false;
};
