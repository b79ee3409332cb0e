#pragma once

#include "AddressBook.h"
#include "MainWindow.h"
#include "Options.h"
#include "StateFile.h"

#include <QObject>

// Starts the windows and ends them. It runs as long as one of them is open.
class Host : public QObject
{
    Q_OBJECT

public:
    explicit Host(const Options &options);

    // In the order in which they were opened.
    const QList<Window *> &windows() const { return m_windows; }
    Window *window(const QString &name) const;

    void quit(int exitCode);

signals:
    // The main window is there.
    void started();

private:
    void add(Window *window);

    Options m_options;
    StateFile m_state;
    AddressBook m_book;
    QList<Window *> m_windows;
    int m_exitCode = 0;
};
