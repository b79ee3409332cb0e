/*
 * Joins a list model of the test events with the notification service interface, so one object
 * both takes the checks and feeds the listeners. Its streams last as long as it does and are not
 * swapped; switching test mode changes only who writes to them: the base service through
 * m_binding, or the checked entries through publish().
 */
#pragma once

#include "notifications/feed/NotificationListModel.h"
#include "notifications/feed/NotificationService.h"
#include "platform/window/Shared.h"

#include <QAbstractListModel>
#include <QQmlEngine>
#include <QTimer>

#include <memory>
#include <unordered_map>

namespace TestFeaturesNotificationTarget {
Q_NAMESPACE
QML_ELEMENT

enum Value { Bell = 1, ServerStatus = 2 };
// The values are single bits, so Targets can hold both: 1 | 2 is 3, and 0 means shown nowhere.
Q_ENUM_NS(Value)
Q_DECLARE_FLAGS(Targets, Value)
Q_DECLARE_OPERATORS_FOR_FLAGS(Targets)
} // namespace TestFeaturesNotificationTarget

// For testers: in test mode the host's notifications give way to a fixed catalogue, each shown where it is checked for.
// One that is resolved then goes by itself after some seconds, as with a host that repairs it. A row is one of them.
class TestFeaturesNotificationService : public QAbstractListModel,
                                        public NotificationService,
                                        public Shared<TestFeaturesNotificationService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool debug READ debug WRITE setDebug NOTIFY changed)
    Q_PROPERTY(bool allOnBell READ allOnBell NOTIFY changed)
    Q_PROPERTY(bool allOnServerStatus READ allOnServerStatus NOTIFY changed)
public:
    using Target = TestFeaturesNotificationTarget::Value;
    using Shared<TestFeaturesNotificationService>::create;
    using Shared<TestFeaturesNotificationService>::object;

    // `base` is kept by reference and has to outlive this object.
    explicit TestFeaturesNotificationService(NotificationService &base);

    ValueStream<Events> &allEventsStream() override { return m_streams.all; }
    ValueStream<Events> &bellEventsStream() override { return m_streams.bell; }
    ValueStream<Events> &serverStatusEventsStream() override { return m_streams.serverStatus; }
    void resolveEvent(const NotificationData &event) override;

    bool debug() const { return m_debug; }
    void setDebug(bool on);
    bool allOnBell() const { return isCheckedForAll(TestFeaturesNotificationTarget::Bell); }
    bool allOnServerStatus() const { return isCheckedForAll(TestFeaturesNotificationTarget::ServerStatus); }
    Q_INVOKABLE void setChecked(int row, TestFeaturesNotificationTarget::Value target, bool checked);
    Q_INVOKABLE void setAllChecked(TestFeaturesNotificationTarget::Value target, bool checked);

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void changed();

private:
    enum Role { Id = Qt::UserRole, Kind, OnBell, OnServerStatus };
    // An event and where it is checked to appear; with no flag set, publish() leaves it out of all
    // three streams.
    struct Entry
    {
        NotificationData event;
        TestFeaturesNotificationTarget::Targets checked;
    };

    static QList<Entry> testFeaturesNotificationCatalogue();

    bool isCheckedForAll(Target target) const;
    void bindBase();
    void publish();
    // Runs when a repair's time is up, and does nothing if the timer for `id` has been taken away
    // by then.
    void finishResolving(const QString &id);

    NotificationService &m_base;
    NotificationStreams m_streams;
    QList<Entry> m_entries;
    // Only while the host's notifications are passed on.
    std::unique_ptr<QObject> m_binding;
    // Keyed by event id. A QTimer can be neither copied nor moved, and the map's nodes let it stay
    // in place; erasing an entry destroys the timer and so stops it.
    std::unordered_map<QString, QTimer> m_resolving;
    bool m_debug = false;
};
