#pragma once

#include "CardHeights.h"

#include <private/qquickloader_p.h>

// What a card of the home page holds. Where people see it, it comes with the page. Below the window's edge it comes right
// after the page was drawn: nobody waits for what they don't see.
class CardBody : public QQuickLoader
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CardHeights *heights MEMBER m_heights NOTIFY changed REQUIRED)
    // The card's name.
    Q_PROPERTY(QString key MEMBER m_key NOTIFY changed REQUIRED)
public:
    explicit CardBody(QQuickItem *parent = nullptr);

signals:
    void changed();

protected:
    void componentComplete() override;

private:
    void beforeFrame();
    bool isInSight() const;

    CardHeights *m_heights = nullptr;
    QString m_key;
    qreal m_keptHeight = 0;
};
