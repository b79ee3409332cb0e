/*
 * Stores the page that the window reports under one key of the state file, and sends it back
 * through sendInitialPage(), or "home" when none is stored.
 */
#include "Pages.h"

#include "StateFile.h"

namespace {
const QString pageKey = QStringLiteral("page");
}

Pages::Pages(BinaryMessenger &window, StateFile &state)
    : m_state(state), m_channel(window, QStringLiteral("com.ostrane.dazozev/appNavigationCh"))
{
    m_channel.onOther([this](const MethodCall &call) {
        if (call.is("saveCurrentPage"))
            m_state.setValue(pageKey, call.reader().readString());
        return QVariant();
    });
}

void Pages::sendInitialPage()
{
    m_channel.call(QLatin1StringView("setInitialPage"), m_state.value(pageKey, QStringLiteral("home")).toString());
}
