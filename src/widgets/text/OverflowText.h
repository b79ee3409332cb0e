#pragma once

#include "lumo_theme/text/LumoText.h"

#include <QPointer>

// One line, which ends in an ellipsis when it has no room. The pointer then shows all of it. What that takes is made when
// the pointer first comes: lists are full of such texts.
class OverflowText : public LumoText
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit OverflowText(QQuickItem *parent = nullptr);

protected:
    void hoverEnterEvent(QHoverEvent *event) override;
    void hoverLeaveEvent(QHoverEvent *event) override;

private:
    void followText();
    void hideAll();

    QPointer<QObject> m_tooltip;
};
