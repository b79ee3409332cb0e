#pragma once

#include <QAccessible>
#include <QQuickItem>

// Of an item that says itself what screen readers get of it, and only when one asks. QML's `Accessible` takes an object for
// each item whether or not anybody listens, and lists are full of small parts.
class SpokenPart
{
public:
    virtual QAccessible::Role spokenRole() const = 0;
    virtual QString spokenName() const = 0;
    // By a screen reader or by voice, which offer that for buttons.
    virtual void pressSpoken() {}

protected:
    explicit SpokenPart(QQuickItem &item);
    ~SpokenPart() = default;

    void tellNewName();

private:
    QQuickItem &m_item;
};
