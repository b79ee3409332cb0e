#pragma once

#include <QImage>
#include <QQuickWindow>
#include <QSGNode>

#include <array>
#include <memory>

class QSGImageNode;

// A picture whose corners keep their size while the rest stretches. Qt has a node for that, but without a GPU it forgets
// that a screen may have several pixels to one of ours.
class NinePatch : public QSGNode
{
public:
    explicit NinePatch(QQuickWindow &window);
    ~NinePatch() override;

    // The corners are squares of that side, in logical pixels like the bounds.
    void setPicture(const QImage &picture, qreal corner);
    void setBounds(const QRectF &bounds);

private:
    QQuickWindow &m_window;
    std::unique_ptr<QSGTexture> m_texture;
    std::array<QSGImageNode *, 9> m_pieces;
    qreal m_corner = 0;
};
