/*
 * Records presses under a name and runs their actions, leaving out quick repeats. The public
 * methods settle the name, wrap a QML callback as an action where there is one, and meet in
 * track(), which records first and acts second. With both an item and a name, the press goes
 * through a Debouncer kept for that pair; otherwise it is carried out at once.
 */
#include "AnalyticsTrackingUtils.h"

#include "AnalyticsService.h"

#include "platform/window/Shared.h"

using namespace std::chrono_literals;

namespace {

constexpr auto debounceWindow = 1s;

QString resolvedName(const QString &eventName, const QString &key)
{
    return eventName.isEmpty() ? key : eventName;
}

} // namespace

AnalyticsTrackingUtils::AnalyticsTrackingUtils(AnalyticsService &analytics, Debouncer::Clock clock)
    : m_analytics(analytics), m_clock(std::move(clock))
{
}

AnalyticsTrackingUtils *AnalyticsTrackingUtils::create(QQmlEngine *, QJSEngine *)
{
    return new AnalyticsTrackingUtils(locate<AnalyticsService>());
}

void AnalyticsTrackingUtils::trackAndExecute(const QString &eventName, const QString &key,
                                             const Debouncer::Action &action, QObject *context)
{
    track(resolvedName(eventName, key), action, context);
}

void AnalyticsTrackingUtils::trackDoubleTapAndExecute(const QString &eventName, const QString &key,
                                                      const Debouncer::Action &action, QObject *context)
{
    const QString name = resolvedName(eventName, key);
    // The suffix gives "save" and "save-onDoubleTap" separate debouncers, so a press doesn't use
    // up the double tap. An empty name stays empty, or the bare suffix would be recorded.
    track(name.isEmpty() ? name : name + QLatin1StringView("-onDoubleTap"), action, context);
}

void AnalyticsTrackingUtils::press(QObject *item, const QString &eventName, const QString &key,
                                   const QJSValue &callback)
{
    trackAndExecute(eventName, key, calling(callback), item);
}

void AnalyticsTrackingUtils::doubleTap(QObject *item, const QString &eventName, const QString &key,
                                       const QJSValue &callback)
{
    trackDoubleTapAndExecute(eventName, key, calling(callback), item);
}

void AnalyticsTrackingUtils::pressUnfiltered(const QString &eventName, const QString &key, const QJSValue &callback)
{
    // Without an item no debouncer is used, so quick repeats all count.
    trackAndExecute(eventName, key, calling(callback));
}

void AnalyticsTrackingUtils::openView(const QString &viewName)
{
    m_analytics.openView(viewName);
}

QString AnalyticsTrackingUtils::lastView() const
{
    return m_analytics.lastView();
}

void AnalyticsTrackingUtils::track(const QString &name, const Debouncer::Action &action, QObject *context)
{
    // It captures by reference, so it mustn't be kept beyond this call.
    const auto recordAndAct = [&] {
        if (!name.isEmpty())
            m_analytics.recordEvent(name);
        action();
    };
    if (context && !name.isEmpty())
        debouncer(context, name).runLeadingEdge(recordAndAct);
    else
        recordAndAct();
}

Debouncer &AnalyticsTrackingUtils::debouncer(QObject *context, const QString &name)
{
    // The connection is made once per item. Its entry must go with the item, as a later one could
    // get the same address and inherit its debouncers; the pointer then serves only as a key.
    const auto [entry, isNew] = m_debouncers.try_emplace(context);
    if (isNew)
        connect(context, &QObject::destroyed, this, [this, context] { m_debouncers.erase(context); });
    // A Debouncer is built only for a new name; a known one keeps its state.
    return entry->second.try_emplace(name, debounceWindow, m_clock).first->second;
}

Debouncer::Action AnalyticsTrackingUtils::calling(const QJSValue &callback)
{
    return [this, callback] {
        if (!callback.isCallable())
            return;
        // A script error comes back as a value here and would pass unnoticed if it weren't thrown
        // again in the engine.
        const QJSValue result = callback.call();
        if (result.isError())
            qjsEngine(this)->throwError(result);
    };
}
