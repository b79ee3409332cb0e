#pragma once

#include "widgets/text/SpokenPart.h"

#include <QPointer>

class LumoIcon;
class QQuickAbstractButton;
class QQuickRectangle;
class QQuickTapHandler;

// A small button of a device. Until `active` says that the pointer or the keyboard is near it's a mere picture, which
// only a finger can press: there are many of them.
class TrailingButton : public QQuickItem, public SpokenPart
{
    Q_OBJECT
public:
    explicit TrailingButton(QQuickItem *parent);

    void setIcon(const QString &name);
    void setIconSize(qreal size);
    void setText(const QString &text);
    // What a press is recorded as; without it none is.
    void setEventName(const QString &name) { m_eventName = name; }
    // Tinted at all times, not just under the pointer.
    void setHighlighted(bool highlighted);
    void setActive(bool active);

    QAccessible::Role spokenRole() const override { return QAccessible::Button; }
    QString spokenName() const override { return m_text; }
    void pressSpoken() override { emit tapped(); }

signals:
    void tapped();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void makeButton();
    void followFinger();
    void paint();
    void arrange();

    QString m_text;
    QString m_eventName;
    bool m_isHighlighted = false;
    bool m_isActive = false;
    LumoIcon *m_icon;
    QQuickRectangle *m_ground = nullptr;
    QQuickTapHandler *m_finger;
    // The real button, while it's active.
    QPointer<QQuickAbstractButton> m_button;
};
