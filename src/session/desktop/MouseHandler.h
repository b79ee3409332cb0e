#pragma once

#include "CDesktopModel.h"

#include "session/windows/MultiWindowManager.h"

#include <QQuickItem>

// Lies over the drawn desktop and passes on what the pointer does there. The wheel and drags are for the remote computer
// too and never scroll the local view.
class MouseHandler : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CDesktopModel *session MEMBER m_session REQUIRED)
    Q_PROPERTY(MultiWindowManager *windows MEMBER m_windows REQUIRED)

public:
    explicit MouseHandler(QQuickItem *parent = nullptr);

protected:
    void mousePressEvent(QMouseEvent *event) override { sendPointer(*event); }
    // Its press has been sent already.
    void mouseDoubleClickEvent(QMouseEvent *) override {}
    void mouseMoveEvent(QMouseEvent *event) override { sendPointer(*event); }
    void mouseReleaseEvent(QMouseEvent *event) override { sendPointer(*event); }
    void hoverEnterEvent(QHoverEvent *event) override { sendPointer(*event); }
    void hoverMoveEvent(QHoverEvent *event) override { sendPointer(*event); }
    void wheelEvent(QWheelEvent *event) override;

private:
    void sendPointer(const QSinglePointEvent &event);
    std::optional<QPointF> toDesktop(const QSinglePointEvent &event) const;

    CDesktopModel *m_session = nullptr;
    MultiWindowManager *m_windows = nullptr;
};
