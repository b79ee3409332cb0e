#pragma once

#include <QObject>
#include <QPointer>

// Lets the Enter key press the button that has the focus, which Qt leaves to the space bar. One with a property
// `leavesEnterKey` that is true lets the form around it have that key.
class EnterKey : public QObject
{
    Q_OBJECT
public:
    explicit EnterKey(QObject *parent = nullptr);

protected:
    bool eventFilter(QObject *button, QEvent *event) override;

private:
    void follow(QObject *focused);

    QPointer<QObject> m_button;
};
