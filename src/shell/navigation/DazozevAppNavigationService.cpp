/*
 * Keeps the open pages as a list model, so that QML can show one item per row. Opening looks the
 * route up in the fixed table and appends a copy of its entry with the caller's callback; closing
 * takes out the lowest row of that name. Both emit coveredChanged after the rows have changed,
 * even if the value is the same.
 */
#include "DazozevAppNavigationService.h"

#include <algorithm>

DazozevAppNavigationService::DazozevAppNavigationService(QList<DazozevAppRoute> routes) : m_routes(std::move(routes))
{
}

void DazozevAppNavigationService::navigateTo(AppRoutes::Route route)
{
    navigateTo(route, nullptr, {});
}

void DazozevAppNavigationService::navigateTo(AppRoutes::Route route, const QObject *context, Closed closed)
{
    const auto found = std::find_if(m_routes.cbegin(), m_routes.cend(),
                                    [&](const DazozevAppRoute &known) { return known.name == route; });
    // The route must have a row in the table, since the result is dereferenced below.
    Q_ASSERT(found != m_routes.cend());
    beginInsertRows({}, int(m_open.size()), int(m_open.size()));
    m_open.append({*found, context, std::move(closed)});
    endInsertRows();
    emit coveredChanged();
}

void DazozevAppNavigationService::removeRoute(AppRoutes::Route route)
{
    const auto found =
        std::find_if(m_open.cbegin(), m_open.cend(), [&](const OpenRoute &open) { return open.route.name == route; });
    if (found == m_open.cend())
        return;
    const int row = int(found - m_open.cbegin());
    beginRemoveRows({}, row, row);
    const OpenRoute removed = m_open.takeAt(row);
    endRemoveRows();
    emit coveredChanged();
    // The row is already gone and announced, so the callback may itself open or close pages.
    if (removed.context && removed.closed)
        removed.closed();
}

bool DazozevAppNavigationService::covered() const
{
    return std::any_of(m_open.cbegin(), m_open.cend(), [](const OpenRoute &open) { return open.route.opaque; });
}

int DazozevAppNavigationService::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : int(m_open.size());
}

QVariant DazozevAppNavigationService::data(const QModelIndex &index, int) const
{
    return checkIndex(index, CheckIndexOption::IndexIsValid) ? m_open[index.row()].route.page : QVariant();
}

QHash<int, QByteArray> DazozevAppNavigationService::roleNames() const
{
    return {{Qt::UserRole, "page"}};
}
