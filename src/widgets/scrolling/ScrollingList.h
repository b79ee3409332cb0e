#pragma once

#include "WithoutMouseDrag.h"

#include <private/qquicklistview_p.h>

// A ListView that scrolls as a ScrollArea does.
class ScrollingList : public WithoutMouseDrag<QQuickListView>
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ScrollingList(QQuickItem *parent = nullptr) : WithoutMouseDrag(parent) {}
};
