#include "ScrolledArea.h"

#include <QQuickWindow>
#include <QSGRectangleNode>

#include <memory>

namespace {

// Nothing that could be seen, and yet a part of the picture.
class Cover : public QQuickItem
{
public:
    explicit Cover(QQuickItem *view) : QQuickItem(view) { setFlag(ItemHasContents); }

protected:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override
    {
        auto node = std::unique_ptr<QSGRectangleNode>(static_cast<QSGRectangleNode *>(old));
        if (!node)
            node.reset(window()->createRectangleNode());
        node->setColor(Qt::transparent);
        node->setRect(boundingRect());
        node->markDirty(QSGNode::DirtyGeometry);
        return node.release();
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
