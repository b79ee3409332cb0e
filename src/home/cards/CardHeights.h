#pragma once

#include "platform/storage/StorageManager.h"

#include <QQmlEngine>

// How high the home page's cards were when they were last complete, by name. What isn't in sight comes late; until then the
// page's scroll bar goes by this, so it needn't move.
class CardHeights : public QObject, public Shared<CardHeights>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit CardHeights(StorageManager &preferences) : m_preferences(preferences) {}

    qreal last(const QString &card) const { return m_preferences.getDouble(key(card)).value_or(usual); }
    void keep(const QString &card, qreal height) { m_preferences.setDouble(key(card), height); }

private:
    // That of the ways to other computers, which is the highest, in a window of the first size.
    static constexpr qreal usual = 288;
    static QString key(const QString &card) { return QStringLiteral("homeCardHeight_") + card; }

    StorageManager &m_preferences;
};
