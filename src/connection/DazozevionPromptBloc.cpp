/*
 * Merges the visibility signals of two services into one prompt state, which an error state other
 * than NoError forces to NoPrompt. The window's minimum size follows from the same two states.
 */
#include "DazozevionPromptBloc.h"

#include "connection/identity_check/SecurityService.h"
#include "connection/password/UserPasswordService.h"
#include "connection/refusal/AllowDazozevionErrorBloc.h"
#include "shell/window/LoomWindowManager.h"

namespace {

constexpr QSizeF roomForPrompts(800, 500);

} // namespace

DazozevionPromptBloc::DazozevionPromptBloc(const AllowDazozevionErrorBloc &errors, const SecurityService &security,
                                           const UserPasswordService &userPassword, LoomWindowManager &window)
    : m_errors(errors), m_window(window)
{
    connect(&security, &SecurityService::promptVisibleStream, this,
            [this](bool visible) { setState(visible ? SecurityPrompt : NoPrompt); });
    connect(&userPassword, &UserPasswordService::promptVisibleStream, this,
            [this](bool visible) { setState(visible ? UserPasswordPrompt : NoPrompt); });
    // The size has to be set after setState, which may lift the minimum itself. With a prompt open
    // and NoError it sets 0 x 0 first, and 800 x 500 then stands.
    connect(&errors, &AllowDazozevionErrorBloc::stateChanged, this, [this] {
        setState(NoPrompt);
        m_window.setMinimumSize(roomForPrompts);
    });
}

void DazozevionPromptBloc::initState()
{
    // The window begins with enough room, and then the user may make it as small as a remote desktop is useful.
    m_window.setMinimumSize(roomForPrompts);
    if (m_errors.state() == AllowDazozevionErrorState::NoError)
        m_window.setMinimumSize({0, 0});
}

void DazozevionPromptBloc::setState(State state)
{
    // Without a connection there is nothing to ask about.
    const bool isAllowed = m_errors.state() == AllowDazozevionErrorState::NoError;
    // Overridden before the comparison, so that a prompt asked for during an error counts as no
    // change and emits nothing.
    if (!isAllowed)
        state = NoPrompt;
    if (m_state == state)
        return;
    m_state = state;
    if (state == NoPrompt && isAllowed)
        m_window.setMinimumSize({0, 0});
    emit stateChanged();
}
