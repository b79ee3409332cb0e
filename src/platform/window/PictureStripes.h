#pragma once

#include <QImage>
#include <QRegion>
#include <QSGNode>
#include <QSizeF>

#include <vector>

class QQuickWindow;
class QSGImageNode;

// A picture as the software renderer draws it fastest: in stripes of the size that they have on the screen. Only those
// that changed are scaled and drawn again.
class PictureStripes : public QSGNode
{
public:
    // `changed` are the picture's rows that differ from the last one's, unless it's another picture.
    void show(QQuickWindow &window, const QImage &picture, bool isAnother, const QRegion &changed, QSizeF size,
              bool smooth);

private:
    struct Stripe
    {
        QSGImageNode *node;
        // Lies where the host has written it, and keeps the host from writing there.
        bool isHosts;
    };

    void makeStripes(QQuickWindow &window);

    std::vector<Stripe> m_stripes;
    QSize m_drawn;
    QSize m_picture;
    QSizeF m_size;
    bool m_smooth = true;
};
