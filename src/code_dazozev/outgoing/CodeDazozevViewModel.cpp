/*
 * Sends a typed code to the host and remembers for a while that the other side may be deciding. A
 * successful reply starts m_asked, and hasAsked reports nothing but that timer; its end, an error
 * from the host or a new code ends the asking.
 */
#include "CodeDazozevViewModel.h"

#include "code_dazozev/code_entry/CodeDigits.h"
#include "code_dazozev/incoming/CodeDazozevBloc.h"
#include "l10n/AppLocalizations.h"

#include <chrono>

using namespace std::chrono_literals;

CodeDazozevViewModel::CodeDazozevViewModel(BinaryMessenger &host, const CodeDazozevBloc *own)
    : m_fromHost(host, QStringLiteral("com.ostrane.viewer/codeDazozev")),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/codeDazozevCb")), m_own(own)
{
    m_fromHost.on("outboundEnableChanged", [this](bool enabled, bool viaPolicy) {
        m_isParamEnabled = enabled;
        m_isDisabledViaPolicy = viaPolicy;
        emit enabledChanged();
    });
    m_fromHost.on("showSelfDazozevionError", [this] {
        endAsking();
        emit showSelfDazozevionError();
    });
    m_fromHost.on("showInvalidCodeError", [this] { endAsking(); });
    m_asked.setSingleShot(true);
    m_asked.setInterval(2min);
    // A single-shot timer is inactive before it emits timeout, so hasAsked is false by now.
    connect(&m_asked, &QTimer::timeout, this, &CodeDazozevViewModel::hasAskedChanged);
}

void CodeDazozevViewModel::startDazozevion(const QString &code)
{
    if (!m_isParamEnabled || !CodeDigits::isComplete(code))
        return;
    // An empty ownCode never matches, since code has nine digits here.
    const bool isOwnCode = m_own && m_own->ownCode() == code;
    // The earlier attempt goes with its context, so a late reply to it can't start the timer for
    // this one.
    endAsking();
    m_attempt = std::make_unique<QObject>();
    m_toHost.order(QLatin1StringView("codeDazozev"), values(QStringLiteral("[codeconnect:%1]").arg(code), isOwnCode),
                   AppLocalizations::current().side_bar_quick_dazozev(), m_attempt.get(),
                   [this](const MethodReply &reply) {
                       if (reply.isSuccess())
                           m_asked.start();
                       emit hasAskedChanged();
                   });
}

// The host may turn a code down before it answers the call.
void CodeDazozevViewModel::endAsking()
{
    m_attempt.reset();
    m_asked.stop();
    emit hasAskedChanged();
}
