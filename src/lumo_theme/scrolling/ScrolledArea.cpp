#include "ScrolledArea.h"

#include <QQuickWindow>
#include <QSGRectangleNode>

namespace {

// Nothing that could be seen, and yet a part of the picture.
class Cover : public QQuickItem
{
public:
    explicit Cover(QQuickItem *view) : QQuickItem(view) { setFlag(ItemHasContents); }

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override
    {
        auto *node = old ? static_cast<QSGRectangleNode *>(old) : window()->createRectangleNode();
        node->setColor(Qt::transparent);
        node->setRect(boundingRect());
        // Its rectangle is the same as before, and yet belongs to what changed.
        node->markDirty(QSGNode::DirtyGeometry);
        return node;
    }
};

} // namespace

void ScrolledArea::drawAnew(QQuickItem &view)
{
    const QQuickWindow *window = view.window();
    if (!window || window->rendererInterface()->graphicsApi() != QSGRendererInterface::Software)
        return;
    if (!m_cover)
        m_cover = new Cover(&view);
    m_cover->setSize(view.size());
    m_cover->update();
}
