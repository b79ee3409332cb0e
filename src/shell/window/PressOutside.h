#pragma once

#include <QObject>

class QQuickWindow;

// A press outside a text field ends the typing there; nothing else takes the focus from one. What else belongs to the
// field, such as a panel with suggestions that its keys lead through, is the item in its property `typingArea`.
class PressOutside : public QObject
{
    Q_OBJECT

public:
    explicit PressOutside(QQuickWindow &window);

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    QQuickWindow &m_window;
};
