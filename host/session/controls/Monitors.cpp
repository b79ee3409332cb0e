/*
 * Carries the choice of monitors between the window and the session. A request from the window is
 * checked and emitted as selected(); the choice in force goes back through tellSelection(). Small
 * pictures work alike: picturesWanted() asks for them at a size, and tellPictures() names the
 * textures that hold them.
 */
#include "Monitors.h"

#include "host/console/Command.h"
#include "platform/messages/ValueMap.h"

namespace {

const Command next("nextmonitor", "what the host does on CTRL + TAB",
                   [](Monitors &monitors, const QString &) { monitors.selectNext(); });

} // namespace

Monitors::Monitors(FeatureWindow &window, int count, Refusing &refusing)
    : Feature(window), m_count(count), m_state(window.link, QStringLiteral("com.ostrane.viewer/monitorSelectCh")),
      m_selection(window.link, QStringLiteral("com.ostrane.viewer/monitorSelectFlutterActions")),
      m_pictures(window.link, QStringLiteral("com.ostrane.viewer/updateThumbnailsCh")),
      m_pictureRequests(window.link, QStringLiteral("com.ostrane.viewer/requestThumbnailsCh"))
{
    m_selection.on("selectMonitor", [this, &refusing](int monitor, bool inSeveralWindows) {
        refusing.check();
        // With two monitors, -1 (all of them), 0 and 1 pass, while -2 and 2 are refused.
        if (monitor < all || monitor >= m_count)
            throw MessageError(QStringLiteral("There is no monitor %1").arg(monitor));
        emit selected(monitor, inSeveralWindows);
    });
    m_pictureRequests.on("requestThumbnails",
                         [this](double width, double height) { emit picturesWanted(QSizeF(width, height)); });
}

void Monitors::showDesktop()
{
    m_state.call(QLatin1StringView("setNumberOfMonitors"), m_count);
    m_state.call(QLatin1StringView("setEnabled"), true);
}

void Monitors::selectNext()
{
    // Only asks the window to move on. Nothing is selected or emitted here.
    m_state.call(QLatin1StringView("selectNextMonitor"));
}

void Monitors::tellSelection(int monitor, bool inSeveralWindows)
{
    m_state.call(QLatin1StringView("setCurrentSelection"), values(monitor, inSeveralWindows));
}

void Monitors::tellPictures(const QMap<int, int> &textures)
{
    // The numbers of monitors stay integers as keys, which a QVariantMap could not do because its
    // keys are strings.
    ValueMap pictures;
    for (auto texture = textures.begin(); texture != textures.end(); ++texture)
        pictures.append({texture.key(), texture.value()});
    m_pictures.call(QLatin1StringView("updateThumbnails"), QVariant::fromValue(pictures));
}
