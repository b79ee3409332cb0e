#pragma once

#include "WidgetTree.h"

#include "platform/link/MethodChannel.h"

#include <QElapsedTimer>
#include <QObject>
#include <QPointingDevice>

#include <memory>
#include <optional>

class QQuickItem;
class QQuickWindow;

// Operates the window as a user would, on the host's word: presses widgets, types into them and tells what they show.
// Each outcome goes to the host as a call of its own. A command that can't be carried out is told on the console.
class FlutterCommsDriver : public QObject
{
    Q_OBJECT

public:
    FlutterCommsDriver(BinaryMessenger &messenger, QQuickWindow &window);

private:
    using Done = std::function<void()>;
    // `done` runs once, later for what takes its time.
    void carryOut(const MethodCall &command, const Done &done);
    // Runs the step; what is wrong with it goes to the console.
    void attempt(const QString &command, const Done &done, const std::function<void()> &step);

    // These give false when nothing is there to do it with.
    bool tap(const QString &path);
    bool rightClick(const QString &path);
    bool setText(const QString &path, const QString &text);
    bool pressEnter(const QString &path);
    QString state(const QString &path) const;

    // Null when nothing matches; more than one match is an error.
    QQuickItem *findOne(const QString &path) const;
    QQuickItem *findEditableText(const QString &path) const;
    // The middle of the widget, where it can be pressed; nothing while it has no size or lies outside the window.
    std::optional<QPointF> findPlace(const QString &path) const;
    void whenSettled(const std::function<void()> &then);
    void sendFound(bool found);

    QQuickWindow &m_window;
    WidgetTree m_widgets;
    MethodChannel m_commands;
    MethodChannel m_results;
    std::unique_ptr<QPointingDevice> m_touchScreen;
    QElapsedTimer m_clock;
};
