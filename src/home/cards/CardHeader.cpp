#include "CardHeader.h"

#include "lumo_theme/panels/LumoRectangle.h"
#include "lumo_theme/text/LumoText.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"

namespace {

constexpr qreal gap = 16;
constexpr qreal gapAboveStatus = 8;
constexpr qreal gapBelowDivider = 24;

} // namespace

CardHeader::CardHeader(QQuickItem *parent) : QQuickItem(parent)
{
    connect(this, &CardHeader::changed, this, &CardHeader::show);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &CardHeader::paint);
}

void CardHeader::componentComplete()
{
    QQuickItem::componentComplete();
    show();
}

void CardHeader::show()
{
    if (!isComponentComplete())
        return;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    const auto showText = [this](LumoText *&text, const char *part, const QString &words, const LumoTextStyle &style) {
        const bool isNew = !text;
        if (isNew) {
            text = Parts::make<LumoText>(*this);
            text->setWrapMode(QQuickText::Wrap);
            text->setTextStyle(style);
            connect(text, &QQuickItem::heightChanged, this, &CardHeader::arrange);
        }
        text->setObjectName(m_key + QLatin1StringView(part));
        text->setText(words);
        return isNew;
    };
    const bool hasNewTitle =
        showText(m_titleText, "_TitleText", m_title, theme.emphasizedTypography()->titleMedium(16));
    const bool hasNewSubtitle = (m_subtitleText || !m_subtitle.isEmpty())
        && showText(m_subtitleText, "_SubTitleText", m_subtitle, theme.typography()->bodyMedium(14));
    if (m_subtitleText)
        m_subtitleText->setVisible(!m_subtitle.isEmpty());
    if (m_showDivider && !m_divider) {
        m_divider = new LumoRectangle(this);
        m_divider->setHeight(1);
        m_divider->setObjectName(m_key + QStringLiteral("_Divider"));
    }
    if (m_divider)
        m_divider->setVisible(m_showDivider);
    for (QQuickItem *part : {m_leading.get(), m_status.get(), m_trailing.get()}) {
        if (!part || part->parentItem() == this)
            continue;
        part->setParentItem(this);
        connect(part, &QQuickItem::widthChanged, this, &CardHeader::arrange);
        connect(part, &QQuickItem::heightChanged, this, &CardHeader::arrange);
    }
    paint();
    arrange();
    // They are laid out once, when they know their width.
    if (hasNewTitle)
        Parts::complete(*m_titleText);
    if (hasNewSubtitle)
        Parts::complete(*m_subtitleText);
    arrange();
}

void CardHeader::paint()
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    if (m_subtitleText)
        m_subtitleText->setColor(theme.colors()->onSurfaceVariant);
    if (m_divider)
        m_divider->setColor(theme.dividerColor());
}

void CardHeader::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.width() != before.width())
        arrange();
}

void CardHeader::arrange()
{
    if (!m_titleText)
        return;
    const auto sizeOf = [](const QQuickItem *part) { return part ? part->size() : QSizeF(); };
    const auto besides = [&](const QQuickItem *part) { return part && part->width() > 0 ? part->width() + gap : 0; };
    const qreal start = besides(m_leading);
    const qreal room = width() - start - besides(m_trailing);
    qreal textHeight = 0;
    for (LumoText *text : {m_titleText, m_subtitleText}) {
        if (!text)
            continue;
        text->setWidth(room);
        if (text == m_titleText || !m_subtitle.isEmpty())
            textHeight += text->height();
    }
    const qreal statusHeight = m_status ? gapAboveStatus + m_status->height() : 0;
    const qreal titles = textHeight + statusHeight;
    const qreal height = std::max({titles, sizeOf(m_leading).height(), sizeOf(m_trailing).height()});

    const qreal top = Parts::centred(titles, height);
    m_titleText->setPosition({start, top});
    if (m_subtitleText)
        m_subtitleText->setPosition({start, top + m_titleText->height()});
    if (m_status)
        m_status->setPosition({start, top + textHeight + gapAboveStatus});
    if (m_leading)
        m_leading->setPosition({0, Parts::centred(m_leading->height(), height)});
    if (m_trailing)
        m_trailing->setPosition({width() - m_trailing->width(), Parts::centred(m_trailing->height(), height)});
    if (m_divider) {
        m_divider->setPosition({0, height + gap});
        m_divider->setWidth(width());
    }
    setImplicitHeight(height + gap + (m_showDivider ? m_divider->height() + gapBelowDivider : 0));
}
