#pragma once

#include <QPointer>
#include <QQuickItem>

class LumoRectangle;
class LumoText;

// The head of a card: a title over a subtitle or a status, something in front and something behind. It ends in the gap
// to the content, which may have a line in it.
class CardHeader : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    // The card's name.
    Q_PROPERTY(QString key MEMBER m_key NOTIFY changed)
    Q_PROPERTY(QString title MEMBER m_title NOTIFY changed)
    Q_PROPERTY(QString subtitle MEMBER m_subtitle NOTIFY changed)
    Q_PROPERTY(bool showDivider MEMBER m_showDivider NOTIFY changed)
    Q_PROPERTY(QQuickItem *leading MEMBER m_leading NOTIFY changed)
    Q_PROPERTY(QQuickItem *status MEMBER m_status NOTIFY changed)
    Q_PROPERTY(QQuickItem *trailing MEMBER m_trailing NOTIFY changed)
public:
    explicit CardHeader(QQuickItem *parent = nullptr);

signals:
    void changed();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void show();
    void paint();
    void arrange();

    QString m_key;
    QString m_title;
    QString m_subtitle;
    bool m_showDivider = false;
    QPointer<QQuickItem> m_leading;
    QPointer<QQuickItem> m_status;
    QPointer<QQuickItem> m_trailing;
    LumoText *m_titleText = nullptr;
    LumoText *m_subtitleText = nullptr; // these two only if there is something to show
    LumoRectangle *m_divider = nullptr;
};
