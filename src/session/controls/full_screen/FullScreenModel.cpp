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
    const bool on = !isFullScreen();
    m_window.setFullScreen(on, m_isFullScreen.choose(on));
}
