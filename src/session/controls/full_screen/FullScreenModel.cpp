#include "FullScreenModel.h"

#include "shell/window/LoomWindowManager.h"

FullScreenModel::FullScreenModel(LoomWindowManager &window) : m_window(window)
{
    window.addListener(this);
}

FullScreenModel::~FullScreenModel()
{
    m_window.removeListener(this);
}

void FullScreenModel::toggleFullScreen()
{
    setFullScreen(!m_isFullScreen);
    m_window.setFullScreen(m_isFullScreen, {}, [this] { setFullScreen(m_isReallyFullScreen); });
}

void FullScreenModel::follow(bool on)
{
    m_isReallyFullScreen = on;
    setFullScreen(on);
}

void FullScreenModel::setFullScreen(bool on)
{
    if (m_isFullScreen == on)
        return;
    m_isFullScreen = on;
    emit isFullScreenChanged();
}
