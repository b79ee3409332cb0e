#pragma once

#include <QPointer>
#include <QQuickItem>
#include <QTimer>

#include <chrono>

class QPointingDevice;

// Stands in a question. For half a second after the question has appeared, its window takes neither keys nor presses: who is
// typing or double-clicking just then hasn't read it.
class ReadingTime : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool running READ isRunning NOTIFY runningChanged)
public:
    explicit ReadingTime(QQuickItem *parent = nullptr);
    ~ReadingTime() override;

    bool isRunning() const { return m_time.isActive(); }
    // Another question stands in the same place.
    Q_INVOKABLE void restart();

    static inline std::chrono::milliseconds length{500};
    // Presses of this device count at once: no person makes them.
    static inline const QPointingDevice *automatic = nullptr;

signals:
    void runningChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    void end();

    QPointer<QQuickWindow> m_window;
    QTimer m_time;
};
