#pragma once

#include "Refusing.h"

#include <functional>

class MessageBox;

// Raises what the session may do on the demo computer, once, with an administrator's name and password or somebody there
// who agrees to everything.
class Elevation : public Feature
{
    Q_OBJECT

public:
    Elevation(FeatureWindow &window, Refusing &refusing, MessageBox &messages);

    void showDesktop() override { tellOffered(); }

    bool isElevated() const { return m_isElevated; }
    // `elevated` runs unless the person gives up.
    void ask(bool reboots, std::function<void()> elevated);

private:
    void take(const QString &user, const QString &password);
    void tellOffered() { m_button.call(QLatin1StringView("enable"), !m_isElevated); }

    MessageBox &m_messages;
    HostChannel m_button;
    HostChannel m_prompt;
    bool m_isElevated = false;
    bool m_reboots = false;
    std::function<void()> m_elevated;
};
