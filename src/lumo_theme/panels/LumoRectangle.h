#pragma once

#include <private/qquickrectangle_p.h>

class NinePatch;
class QSGImageNode;
struct WholeShape;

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
    enum class Way {
        ByQt,
        Picture, // small ones, of which most pages have many
        Exact, // where Qt would draw crooked lines
    };
    WholeShape wholeShape(int scale) const;
    QSGNode *paintPicture(QSGImageNode *node, const WholeShape &shape) const;
    QSGNode *paintExactly(NinePatch *node, qreal scale);

    Way m_way = Way::ByQt; // of the current node
};
