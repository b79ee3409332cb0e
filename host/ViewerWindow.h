#pragma once

#include "Log.h"
#include "Options.h"
#include "Portal.h"
#include "StartUp.h"
#include "Window.h"

#include <QPointF>
#include <QSizeF>

// A window of a session: 0 is the first, others show further monitors. It tells what happens in it.
class ViewerWindow : public Window
{
    Q_OBJECT

public:
    ViewerWindow(const Options &options, const QString &sessionName, int id, QObject *parent);

    int id() const { return m_id; }
    // As the window told them, in logical pixels.
    QSize surface() const { return m_surface.toSize(); }
    qreal pixelRatio() const { return m_pixelRatio; }
    QPoint position() const { return m_position.toPoint(); }
    QPoint scrolled() const { return m_scrolled.toPoint(); }

    void setTitle(const QString &title) { m_desktopWindow.call(QLatin1StringView("setTitle"), title); }
    void resize(QSize size);
    void move(QPoint position);
    // What the session's windows know of each other; numbers only.
    void relay(const char *method, const QList<int> &numbers);
    void showTexture(const QList<int> &numbers);

signals:
    // Its handlers are in place, and it may be shown.
    void started();
    void surfaceChanged();
    // The window, or the desktop in it.
    void moved();
    void focused();
    void sessionClosed();
    void pointerMoved(int buttons, QPointF position);
    void wheelTurned(QPointF distance, QPointF position);
    void keysCombined();

private:
    void listen(MethodChannel &channel);
    void take(const MethodCall &call);

    int m_id;
    QSizeF m_surface{0, 0};
    qreal m_pixelRatio = 1;
    QPointF m_position;
    QPointF m_scrolled;

    Log m_log;
    StartUp m_startUp;
    Portal m_portal;
    MethodChannel m_events;
    MethodChannel m_geometry;
    MethodChannel m_creation;
    MethodChannel m_desktop;
    MethodChannel m_keys;
    MethodChannel m_combination;
    MethodChannel m_errors;
    MethodChannel m_desktopWindow;
    MethodChannel m_relay;
    MethodChannel m_texture;
};
