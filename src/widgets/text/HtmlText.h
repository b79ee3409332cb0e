#pragma once

#include "MessageMarkup.h"

#include "lumo_theme/text/LumoText.h"

// A text with markup: bold parts, lists, links. It loads nothing. Links can be reached by key.
class HtmlText : public LumoText
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString html READ html WRITE setHtml NOTIFY htmlChanged)
    // Instead of markup: plain texts and maps with a `text` that may be `bold`, or a link with its `url` or `id`.
    Q_PROPERTY(QVariantList parts READ parts WRITE setParts NOTIFY partsChanged)
    Q_PROPERTY(QColor linkColor READ linkColor WRITE setLinkColor NOTIFY linksChanged)
    Q_PROPERTY(bool linksUnderlined READ areLinksUnderlined WRITE setLinksUnderlined NOTIFY linksChanged)
    // That of the bold parts.
    Q_PROPERTY(int boldWeight READ boldWeight WRITE setBoldWeight NOTIFY htmlChanged)
    Q_PROPERTY(bool visualFocus READ hasVisualFocus NOTIFY visualFocusChanged)
public:
    explicit HtmlText(QQuickItem *parent = nullptr);

    const QString &html() const { return m_html; }
    void setHtml(const QString &html);
    const QVariantList &parts() const { return m_parts; }
    void setParts(const QVariantList &parts);
    // The theme's unless set.
    QColor linkColor() const;
    void setLinkColor(const QColor &color);
    bool areLinksUnderlined() const { return m_linksUnderlined; }
    void setLinksUnderlined(bool underlined);
    int boldWeight() const { return m_boldWeight; }
    void setBoldWeight(int weight);
    bool hasVisualFocus() const { return m_visualFocus; }

    // A plain value that goes into a text with markup.
    Q_INVOKABLE static QString escaped(const QString &plain) { return plain.toHtmlEscaped(); }

    void componentComplete() override;

signals:
    void htmlChanged();
    void partsChanged();
    void linksChanged();
    void visualFocusChanged();
    // A link was pressed. Its address and its name in the markup may be missing.
    void linkPressed(const QString &address, const QString &id);

protected:
    void keyPressEvent(QKeyEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;

private:
    void showMarkup();
    void showLinks();
    void moveToLink(int link);
    void press(int link);
    void setVisualFocus(bool focus);

    QString m_html;
    QVariantList m_parts;
    QColor m_linkColor;
    bool m_linksUnderlined = true;
    QString m_shown; // what is safe of it
    int m_boldWeight = 700;
    bool m_visualFocus = false;
    int m_current = 0; // the link that a key presses
    QList<MessageMarkup::Link> m_links;
};
