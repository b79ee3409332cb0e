/*
 * An icon button whose look is plain data: colours, radius and tooltip lie in members, and their
 * setters all go through change(), which stores, repaints and signals in that order. paint() only
 * reads those members and the theme, so a subclass can restyle the button through the setters
 * alone. One signal serves all properties, so a binding to one is evaluated again when another
 * changes.
 */
#pragma once

#include "ButtonTemplate.h"

#include <QColor>

class LumoIcon;
class LumoButtonBackground;

// A button of 32 by 32 that shows only an icon. Its `text` is what it is called for those who can't see it. Tables have one
// in each row, so it is made without QML.
class LumoIconButton : public ButtonTemplate
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tooltip READ tooltip WRITE setTooltip NOTIFY looksChanged)
    Q_PROPERTY(QColor iconColor READ iconColor WRITE setIconColor NOTIFY looksChanged)
    Q_PROPERTY(QColor backgroundColor READ backgroundColor WRITE setBackgroundColor NOTIFY looksChanged)
    // The same unless set.
    Q_PROPERTY(QColor disabledBackgroundColor READ disabledBackgroundColor WRITE setDisabledBackgroundColor NOTIFY
                   looksChanged)
    Q_PROPERTY(QColor outlineColor READ outlineColor WRITE setOutlineColor NOTIFY looksChanged)
    Q_PROPERTY(qreal radius READ radius WRITE setRadius NOTIFY looksChanged)
public:
    explicit LumoIconButton(QQuickItem *parent = nullptr);

    // Its text unless set.
    const QString &tooltip() const { return m_tooltip; }
    void setTooltip(const QString &tooltip) { change(m_tooltip, tooltip); }
    const QColor &iconColor() const { return m_iconColor; }
    void setIconColor(const QColor &color) { change(m_iconColor, color); }
    const QColor &backgroundColor() const { return m_backgroundColor; }
    void setBackgroundColor(const QColor &color) { change(m_backgroundColor, color); }
    const QColor &disabledBackgroundColor() const
    {
        // Validity decides, not transparency: a transparent colour counts as set, while an invalid
        // one makes the button follow its background again.
        return m_disabledBackgroundColor.isValid() ? m_disabledBackgroundColor : m_backgroundColor;
    }
    void setDisabledBackgroundColor(const QColor &color) { change(m_disabledBackgroundColor, color); }
    const QColor &outlineColor() const { return m_outlineColor; }
    void setOutlineColor(const QColor &color) { change(m_outlineColor, color); }
    qreal radius() const { return m_radius; }
    void setRadius(qreal radius) { change(m_radius, radius); }

signals:
    void looksChanged();

protected:
    void componentComplete() override;
    void accessibilityActiveChanged(bool active) override;

private:
    // Stores before painting, since paint() reads the member, and signals last, so that listeners
    // find the new look in place. An equal value ends here, which saves a repaint and stops
    // bindings that set each other from going round.
    template <typename Value> void change(Value &member, const Value &value)
    {
        if (member == value)
            return;
        member = value;
        paint();
        emit looksChanged();
    }
    void paint();
    void toggleTooltip();

    QString m_tooltip;
    QColor m_iconColor;
    QColor m_backgroundColor = Qt::transparent;
    // Invalid means not set.
    QColor m_disabledBackgroundColor;
    QColor m_outlineColor = Qt::transparent;
    qreal m_radius = 0;
    // Both are made in the constructor with the button as parent, so they are there for its whole
    // life.
    LumoIcon *m_icon;
    LumoButtonBackground *m_ground;
};
