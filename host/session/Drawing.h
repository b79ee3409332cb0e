#pragma once

#include <QColor>
#include <QObject>
#include <QPainterPath>

class QPainter;

// What people have drawn over a desktop.
class Drawing : public QObject
{
    Q_OBJECT

public:
    struct Pen
    {
        QColor color;
        int size = 5;
        // How long a stroke stays, in milliseconds.
        int duration = 3000;
    };

    // Begins a stroke, or goes on with it until the pen is lifted.
    void move(const Pen &pen, QPointF to);
    void lift();
    void clear();

    void paint(QPainter &painter, const QRect &area) const;

signals:
    void changed(const QRect &area);

private:
    struct Stroke
    {
        int number;
        Pen pen;
        QPainterPath path;

        QRect area() const;
    };

    void remove(int number);

    QList<Stroke> m_strokes;
    int m_count = 0;
    bool m_isDown = false;
};
