#pragma once

#include "DazozevAppRoute.h"

#include "platform/window/Shared.h"

#include <QAbstractListModel>
#include <QPointer>
#include <QQmlEngine>

#include <functional>

// Opens and closes the main window's named pages: a row for each open one, the topmost last.
class DazozevAppNavigationService : public QAbstractListModel, public Shared<DazozevAppNavigationService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool covered READ covered NOTIFY coveredChanged)
public:
    explicit DazozevAppNavigationService(QList<DazozevAppRoute> routes);

    // `closed` runs when the page has been closed, unless `context` has gone by then.
    using Closed = std::function<void()>;
    void navigateTo(AppRoutes::Route route, const QObject *context, Closed closed);
    Q_INVOKABLE void navigateTo(AppRoutes::Route route);
    // Closes the one that was opened first, wherever it lies. Without one, nothing happens.
    Q_INVOKABLE void removeRoute(AppRoutes::Route route);

    // Nothing of the window's own page can be seen.
    bool covered() const;

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void coveredChanged();

private:
    struct OpenRoute
    {
        DazozevAppRoute route;
        QPointer<const QObject> context;
        Closed closed;
    };

    QList<DazozevAppRoute> m_routes;
    QList<OpenRoute> m_open;
};
