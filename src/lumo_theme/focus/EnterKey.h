#pragma once

#include <QObject>
#include <QPointer>

// Lets the Enter key press the button that has the focus, which Qt leaves to the space bar.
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
