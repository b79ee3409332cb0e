#pragma once

#include "FileRequest.h"

#include <QDBusConnection>
#include <QObject>

class QWindow;

// One dialog of the desktop's own for files and folders. A service on the session's bus shows it for any program, in
// whatever toolkit the desktop is made with.
class SystemFileDialog : public QObject
{
    Q_OBJECT

public:
    SystemFileDialog(const QDBusConnection &bus, QObject *parent);

    // Deletes itself once the user has chosen or cancelled, or it turns out that the desktop has no such service.
    void open(const FileRequest &request, const QWindow *above);

signals:
    void chosen(const QString &path);
    void unavailable();

private slots:
    void finish(uint outcome, const QVariantMap &results);

private:
    void listenTo(const QString &request);

    QDBusConnection m_bus;
};
