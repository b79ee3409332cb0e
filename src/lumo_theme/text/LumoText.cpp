#include "LumoText.h"

#include "theme/OstrDazozevAppTheme.h"

#include <QFontMetricsF>

LumoText::LumoText(QQuickItem *parent)
    : QQuickText(parent)
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    setTextFormat(PlainText);
    setLineHeightMode(FixedHeight);
    m_themeColor = theme.colors()->onSurface;
    setColor(m_themeColor);
    connect(this, &QQuickText::fontChanged, this, &LumoText::fitLines);
    setTextStyle(theme.textStyles()->bodyMedium);

    // A colour of its own differs from the theme's and stays.
    connect(&theme, &OstrDazozevAppTheme::changed, this, [this, &theme] {
        const bool follows = color() == m_themeColor;
        m_themeColor = theme.colors()->onSurface;
        if (follows)
            setColor(m_themeColor);
    });
}

void LumoText::setTextStyle(const LumoTextStyle &style)
{
    if (style == m_textStyle)
        return;
    m_textStyle = style;
    setFont(style.font());
    fitLines();
    emit textStyleChanged();
}

// A line's room above and below its letters is the same.
void LumoText::fitLines()
{
    const qreal height = font().pixelSize() * m_textStyle.heightRatio();
    const qreal above = qFloor((height - QFontMetricsF(font()).height()) / 2);
    setLineHeight(height);
    setTopPadding(above);
    setBottomPadding(-above);
}
