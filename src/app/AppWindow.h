#pragma once

#include <memory>

class QQmlEngine;
class QQuickWindow;

// The native window, made hidden and empty before anything that it shows. It isn't written in QML because it would have
// to wait for the types that its content needs.
std::unique_ptr<QQuickWindow> makeAppWindow(QQmlEngine &engine);
