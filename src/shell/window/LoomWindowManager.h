#pragma once

#include "platform/link/MethodChannel.h"

#include <QList>
#include <QObject>
#include <QRectF>

#include <functional>
#include <optional>

class LoomWindowListener;

// Commands to the window that the program runs in, and what happens to it. Sizes and positions are in logical pixels.
class LoomWindowManager : public QObject
{
    Q_OBJECT

public:
    // Gives nothing as long as the window has no screen to be drawn on.
    using PixelRatio = std::function<std::optional<double>()>;
    LoomWindowManager(BinaryMessenger &window, PixelRatio pixelRatio);

    // Runs once the command has been answered, whatever the host says: where a window stands, or whether it has the
    // keyboard, is no reason to go without it. What it uses lives as long as the window.
    using Then = std::function<void()>;
    void setMinimumSize(QSizeF size, Then then = {});
    void setSize(QSizeF size, Then then = {});
    void setPhysicalSize(QSizeF size, Then then = {});
    void setPosition(QPointF position, Then then = {});
    // From -1 (left, top) to 1 (right, bottom); 0 is the centre.
    void setAlignment(QPointF alignment = {}, Then then = {});
    void setTitle(const QString &title, Then then = {});
    // `answer` gets the host's, whatever it says.
    void setFullScreen(bool on, MethodChannel::Waiting answer);
    void show(Then then = {});
    void focus(Then then = {});
    void restore(Then then = {});

    std::optional<double> getPixelRatio() const { return m_pixelRatio(); }
    // One of the two functions runs, unless `context` has gone by then. Without a pixel ratio everything is zero.
    using Failed = std::function<void(const QString &error)>;
    void getGeometry(QObject *context, std::function<void(QRectF)> answer, Failed failed = {});
    void getPosition(QObject *context, std::function<void(QPointF)> answer, Failed failed = {});
    void getSize(QObject *context, std::function<void(QSizeF)> answer, Failed failed = {});

    // One that was added twice is told twice. Both may be called while an event is being handed round.
    void addListener(LoomWindowListener *listener);
    void removeListener(LoomWindowListener *listener);

private:
    using Event = void (LoomWindowListener::*)();
    void forEachListener(Event event);
    void command(const char *method, const QVariant &argument, Then then);
    void scaled(const char *method, double x, double y, Then then);

    MethodChannel m_channel;
    PixelRatio m_pixelRatio;
    // Null where one was removed while an event was being handed round.
    QList<LoomWindowListener *> m_listeners;
    int m_handingRound = 0;
};
