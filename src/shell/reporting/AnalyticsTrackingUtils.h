#pragma once

#include "shell/base/Debouncer.h"

#include <QJSValue>
#include <QQmlEngine>

#include <map>
#include <unordered_map>

class AnalyticsService;

// Every press goes through here: it is recorded under its name, then carried out. Of a burst of presses of the same
// name on the same item only the first in a second counts, so that an impatient click does nothing twice.
class AnalyticsTrackingUtils : public QObject
{
    Q_OBJECT
    QML_NAMED_ELEMENT(Analytics)
    QML_SINGLETON
public:
    explicit AnalyticsTrackingUtils(AnalyticsService &analytics,
                                    Debouncer::Clock clock = &std::chrono::steady_clock::now);
    static AnalyticsTrackingUtils *create(QQmlEngine *, QJSEngine *);

    // The name is `eventName` or, when that is empty, `key`, the item's automation key. Without a name nothing is
    // recorded; without a name or an item (`context`) every press counts.
    void trackAndExecute(const QString &eventName, const QString &key, const Debouncer::Action &action,
                         QObject *context = nullptr);
    void trackDoubleTapAndExecute(const QString &eventName, const QString &key, const Debouncer::Action &action,
                                  QObject *context);

    // The same for components: their press handlers call one of these and leave the rest to the callback.
    Q_INVOKABLE void press(QObject *item, const QString &eventName, const QString &key, const QJSValue &callback);
    Q_INVOKABLE void doubleTap(QObject *item, const QString &eventName, const QString &key, const QJSValue &callback);
    Q_INVOKABLE void openView(const QString &viewName);
    // Empty before the first one.
    Q_INVOKABLE QString lastView() const;
    Q_INVOKABLE void pressUnfiltered(const QString &eventName, const QString &key, const QJSValue &callback);

private:
    void track(const QString &name, const Debouncer::Action &action, QObject *context);
    Debouncer &debouncer(QObject *context, const QString &name);
    Debouncer::Action calling(const QJSValue &callback);

    AnalyticsService &m_analytics;
    Debouncer::Clock m_clock;
    std::unordered_map<const QObject *, std::map<QString, Debouncer>> m_debouncers;
};
