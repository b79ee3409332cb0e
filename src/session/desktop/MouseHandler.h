#pragma once

#include "CDesktopModel.h"

#include "session/windows/MultiWindowManager.h"

#include <QPointer>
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
    ~MouseHandler() override;

    // Nothing stays pressed on the remote computer when its user has to turn to something else.
    Q_INVOKABLE void releaseButtons();

signals:
    void pressed();

protected:
    void mousePressEvent(QMouseEvent *event) override;
    // Its press has been sent already.
    void mouseDoubleClickEvent(QMouseEvent *) override {}
    void mouseMoveEvent(QMouseEvent *event) override { sendPointer(*event); }
    void mouseReleaseEvent(QMouseEvent *event) override { sendPointer(*event); }
    void hoverEnterEvent(QHoverEvent *event) override { hoverMoveEvent(event); }
    void hoverMoveEvent(QHoverEvent *event) override;
    void wheelEvent(QWheelEvent *event) override;
    void mouseUngrabEvent() override { releaseButtons(); }

private:
    void sendPointer(const QSinglePointEvent &event);
    std::optional<QPointF> toDesktop(const QSinglePointEvent &event) const;

    QPointer<CDesktopModel> m_session;
    MultiWindowManager *m_windows = nullptr;
    // As the remote computer knows them.
    Qt::MouseButtons m_pressed;
    std::optional<QPointF> m_position;
    // Still held here, and released there.
    Qt::MouseButtons m_abandoned;
};
