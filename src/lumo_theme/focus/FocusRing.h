#pragma once

#include <QObject>
#include <QPointer>

class QQuickItem;
class QQuickRectangle;

// Shows people who use the keyboard where they are: one outline for the whole program, around the control that has the
// focus. Which of them it is worth showing on is the control's own `visualFocus`.
//
// A control may choose its look: `focusRing: false` for none, `focusInside: true` where its neighbours touch it,
// `focusRadius` for corners other than its background's.
class FocusRing : public QObject
{
    Q_OBJECT
public:
    explicit FocusRing(QObject *parent = nullptr);
    ~FocusRing() override;

public slots:
    void showOrHide();

private:
    void follow(QObject *focused);
    void makeRing();

    QPointer<QQuickItem> m_focused;
    // Had the ring until a popup opened, which gives the focus back.
    QList<QPointer<QQuickItem>> m_left;
    QPointer<QQuickRectangle> m_ring;
};
