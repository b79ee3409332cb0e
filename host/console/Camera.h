#pragma once

#include <QImage>
#include <QTimer>

#include <functional>

// Takes a picture of the host's own display once the window has drawn itself and come to rest.
class Camera : public QObject
{
    Q_OBJECT

public:
    Camera();

    // `done` gets what went wrong, or an empty text.
    using Done = std::function<void(const QString &error)>;
    void take(const QString &file, Done done);

private:
    void look();

    QTimer m_timer;
    QString m_file;
    Done m_done;
    QImage m_last;
    int m_looks = 0;
    int m_still = 0;
};
