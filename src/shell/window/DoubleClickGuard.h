#pragma once

#include <QObject>
#include <QPointF>
#include <QPointer>

class QPointerEvent;
class QQuickItem;
class QQuickWindow;

// Who double-clicks a button or an entry that goes or moves away with the first click doesn't mean what lies there then:
// the second click counts for nothing.
class DoubleClickGuard : public QObject
{
    Q_OBJECT

public:
    explicit DoubleClickGuard(QQuickWindow &window);

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    bool isSecondOfGone(const QPointerEvent &press) const;
    void remember(const QPointerEvent &release);

    QQuickWindow &m_window;
    // The last click, and who got it.
    QPointF m_position;
    quint64 m_time = 0;
    bool m_hadTarget = false;
    QPointer<QQuickItem> m_target;
    bool m_isDropping = false;
};
