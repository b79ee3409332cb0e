#pragma once

#include <QCursor>

// Only a type derived from Qt's button can tell screen readers another role.
#include <private/qquickabstractbutton_p_p.h>

// Anything to press that isn't just a button: a box, a link, a choice. Qt tells screen readers that each of its buttons
// is one, whatever their `Accessible.role` says, so the role is said here.
class LumoPressable : public QQuickAbstractButton
{
    Q_OBJECT
    QML_ELEMENT
    // One of the roles of `Accessible`.
    Q_PROPERTY(int accessibleRole MEMBER m_role NOTIFY accessibleRoleChanged)
    // Whether a double click is something of its own. Otherwise it is two clicks.
    Q_PROPERTY(bool doubleTappable MEMBER m_doubleTappable NOTIFY doubleTappableChanged)
public:
    explicit LumoPressable(QQuickItem *parent = nullptr) : QQuickAbstractButton(parent)
    {
        setFocusPolicy(Qt::TabFocus);
        setHoverEnabled(true);
        setCursor(Qt::PointingHandCursor);
    }

signals:
    void accessibleRoleChanged();
    void doubleTappableChanged();

protected:
    // What a press changes is the owner's to say.
    void nextCheckState() override {}

    void itemChange(ItemChange change, const ItemChangeData &data) override
    {
        if (change == ItemEnabledHasChanged)
            setCursor(isEnabled() ? Qt::PointingHandCursor : Qt::ArrowCursor);
        QQuickAbstractButton::itemChange(change, data);
    }

    void mouseDoubleClickEvent(QMouseEvent *event) override
    {
        if (m_doubleTappable)
            QQuickAbstractButton::mouseDoubleClickEvent(event);
        else
            QQuickControl::mouseDoubleClickEvent(event);
    }

    // The arrow keys lead through a group of radio buttons, and choose.
    void keyPressEvent(QKeyEvent *event) override
    {
        const bool forward = event->key() == Qt::Key_Down || event->key() == Qt::Key_Right;
        const bool isArrow = forward || event->key() == Qt::Key_Up || event->key() == Qt::Key_Left;
        if (m_role == QAccessible::RadioButton && isArrow)
            chooseNeighbour(forward);
        else
            QQuickAbstractButton::keyPressEvent(event);
    }

    void touchEvent(QTouchEvent *event) override
    {
        // Qt takes the second of two quick taps for a double click as soon as anybody listens for one.
        if (!m_doubleTappable)
            QQuickAbstractButtonPrivate::get(this)->lastTouchReleaseTimestamp = 0;
        QQuickAbstractButton::touchEvent(event);
    }

    QAccessible::Role accessibleRole() const override { return QAccessible::Role(m_role); }

    // Qt tells its own `checked` when a screen reader starts. Here the owner's value counts.
    void accessibilityActiveChanged(bool active) override
    {
        const QVariant checkable = accessibleProperty("checkable");
        const QVariant checked = accessibleProperty("checked");
        QQuickAbstractButton::accessibilityActiveChanged(active);
        if (checkable.toBool()) {
            setAccessibleProperty("checkable", true);
            setAccessibleProperty("checked", checked);
        }
    }

private:
    void chooseNeighbour(bool forward)
    {
        QList<LumoPressable *> group;
        for (QQuickItem *item : parentItem()->childItems()) {
            auto *choice = qobject_cast<LumoPressable *>(item);
            if (choice && choice->m_role == m_role && choice->isVisible() && choice->isEnabled())
                group += choice;
        }
        LumoPressable *next = group.at((group.indexOf(this) + (forward ? 1 : group.size() - 1)) % group.size());
        next->forceActiveFocus(forward ? Qt::TabFocusReason : Qt::BacktabFocusReason);
        emit next->clicked();
    }

    int m_role = QAccessible::Button;
    bool m_doubleTappable = false;
};
