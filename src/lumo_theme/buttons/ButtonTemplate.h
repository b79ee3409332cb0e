#pragma once

#include <private/qquickbutton_p.h>

// Qt's button without a look. What a window shows first uses this one: importing all of Qt's templates would make its
// first picture come a tenth later.
class ButtonTemplate : public QQuickButton
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit ButtonTemplate(QQuickItem *parent = nullptr) : QQuickButton(parent)
    {
        // Said here, and not by each button in QML: there the first name that begins with `Qt.` costs a window's start two
        // milliseconds.
        setFocusPolicy(Qt::TabFocus);
        setHoverEnabled(true);
    }
};
