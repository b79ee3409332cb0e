#pragma once

#include "LumoTextStyle.h"

#include <optional>

// The base, whose lines get the height of their style.
#include <private/qquicktext_p.h>

// Text as the theme writes it: its font, its line height, its colour. It is plain unless told otherwise, so a name is
// shown letter for letter and can't load anything. Nor can a character in it turn round what stands there: an address is
// read as it was sent, and so is whatever follows it in a sentence.
class LumoText : public QQuickText
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(LumoTextStyle textStyle READ textStyle WRITE setTextStyle NOTIFY textStyleChanged)
    // Beside the room that belongs to the lines themselves.
    Q_PROPERTY(qreal topPadding READ ownTopPadding WRITE setOwnTopPadding NOTIFY ownPaddingChanged)
    Q_PROPERTY(qreal bottomPadding READ ownBottomPadding WRITE setOwnBottomPadding NOTIFY ownPaddingChanged)
public:
    explicit LumoText(QQuickItem *parent = nullptr);

    // `bodyMedium` unless set. Another `font.pixelSize` keeps the style's ratio of line height to size.
    const LumoTextStyle &textStyle() const { return m_textStyle; }
    void setTextStyle(const LumoTextStyle &style);

    qreal ownTopPadding() const { return m_topPadding.value_or(padding()); }
    void setOwnTopPadding(qreal room);
    qreal ownBottomPadding() const { return m_bottomPadding.value_or(padding()); }
    void setOwnBottomPadding(qreal room);

    // What people can read of a text from outside: nothing turns round what stands there, and a word ends somewhere.
    static QString legible(const QString &text);

signals:
    void textStyleChanged();
    void ownPaddingChanged();

protected:
    void componentComplete() override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void fitLines();
    void refitLines();

    LumoTextStyle m_textStyle;
    QColor m_themeColor;
    std::optional<qreal> m_topPadding;
    std::optional<qreal> m_bottomPadding;
};
