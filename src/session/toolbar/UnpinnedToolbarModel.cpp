#include "UnpinnedToolbarModel.h"

#include "platform/storage/StorageManager.h"
#include "shell/window/LoomWindowManager.h"

#include <cmath>

namespace {

constexpr double margin = 20;
// Its own size and the margin.
constexpr double roomAtTheEnd = 70;
constexpr double leastDrag = 4;

double inside(double place, double length)
{
    return std::max(margin, std::min(place, length - roomAtTheEnd));
}

QPointF inside(QPointF place, QSizeF window)
{
    return {inside(place.x(), window.width()), inside(place.y(), window.height())};
}

double afterResize(double place, double proportion, double oldLength, double length)
{
    return place == oldLength - roomAtTheEnd ? length - roomAtTheEnd : proportion * length;
}

double stored(const StorageManager &storage, const char *key, double otherwise)
{
    const double value = storage.getDouble(QString::fromLatin1(key)).value_or(otherwise);
    return std::isfinite(value) ? value : otherwise;
}

} // namespace

UnpinnedToolbarModel::UnpinnedToolbarModel(StorageManager &storage, LoomWindowManager &window)
    : m_storage(storage), m_window(window),
      m_windowSize(stored(storage, "oldWindowWidth", 800), stored(storage, "oldWindowHeight", 500)),
      m_position(stored(storage, "fabPositionX", margin), stored(storage, "fabPositionY", margin)),
      m_proportion(stored(storage, "fabScreenPercentageX", 0), stored(storage, "fabScreenPercentageY", 0))
{
    window.addListener(this);
}

UnpinnedToolbarModel::~UnpinnedToolbarModel()
{
    m_window.removeListener(this);
}

void UnpinnedToolbarModel::fitInto(QSizeF window)
{
    // Not laid out yet.
    if (window.isEmpty())
        return;
    const QPointF place(afterResize(m_position.x(), m_proportion.x(), m_windowSize.width(), window.width()),
                        afterResize(m_position.y(), m_proportion.y(), m_windowSize.height(), window.height()));
    m_windowSize = window;
    setPosition(inside(place, window));
}

void UnpinnedToolbarModel::drag(QPointF to)
{
    if (!m_isDragged && (to - m_position).manhattanLength() < leastDrag)
        return;
    m_isDragged = true;
    fold();
    setPosition(to);
}

void UnpinnedToolbarModel::drop()
{
    m_wasDragged = std::exchange(m_isDragged, false);
    if (!m_wasDragged)
        return;
    setPosition(inside(m_position, m_windowSize));
    m_proportion = {m_position.x() / m_windowSize.width(), m_position.y() / m_windowSize.height()};
    save();
}

void UnpinnedToolbarModel::toggle()
{
    if (std::exchange(m_wasDragged, false))
        return;
    if (!m_isUnfolded)
        m_unfoldsDown = m_position.y() < m_windowSize.height() / 2;
    setUnfolded(!m_isUnfolded);
}

void UnpinnedToolbarModel::setPosition(QPointF position)
{
    if (m_position == position)
        return;
    m_position = position;
    emit positionChanged();
}

void UnpinnedToolbarModel::setUnfolded(bool isUnfolded)
{
    if (m_isUnfolded == isUnfolded)
        return;
    m_isUnfolded = isUnfolded;
    emit unfolded();
}

void UnpinnedToolbarModel::save()
{
    for (const auto &[key, value] : {std::pair("oldWindowWidth", m_windowSize.width()),
                                     {"oldWindowHeight", m_windowSize.height()},
                                     {"fabPositionX", m_position.x()},
                                     {"fabPositionY", m_position.y()},
                                     {"fabScreenPercentageX", m_proportion.x()},
                                     {"fabScreenPercentageY", m_proportion.y()}})
        m_storage.setDouble(QString::fromLatin1(key), value);
}
