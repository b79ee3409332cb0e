#pragma once

#include <QElapsedTimer>
#include <QQuickItem>

// A group of items, its children, that wants to know when somebody presses elsewhere: `onPressedElsewhere: close()`. The
// press still does there what it does. What has popped up, such as a menu of the group's own, isn't elsewhere.
class PressRegion : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT

public:
    explicit PressRegion(QQuickItem *parent = nullptr);

signals:
    void pressedElsewhere();

protected:
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    QElapsedTimer m_age;
};
