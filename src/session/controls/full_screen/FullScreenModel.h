#pragma once

#include "platform/window/Shared.h"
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

    bool isFullScreen() const { return m_isFullScreen; }
    // Shown at once, and taken back if the host refuses.
    Q_INVOKABLE void toggleFullScreen();

    void onEnterFullScreen() override { follow(true); }
    void onLeaveFullScreen() override { follow(false); }

signals:
    void isFullScreenChanged();

private:
    void follow(bool on);
    void setFullScreen(bool on);

    LoomWindowManager &m_window;
    bool m_isFullScreen = false;
    // As the window itself has told last.
    bool m_isReallyFullScreen = false;
};
