#pragma once

#include <QHash>
#include <QObject>
#include <QQmlEngine>

// Where pages were scrolled to when they were left, by name.
class PagePositions : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit PagePositions(QObject *parent = nullptr) : QObject(parent) {}

    Q_INVOKABLE qreal kept(const QString &page) const { return m_positions.value(page); }
    Q_INVOKABLE void keep(const QString &page, qreal position) { m_positions.insert(page, position); }

private:
    QHash<QString, qreal> m_positions;
};
