#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "session/controls/Choice.h"

#include <QQmlEngine>
#include <QVariantMap>

// Which of the remote computer's monitors this session shows, in one window or in several, and the small pictures by which
// people choose another. Monitors count from 0; -1 stands for all of them.
class MonitorSelectModel : public QObject, public Shared<MonitorSelectModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Whether there is anything to choose.
    Q_PROPERTY(bool allowMonitorSelection READ allowMonitorSelection NOTIFY changed)
    Q_PROPERTY(bool hasNextMonitor READ hasNextMonitor NOTIFY changed)
    Q_PROPERTY(int numberOfMonitors READ numberOfMonitors NOTIFY changed)
    Q_PROPERTY(int currentSelection READ currentSelection NOTIFY changed)
    // What the chooser says of the view. It comes into force with the next choice.
    Q_PROPERTY(bool choosesMultiView READ choosesMultiView NOTIFY changed)
    Q_PROPERTY(bool viewModePending READ viewModePending NOTIFY changed)
    Q_PROPERTY(bool isChooserShown READ isChooserShown NOTIFY isChooserShownChanged)
    // The texture of each monitor's picture, by its number.
    Q_PROPERTY(QVariantMap thumbnails READ thumbnails NOTIFY thumbnailsChanged)
public:
    explicit MonitorSelectModel(BinaryMessenger &host);

    static constexpr int allMonitors = -1;

    bool allowMonitorSelection() const { return m_enabled && m_numberOfMonitors > 1; }
    bool hasNextMonitor() const { return currentSelection() != allMonitors && !m_view.shown().isMultiView; }
    int numberOfMonitors() const { return m_numberOfMonitors; }
    int currentSelection() const { return m_view.shown().monitor; }
    bool choosesMultiView() const { return m_view.shown().isMultiView != m_viewModePending; }
    bool viewModePending() const { return m_viewModePending; }
    bool isChooserShown() const { return m_isChooserShown; }
    const QVariantMap &thumbnails() const { return m_thumbnails; }

    Q_INVOKABLE void showChooser();
    Q_INVOKABLE void hideChooser() { m_isChooserShown = false; }
    Q_INVOKABLE void setViewMode(bool isMultiView);
    Q_INVOKABLE void setSelectedMonitor(int monitor);
    // Only while a single one is shown; the first comes after the last.
    Q_INVOKABLE void selectNextMonitor();

signals:
    void changed();
    void thumbnailsChanged();
    void isChooserShownChanged();

private:
    struct View
    {
        int monitor = allMonitors;
        bool isMultiView = false;

        friend bool operator==(const View &, const View &) = default;
    };

    void select(const View &view);

    MethodChannel m_reports;
    MethodChannel m_commands;
    MethodChannel m_pictures;
    MethodChannel m_pictureRequests;
    bool m_enabled = false;
    int m_numberOfMonitors = 0;
    Choice<View> m_view{[this] { emit changed(); }};
    bool m_viewModePending = false;
    QVariantMap m_thumbnails;
    Q_OBJECT_BINDABLE_PROPERTY(MonitorSelectModel, bool, m_isChooserShown, &MonitorSelectModel::isChooserShownChanged)
};
