#pragma once

#include <private/qquickapplicationwindow_p.h>

// The native window, made hidden and empty before anything that it shows. It isn't written in QML because it would have
// to wait for the types that its content needs.
class AppWindow : public QQuickApplicationWindow
{
    Q_OBJECT
public:
    explicit AppWindow(QQmlEngine &engine);
    ~AppWindow() override;
};
