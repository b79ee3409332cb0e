#pragma once

// The base, which draws it on most screens and has the properties.
#include <private/qquickrectangle_p.h>

class NinePatch;

// A rectangle with an outline, or a line: both equally wide everywhere, also on a screen that has one and a half pixels to
// each logical one, where Qt's own come out crooked or thick and thin in turn.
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
