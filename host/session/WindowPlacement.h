#pragma once

#include "host/windows/Feature.h"

#include <QPointF>
#include <QSizeF>

// Where a session's window stands, how large its desktop is shown, and what it knows of the session's other windows.
class WindowPlacement : public Feature
{
    Q_OBJECT

public:
    explicit WindowPlacement(FeatureWindow &window);

    // As the window told them, in logical pixels.
    QSize surface() const { return m_surface.toSize(); }
    qreal pixelRatio() const { return m_pixelRatio; }
    int toolbarHeight() const { return m_toolbarHeight; }
    QPoint position() const { return m_position.toPoint(); }
    QPoint scrolled() const { return m_scrolled.toPoint(); }

    void setTitle(const QString &title) { m_commands.call(QLatin1StringView("setTitle"), title); }
    // Asks where the window stands now; told() follows.
    void ask() { m_relay.call(QLatin1StringView("synchroniseWindowData")); }
    // What the session's windows know of each other; numbers only.
    void relay(const char *method, const QList<int> &numbers);
    void showTexture(const QList<int> &numbers);
    void clearTexture() { m_texture.call(QLatin1StringView("clearTextureInfo")); }

signals:
    // Only of the session's second and further windows, which start with this.
    void created();
    void told();
    void surfaceChanged();
    // The window, or the desktop in it.
    void moved();
    void focused();
    void closed();

private:
    HostChannel m_events;
    HostChannel m_commands;
    HostChannel m_geometry;
    HostChannel m_relay;
    HostChannel m_creation;
    HostChannel m_texture;

    QSizeF m_surface{0, 0};
    qreal m_pixelRatio = 1;
    int m_toolbarHeight = 0;
    QPointF m_position;
    QPointF m_scrolled;
};
