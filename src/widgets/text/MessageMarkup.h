#pragma once

#include <QList>
#include <QString>

// Markup made safe to show: text, its emphasis, lists and links stay; whatever could load something or bring a look of
// its own goes.
class MessageMarkup
{
public:
    struct Link
    {
        QString address;
        QString id;
    };

    explicit MessageMarkup(const QString &markup, int boldWeight = 700);

    // For Qt's rich text. Each link refers to its place in `links`.
    const QString &html() const { return m_html; }
    const QList<Link> &links() const { return m_links; }

private:
    void addTag(QStringView tag);
    static QString attribute(QStringView tag, QStringView name);

    int m_boldWeight;
    QString m_html;
    QList<Link> m_links;
};
