#pragma once

#include <private/qquickloader_p.h>

// What a card of the home page holds. Where people see it, it comes with the page. Below the window's edge it comes right
// after the page was drawn: nobody waits for what they don't see.
class CardBody : public QQuickLoader
{
    Q_OBJECT
    QML_ELEMENT
    // The card's name.
    Q_PROPERTY(QString key MEMBER m_key NOTIFY changed REQUIRED)
    // In a window of the first size. The page's scroll bar goes by this until there is more to go by, so that it needn't
    // move when the content comes.
    Q_PROPERTY(qreal usualHeight MEMBER m_usualHeight NOTIFY changed REQUIRED)
public:
    explicit CardBody(QQuickItem *parent = nullptr);

signals:
    void changed();

protected:
    void componentComplete() override;

private:
    void beforeFrame();
    bool isInSight() const;

    QString m_key;
    qreal m_usualHeight = 0;
};
