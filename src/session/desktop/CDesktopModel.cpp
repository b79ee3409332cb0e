/*
 * Passes what the user does in this window on to the host. Pointer, wheel and the end of the
 * session go over one channel, the start and stop of key handling over another. Typed text takes
 * neither channel here but goes to the KeyForwarder, which this class switches on and off together
 * with the host's key handling.
 */
#include "CDesktopModel.h"

#include "l10n/AppLocalizations.h"
#include "platform/window/KeyForwarder.h"
#include "shell/reporting/Logger.h"

CDesktopModel::CDesktopModel(BinaryMessenger &host, KeyForwarder &keys, int windowId)
    : m_session(host, QStringLiteral("com.ostrane.viewer/CDesktopChannel")),
      m_keyHandler(host, QStringLiteral("com.ostrane.viewer/keyHandler")), m_keys(keys), m_windowId(windowId)
{
}

void CDesktopModel::pointerEvent(int buttons, QPointF position)
{
    m_session.callWith(QLatin1StringView("pointerEvent"), [&](MessageWriter &arguments) {
        // The size announced here has to match what is written after it: one integer and two
        // doubles.
        arguments.writeListSize(3);
        arguments.writeInt(buttons);
        arguments.writeDouble(position.x());
        arguments.writeDouble(position.y());
    });
}

void CDesktopModel::onPointerZoomUpdateEvent(QPointF delta, QPointF position)
{
    m_session.callWith(QLatin1StringView("onPointerZoomUpdateEvent"), [&](MessageWriter &arguments) {
        arguments.writeListSize(4);
        for (double number : {delta.x(), delta.y(), position.x(), position.y()})
            arguments.writeDouble(number);
    });
}

void CDesktopModel::closeSession()
{
    const QString name = AppLocalizations::current().session_toolbar_disconnect();
    // A reply of the kind NotHandled is taken for a session that had ended before, so it leaves a
    // line in the log and nothing more.
    m_session.order(QLatin1StringView("closeSession"), {}, name, this, [](const MethodReply &reply) {
        if (reply.kind() == MethodReply::Kind::NotHandled)
            createLogger(QStringLiteral("CDesktopModel"))
                .info(QStringLiteral("Session already closed, closeSession not invoked"));
    });
}

void CDesktopModel::startPlatformHandlingKeys(QQuickItem &desktop)
{
    m_keyHandler.call(QLatin1StringView("startHandlingKeys"), m_windowId);
    m_keys.start(desktop);
}

void CDesktopModel::stopPlatformHandlingKeys()
{
    // The reverse of the start: there the host hears of it before the forwarder runs, here the
    // forwarder stops before the host hears of it.
    m_keys.stop();
    m_keyHandler.call(QLatin1StringView("stopHandlingKeys"), m_windowId);
}

void CDesktopModel::sendText(const QString &text)
{
    m_keys.sendText(text);
}
