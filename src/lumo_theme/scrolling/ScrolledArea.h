#pragma once

#include <QPointer>
#include <QQuickItem>

// Has the whole area of a view drawn anew after it scrolled. Without a GPU, Qt joins the areas of all texts and pictures in
// it, and their places before: for a full table that takes longer than to draw it. They join at once where a larger one
// in front of them holds them already.
class ScrolledArea
{
public:
    void drawAnew(QQuickItem &view);

private:
    QPointer<QQuickItem> m_cover;
};
