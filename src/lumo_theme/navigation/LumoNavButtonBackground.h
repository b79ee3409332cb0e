#pragma once

#include "lumo_theme/buttons/LumoButtonBackground.h"

class QQuickAbstractButton;

// The surface of a navigation button, which it gets its state from. Here hovering wins over the focus.
class LumoNavButtonBackground : public LumoButtonBackground
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool selected READ isSelected WRITE setSelected NOTIFY selectedChanged)
public:
    explicit LumoNavButtonBackground(QQuickItem *parent = nullptr);

    bool isSelected() const { return m_selected; }
    void setSelected(bool selected);

signals:
    void selectedChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void follow(QQuickAbstractButton *button);
    void paintState();

    QQuickAbstractButton *m_button = nullptr;
    bool m_selected = false;
};
