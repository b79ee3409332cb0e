/*
 * Builds a device's card out of child items and keeps them in step with its properties. Before
 * completion the setters leave the parts alone; componentComplete() makes them, and from then on a
 * changed property runs showParts(), which fills the parts, colours them in paint() and places
 * them in arrange(). Hovering and theme changes need only paint(), a new size only arrange(). The
 * sessions badge and the progress indicator are made when first needed, so both methods check for
 * them.
 */
#include "GridDeviceLayout.h"

#include "devices/device/DeviceNameLabel.h"
#include "devices/device/DevicePicture.h"
#include "devices/device/PresenceDot.h"
#include "devices/device/TrailingButton.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/text/LumoText.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"
#include "widgets/progress/CircularProgressIndicator.h"

#include <private/qquickhoverhandler_p.h>
#include <private/qquicktaphandler_p.h>

using Parts::centred;

// The part that a screen reader meets: a list item named after the device. The name is read from
// the card when asked for, so setDevice() has nothing to pass on.
class GridDeviceLayout::Bar : public LumoRectangle, public SpokenPart
{
public:
    explicit Bar(GridDeviceLayout *card)
        : LumoRectangle(card), SpokenPart(static_cast<QQuickItem &>(*this)), m_card(*card)
    {
        setObjectName(QStringLiteral("gridDeviceName"));
        setRadius(4);
    }

    QAccessible::Role spokenRole() const override { return QAccessible::ListItem; }
    QString spokenName() const override { return m_card.device().name(); }

private:
    const GridDeviceLayout &m_card;
};

GridDeviceLayout::GridDeviceLayout(QQuickItem *parent) : QQuickFocusScope(parent)
{
    // Lengths are rounded to whole pixels: at zoom 1.25 a card is 164 by 133, not 163.75 by 132.5.
    setImplicitSize(zoomed(131), zoomed(106));
}

void GridDeviceLayout::setDevice(const DeviceViewModel &device)
{
    if (device == m_device)
        return;
    m_device = device;
    showParts();
    emit deviceChanged();
}

void GridDeviceLayout::setZoom(qreal zoom)
{
    if (zoom == m_zoom)
        return;
    // Stored first, since zoomed() reads it.
    m_zoom = zoom;
    setImplicitSize(zoomed(131), zoomed(106));
    showParts();
    emit changed();
}

void GridDeviceLayout::componentComplete()
{
    QQuickFocusScope::componentComplete();
    makeParts();
    showParts();
    Parts::complete(*m_picture);
    Parts::complete(*m_name);
    Parts::complete(*m_more);
}

void GridDeviceLayout::makeParts()
{
    m_pointer = Parts::addHandler<QQuickHoverHandler>(*this);
    m_pointer->setCursorShape(Qt::PointingHandCursor);
    connect(m_pointer, &QQuickHoverHandler::hoveredChanged, this, &GridDeviceLayout::paint);
    m_taps = Parts::addHandler<QQuickTapHandler>(*this);
    connect(m_taps, &QQuickTapHandler::doubleTapped, this, [this](const QEventPoint &point) {
        // The tap comes in the card's coordinates and is mapped into the button's: a double click
        // on the menu button must not count as one on the card.
        if (!m_more->contains(m_more->mapFromItem(this, point.position())))
            emit dazozev();
    });

    m_picture = Parts::make<DevicePicture>(*this);
    m_bar = new Bar(this);
    m_presence = new PresenceDot(m_bar);
    m_name = Parts::make<DeviceNameLabel>(*this);
    m_name->setParentItem(m_bar);
    connect(m_name, &DeviceNameLabel::editingFinished, this, &GridDeviceLayout::editingFinished);
    m_more = Parts::make<TrailingButton>(*this);
    m_more->setParentItem(m_bar);
    m_more->setObjectName(QStringLiteral("menuButton"));
    m_more->setEventName(QStringLiteral("menuButton"));
    m_more->setIcon(QStringLiteral("dotsVertical"));
    connect(m_more, &TrailingButton::tapped, this, [this] { emit menuWanted(m_more); });

    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &GridDeviceLayout::paint);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &GridDeviceLayout::showParts);
}

void GridDeviceLayout::showParts()
{
    // m_more is the last part made, so once it is there, the others that are used without a check
    // are too.
    if (!m_more)
        return;
    // While the name is edited, a double click belongs to the text field.
    m_taps->setEnabled(!m_isEditing);
    m_picture->setVisible(!m_isDazozeving);
    m_picture->setDevice(m_device);
    m_picture->setDrawingSize(zoomed(70));
    // Both may make new items, which get their colours and places from paint() and arrange()
    // below.
    showSessions();
    showProgress();
    m_presence->setVisible(m_showsPresence && !m_isEditing);
    m_presence->setPresence(m_device.presence());
    m_presence->setSize(zoomed(5));
    m_more->setText(AppLocalizations::current().da_list_option_actions());
    m_more->setIconSize(zoomed(15));
    m_more->setVisible(!m_isEditing);
    m_name->setDevice(m_device);
    m_name->setFontSize(int(zoomed(10)));
    paint();
    arrange();
    // Last, when arrange() has already given the name the larger space of a field.
    m_name->setEditing(m_isEditing);
}

void GridDeviceLayout::showSessions()
{
    const QString text = m_device.sessionsText();
    if (text.isEmpty() && !m_sessions)
        return;
    const bool isNew = !m_sessions;
    if (isNew) {
        m_sessions = new LumoRectangle(this);
        m_sessions->stackBefore(m_bar);
        m_sessionsText = new LumoText(m_sessions);
        m_sessionsText->setObjectName(QStringLiteral("activeSessions"));
    }
    m_sessions->setVisible(!text.isEmpty());
    m_sessions->setRadius(zoomed(12));
    // Twice the rounded radius keeps it a circle: at zoom 1.63 the radius is 20 and the side 40,
    // while 24 zoomed would be 39.
    m_sessions->setSize({2 * m_sessions->radius(), 2 * m_sessions->radius()});
    m_sessionsText->setText(text);
    m_sessionsText->setTextStyle(OstrDazozevAppTheme::instance().typography()->labelSmall(int(zoomed(11))));
    // Completed only now that it has its text and style, and before its size is read to centre it.
    if (isNew)
        m_sessionsText->componentComplete();
    m_sessionsText->setPosition(centred(*m_sessionsText, m_sessions->size()));
}

void GridDeviceLayout::showProgress()
{
    if (!m_isDazozeving) {
        // The pointer is null before the indicator goes, and deleting null does nothing, so this
        // may run on each update.
        delete std::exchange(m_progress, nullptr);
        return;
    }
    if (!m_progress) {
        m_progress = new CircularProgressIndicator(this);
        m_progress->stackAfter(m_picture);
    }
    m_progress->setSize(zoomed(36));
}

void GridDeviceLayout::paint()
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    const auto &colors = *theme.colors();
    m_picture->setDrawingColor(theme.alpha(colors.outlineVariant, 0x66));
    if (m_sessions) {
        m_sessions->setColor(colors.primaryContainer);
        m_sessionsText->setColor(colors.onPrimaryContainer);
    }
    if (m_progress)
        m_progress->setProperty("color", colors.primaryContainer);
    m_bar->setColor(theme.alpha(colors.primaryContainer, m_pointer->isHovered() ? 0x0F : 0));
    m_bar->border()->setColor(theme.alpha(colors.outlineVariant, 0x3D));
    m_more->setActive(m_pointer->isHovered() || m_isActive);
}

void GridDeviceLayout::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickFocusScope::geometryChange(now, before);
    // A mere move needs nothing, as the parts move with the card. The size can also change before
    // the parts exist.
    if (now.size() != before.size() && m_more)
        arrange();
}

void GridDeviceLayout::arrange()
{
    const QSizeF picture(width(), zoomed(70));
    m_picture->setSize(picture);
    if (m_progress)
        m_progress->setPosition(centred(*m_progress, picture));
    if (m_sessions) {
        const qreal margin = zoomed(6);
        m_sessions->setPosition(
            {picture.width() - margin - m_sessions->width(), picture.height() - margin - m_sessions->height()});
    }

    // The bar is sized before the parts inside it, which are placed by its width. At zoom 1 and a
    // card width of 131 it is 115 wide, the button starts at 93, and the name takes 76 from 17 on,
    // or 113 from 1 on as a field.
    m_bar->setPosition({zoomed(8), zoomed(75)});
    m_bar->setSize({width() - 2 * m_bar->x(), zoomed(26)});
    m_presence->setPosition({zoomed(6), centred(m_presence->height(), m_bar->height())});
    m_more->setSize({zoomed(18), zoomed(18)});
    m_more->setPosition({m_bar->width() - 4 - m_more->width(), centred(m_more->height(), m_bar->height())});
    // A field for the name gets all the bar.
    const qreal start = m_isEditing ? 1 : zoomed(m_showsPresence ? 17 : 8);
    m_name->setPosition({start, 1});
    m_name->setSize({m_isEditing ? m_bar->width() - 2 : m_more->x() - start, m_bar->height() - 2});
}
