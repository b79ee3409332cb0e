#include "LumoText.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QFontMetricsF>

LumoText::LumoText(QQuickItem *parent) : QQuickText(parent)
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

// Lines fall on whole pixels, with the same room above and below their letters. The last line is never lower than its letters, which the padding
// makes up for.
void LumoText::fitLines()
{
    const qreal height = qRound(font().pixelSize() * m_textStyle.heightRatio());
    const qreal room = height - qCeil(QFontMetricsF(font()).height());
    const qreal above = qRound(room / 2);
    setLineHeight(height);
    setTopPadding(above);
    setBottomPadding(qMin(room, 0.0) - above);
}
