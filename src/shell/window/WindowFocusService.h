#pragma once

#include "LoomWindowListener.h"
#include "LoomWindowManager.h"

#include <QObject>

// Tells whoever cares that the window has gained or lost the focus.
class WindowFocusService : public QObject, public LoomWindowListener
{
    Q_OBJECT

public:
    explicit WindowFocusService(LoomWindowManager &windowManager) { windowManager.addListener(this); }

    void onWindowFocus() override { emit focusStream(true); }
    void onWindowBlur() override { emit focusStream(false); }

signals:
    void focusStream(bool focused);
};
