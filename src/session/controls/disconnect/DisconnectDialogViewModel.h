#pragma once

#include "platform/window/Shared.h"
#include "session/desktop/CDesktopModel.h"

// Whether the question is shown that comes before the end of a session.
class DisconnectDialogViewModel : public QObject, public Shared<DisconnectDialogViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
public:
    explicit DisconnectDialogViewModel(CDesktopModel &session) : m_session(session) {}

    bool isShown() const { return m_isShown; }
    Q_INVOKABLE void showDialog() { setShown(true); }
    Q_INVOKABLE void hideDialog() { setShown(false); }
    // The host then ends the session, and the window with it.
    Q_INVOKABLE void terminate();

signals:
    void isShownChanged();

private:
    void setShown(bool shown);

    CDesktopModel &m_session;
    bool m_isShown = false;
};
