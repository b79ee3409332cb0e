#pragma once

#include "Drawing.h"

#include <QColor>
#include <QDateTime>
#include <QObject>
#include <QPointF>
#include <QRect>
#include <QRegion>
#include <QStringList>
#include <QTimer>

class QPainter;

// The desktop of a demo computer. It lives: its clock runs, its windows can be dragged, what is typed appears in a note.
class DesktopScene : public QObject
{
    Q_OBJECT

public:
    DesktopScene(QString name, QColor colour, int monitors = 1);

    // Monitors stand side by side.
    static constexpr QSize monitorSize{1920, 1080};
    QSize size() const { return {monitorSize.width() * m_monitors, monitorSize.height()}; }

    // Only what lies in the area is sure to be drawn.
    void paint(QPainter &painter, const QRect &area) const;

    void startClock();
    Drawing &drawing() { return m_drawing; }
    // In a window for messages, which is there from the first one on.
    void say(const QString &message);
    // Buttons as the window sends them: 1 is the primary one.
    void movePointer(int buttons, QPointF position);
    void scroll(QPointF distance, QPointF position);
    void pressKey(int key, Qt::KeyboardModifiers modifiers, const QString &text);

signals:
    void changed(const QRect &area);

private:
    enum Item { Note, List };
    QRect clockArea() const;
    QRect pointerArea() const;

    void paintWallpaper(QPainter &painter, const QRect &area) const;
    void paintTaskBar(QPainter &painter) const;
    void paintWindow(QPainter &painter, const QRect &frame, const QString &title) const;
    void paintNote(QPainter &painter) const;
    void paintList(QPainter &painter) const;
    void paintChat(QPainter &painter) const;
    void paintPointer(QPainter &painter) const;

    QString m_name;
    QColor m_colour;
    int m_monitors;

    QRect m_windows[2];
    int m_dragged = -1;
    QPoint m_grip;
    QString m_typed;
    qreal m_scrolled = 0;
    QStringList m_said;
    Drawing m_drawing;
    int m_buttons = 0;
    QPointF m_pointer{-100, -100};
    // What its clock shows.
    QDateTime m_now = QDateTime::currentDateTime();
    QTimer m_clock;
};
