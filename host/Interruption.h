#pragma once

#include <QSocketNotifier>

// Ctrl+C and the other ways to ask a program to end: told as a signal of the event loop, so that windows and pictures
// are put away.
class Interruption : public QObject
{
    Q_OBJECT

public:
    Interruption();

signals:
    void asked();

private:
    QSocketNotifier m_notifier;
};
