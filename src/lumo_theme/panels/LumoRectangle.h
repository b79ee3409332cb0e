#pragma once

#include <private/qquickrectangle_p.h>

class NinePatch;

// A rectangle with an outline, or a line: both equally wide everywhere. Without a GPU Qt draws in whole logical pixels,
// which comes out crooked on a screen that has one and a half pixels to each.
class LumoRectangle : public QQuickRectangle
{
    Q_OBJECT
    QML_ELEMENT
public:
    using QQuickRectangle::QQuickRectangle;

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *data) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QSGNode *paintExactly(NinePatch *node, qreal scale);

    bool m_isExact = false; // the current node
};
