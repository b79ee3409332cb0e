/*
 * Drives one state from the host's calls, the availability, the focus, the server and a person's
 * press. What allows codes leads to turnOn, what forbids them to turnOff, and start and makeNoMore
 * tell the host to begin or to stop. The code itself comes later through showCode, and a ticker
 * counts it down until tick or expire takes it away. Each change goes through setState, which
 * tells the views.
 */
#include "CodeDazozevBloc.h"

#include "CodeDazozevAvailability.h"

#include "l10n/AppLocalizations.h"
#include "my_device/server/ServerStartStopService.h"
#include "shell/base/Texts.h"
#include "shell/window/WindowFocusService.h"

#include <QScopedValueRollback>

using Kind = CodeDazozevState::Kind;

CodeDazozevBloc::CodeDazozevBloc(BinaryMessenger &host, CodeDazozevAvailability &availability,
                                 WindowFocusService &focus, ServerStartStopService &server)
    : m_availability(availability), m_server(server),
      m_channel(host, QStringLiteral("com.ostrane.dazozev/codeDazozevCodeCh")), m_ticker([this] { tick(); })
{
    m_channel.on("codeDazozevGenerated", [this](const QString &code, int seconds) { showCode(code, seconds); });
    m_channel.on("codeDazozevCodeExpired", [this] { expire(); });
    // People read a text of our own.
    m_channel.on("codeDazozevError", [this](const QString &) { showError(); });

    // An error stays until a person presses or something turns codes off: reports alone don't turn
    // them on again.
    connect(&availability, &CodeDazozevAvailability::enabledReported, this, [this](bool enabled) {
        if (!enabled)
            turnOff();
        else if (!m_state.hasError())
            turnOn();
    });
    connect(&availability, &CodeDazozevAvailability::featureEnabledReported, this, [this](bool enabled) {
        if (!enabled && m_state.isOn())
            turnOff();
        else if (enabled && m_state.turnedOn && !m_state.hasError())
            turnOn();
    });
    connect(&focus, &WindowFocusService::focusStream, this, &CodeDazozevBloc::setFocused);
    connect(&server, &ServerStartStopService::runningReported, this, [this](bool isRunning) {
        if (!isRunning)
            turnOff();
        else if (!m_state.hasError())
            turnOn();
    });
    connect(&server, &ServerStartStopService::failed, this, [this](ServerStartStopService::Error error) {
        if (error == ServerStartStopService::Error::ServerDazozevionFailed)
            turnOff();
    });
}

void CodeDazozevBloc::toggleOnOff()
{
    const QScopedValueRollback asked(m_isAskedFor, true);
    if (m_state.isOn())
        turnOff();
    else
        turnOn();
}

void CodeDazozevBloc::turnOn()
{
    if (!m_server.isRunning()) {
        m_ticker.dispose();
        setState({.kind = Kind::RequiresServerStarted, .turnedOn = true});
    } else if (m_availability.enabled() && !m_state.isOn()) {
        // Not reached while already on, so a repeated report doesn't start a second time. Without
        // the focus, awaitsFocus leaves the start to setFocused.
        setState({.kind = Kind::Enabled, .turnedOn = true, .awaitsFocus = !m_isFocused});
        if (m_isFocused)
            start();
    }
}

void CodeDazozevBloc::turnOff()
{
    // The state goes first, so whoever hears withdrawn finds codes off already. It also clears
    // turnedOn, so a later report of the feature alone doesn't bring them back.
    setState({});
    stop();
}

void CodeDazozevBloc::showCode(const QString &code, int secondsRemaining)
{
    // Kept even while off, as CodeDazozevViewModel compares a typed code with it.
    m_ownCode = code;
    if (!m_state.isOn())
        return;
    if (!isDigitsOnly(code))
        return stop();
    // A copy, so that turnedOn and awaitsFocus carry over to the new state.
    CodeDazozevState state = m_state;
    state.kind = Kind::HasCode;
    state.code = code;
    state.secondsRemaining = secondsRemaining;
    setState(state);
    m_lifetime = secondsRemaining;
    m_shownSince.start();
    m_ticker.start();
}

void CodeDazozevBloc::expire()
{
    m_ownCode.clear();
    if (m_state.hasCode())
        setState(withoutCode());
    emit withdrawn();
}

void CodeDazozevBloc::showError()
{
    setState({.kind = Kind::Error});
    stop();
}

void CodeDazozevBloc::setFocused(bool focused)
{
    m_isFocused = focused;
    if (!m_state.isOn())
        return;
    // While codes are on, only the host's yes clears awaitsFocus, so a start that failed is tried
    // again the next time the focus comes.
    if (focused && m_state.awaitsFocus) {
        start();
    } else if (!focused) {
        CodeDazozevState state = m_state;
        state.awaitsFocus = true;
        setState(state);
        // Whoever is being asked about may wait while people find out who that is.
        makeNoMore();
    }
}

void CodeDazozevBloc::tick()
{
    CodeDazozevState state = m_state;
    // By the clock, since a busy window misses ticks.
    state.secondsRemaining = m_lifetime - int(m_shownSince.elapsed() / 1000);
    // With a lifetime of 300, 12.4 seconds give 288 and 300.5 give 0, so the code leaves the
    // screen at 301. m_ownCode stays, since it is expire that clears it.
    if (state.secondsRemaining < 0)
        state = withoutCode();
    setState(state);
}

CodeDazozevState CodeDazozevBloc::withoutCode() const
{
    return {.kind = Kind::Enabled, .turnedOn = m_state.turnedOn, .awaitsFocus = m_state.awaitsFocus};
}

void CodeDazozevBloc::start()
{
    if (!m_server.isRunning())
        return;
    m_starting = std::make_unique<QObject>();
    // m_isAskedFor may be false again by the time the host answers, so its value is captured now.
    send(QLatin1StringView("startCodeDazozev"), m_starting.get(), [this, wasAskedFor = m_isAskedFor](bool isDone) {
        if (isDone && m_state.awaitsFocus) {
            CodeDazozevState state = m_state;
            state.awaitsFocus = false;
            setState(state);
        } else if (!isDone && wasAskedFor) {
            // Back to where people can try again.
            setState({.kind = Kind::Error});
        }
    });
}

void CodeDazozevBloc::makeNoMore()
{
    // Drops a start still unanswered, or its late yes would clear awaitsFocus though the focus is
    // gone.
    m_starting.reset();
    if (m_server.isRunning())
        send(QLatin1StringView("stopCodeDazozev"), this);
}

void CodeDazozevBloc::send(QLatin1StringView method, QObject *context, const std::function<void(bool)> &answered)
{
    const auto answer = [=](const MethodReply &reply) {
        if (!reply.isSuccess())
            qWarning("The host has refused %s: '%s'.", method.data(), qPrintable(reply.errorMessage()));
        answered(reply.isSuccess());
    };
    if (m_isAskedFor)
        m_channel.order(method, {}, AppLocalizations::current().side_bar_quick_dazozev(), context, answer);
    else
        m_channel.call(method, {}, context, answer);
}

void CodeDazozevBloc::stop()
{
    makeNoMore();
    emit withdrawn();
}

void CodeDazozevBloc::setState(const CodeDazozevState &state)
{
    // tick changes the time without asking whether there is a code, so it mustn't go on once the
    // code is gone.
    if (!state.hasCode())
        m_ticker.dispose();
    m_state = state;
    emit stateChanged();
}
