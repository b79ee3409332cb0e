#pragma once

#include "platform/window/Shared.h"
#include "session/controls/Choice.h"
#include "shell/window/LoomWindowListener.h"

#include <QQmlEngine>

class LoomWindowManager;

// Whether the window fills the screen, or is on its way there.
class FullScreenModel : public QObject, public LoomWindowListener, public Shared<FullScreenModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isFullScreen READ isFullScreen NOTIFY isFullScreenChanged)
public:
    explicit FullScreenModel(LoomWindowManager &window);
    ~FullScreenModel() override;

    bool isFullScreen() const { return m_isFullScreen.shown(); }
    Q_INVOKABLE void toggleFullScreen();

    void onEnterFullScreen() override { m_isFullScreen.follow(true); }
    void onLeaveFullScreen() override { m_isFullScreen.follow(false); }

signals:
    void isFullScreenChanged();

private:
    LoomWindowManager &m_window;
    Choice<bool> m_isFullScreen{[this] { emit isFullScreenChanged(); }};
};
