#include "LumoText.h"

#include "lumo_theme/inputs/SpokenField.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QFontMetricsF>
#include <QTextDocumentFragment>

#include <algorithm>

// For screen readers, to which Qt's texts say nothing by themselves.
#include <private/qaccessiblequickitem_p.h>
#include <private/qquickabstractbutton_p.h>
#include <private/qquickitem_p.h>
#include <private/qquicktextinput_p.h>

namespace {

// Reads the text out. Qt's texts are silent unless each is given its own text as a name.
class SpokenText : public QAccessibleQuickItem
{
public:
    explicit SpokenText(LumoText *item) : QAccessibleQuickItem(item), m_item(*item) {}

    QString text(QAccessible::Text part) const override
    {
        const QString given = QAccessibleQuickItem::text(part);
        if (part != QAccessible::Name || !given.isEmpty())
            return given;
        return m_item.textFormat() == LumoText::PlainText
            ? m_item.text()
            : QTextDocumentFragment::fromHtml(m_item.text()).toPlainText();
    }

    // Qt looks at that only for items that have `Accessible` properties.
    QAccessible::State state() const override
    {
        QAccessible::State state = QAccessibleQuickItem::state();
        state.invisible |= !m_item.isVisible();
        return state;
    }

    static QAccessibleInterface *create(const QString &, QObject *object)
    {
        auto *item = qobject_cast<LumoText *>(object);
        return item && QQuickItemPrivate::get(item)->isAccessible ? new SpokenText(item) : nullptr;
    }

private:
    const LumoText &m_item;
};

bool turnsText(QChar character)
{
    return (character >= QChar(0x202A) && character <= QChar(0x202E))
        || (character >= QChar(0x2066) && character <= QChar(0x2069));
}

// To lay out a word without a blank costs the square of its length: seconds for a long one.
constexpr qsizetype longestWord = 10000;

// Those tell their name themselves.
bool isPartOfAControl(const QQuickItem *item)
{
    while ((item = item->parentItem())) {
        if (qobject_cast<const QQuickAbstractButton *>(item) || qobject_cast<const QQuickTextInput *>(item))
            return true;
    }
    return false;
}

} // namespace

LumoText::LumoText(QQuickItem *parent) : QQuickText(parent)
{
    // Nothing is laid out before all properties are set.
    classBegin();
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    [[maybe_unused]] static const bool isSpoken =
        (QAccessible::installFactory(&SpokenText::create), SpokenField::install(), true);
    setTextFormat(PlainText);
    setLineHeightMode(FixedHeight);
    // Qt would move an Arabic name to the right edge, away from what it belongs to.
    setHAlign(AlignLeft);
    m_themeColor = theme.colors()->onSurface;
    setColor(m_themeColor);
    connect(this, &QQuickText::fontChanged, this, &LumoText::refitLines);
    connect(this, &QQuickText::paddingChanged, this, &LumoText::refitLines);
    connect(this, &QQuickText::paddingChanged, this, &LumoText::ownPaddingChanged);
    connect(this, &QQuickText::textChanged, this, [this](const QString &text) {
        if (textFormat() == PlainText)
            setText(legible(text));
        else if (std::any_of(text.cbegin(), text.cend(), turnsText))
            setText(QString(text).removeIf(turnsText));
    });
    setTextStyle(theme.textStyles()->bodyMedium);

    // A colour of its own differs from the theme's and stays.
    connect(&theme, &OstrDazozevAppTheme::changed, this, [this, &theme] {
        const bool follows = color() == m_themeColor;
        m_themeColor = theme.colors()->onSurface;
        if (follows)
            setColor(m_themeColor);
    });
}

QString LumoText::legible(const QString &text)
{
    if (text.size() <= longestWord && std::none_of(text.cbegin(), text.cend(), turnsText))
        return text;
    QString result;
    qsizetype length = 0;
    for (const QChar character : text) {
        if (turnsText(character))
            continue;
        length = character.isSpace() ? 0 : length + 1;
        if (length < longestWord)
            result += character;
        else if (length == longestWord)
            result += QChar(0x2026);
    }
    return result;
}

void LumoText::componentComplete()
{
    fitLines();
    QQuickText::componentComplete();
}

void LumoText::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemSceneChange && data.window)
        QQuickItemPrivate::get(this)->isAccessible = !isPartOfAControl(this);
    QQuickText::itemChange(change, data);
}

void LumoText::setTextStyle(const LumoTextStyle &style)
{
    if (style == m_textStyle)
        return;
    m_textStyle = style;
    // No style has these: they are the text's own. A font that isn't written to shares with the style's what Qt has loaded.
    QFont font = style.font();
    if (this->font().underline())
        font.setUnderline(true);
    if (this->font().italic())
        font.setItalic(true);
    setFont(font);
    refitLines();
    emit textStyleChanged();
}

void LumoText::refitLines()
{
    if (isComponentComplete())
        fitLines();
}

void LumoText::setOwnTopPadding(qreal room)
{
    m_topPadding = room;
    refitLines();
    emit ownPaddingChanged();
}

void LumoText::setOwnBottomPadding(qreal room)
{
    m_bottomPadding = room;
    refitLines();
    emit ownPaddingChanged();
}

// Lines fall on whole pixels, with the same room above and below their letters. The last line is never lower than its
// letters, which the padding makes up for. Markup has lines of its own height.
void LumoText::fitLines()
{
    const qreal height = qRound(font().pixelSize() * m_textStyle.heightRatio());
    const qreal room = textFormat() == RichText ? 0 : height - qCeil(QFontMetricsF(font()).height());
    const qreal above = qRound(room / 2);
    setLineHeight(height);
    setTopPadding(ownTopPadding() + above);
    setBottomPadding(ownBottomPadding() + qMin(room, 0.0) - above);
}
