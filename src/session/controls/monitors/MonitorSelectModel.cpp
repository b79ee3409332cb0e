#include "MonitorSelectModel.h"

#include "l10n/AppLocalizations.h"

namespace {

constexpr double thumbnailWidth = 90;
constexpr double thumbnailHeight = 48;

} // namespace

MonitorSelectModel::MonitorSelectModel(BinaryMessenger &host)
    : m_reports(host, QStringLiteral("com.ostrane.viewer/monitorSelectCh")),
      m_commands(host, QStringLiteral("com.ostrane.viewer/monitorSelectFlutterActions")),
      m_pictures(host, QStringLiteral("com.ostrane.viewer/updateThumbnailsCh")),
      m_pictureRequests(host, QStringLiteral("com.ostrane.viewer/requestThumbnailsCh"))
{
    m_reports.on("setEnabled", [this](bool enabled) {
        m_enabled = enabled;
        if (!enabled) {
            m_view.follow({allMonitors, m_view.shown().isMultiView});
            hideChooser();
        }
        emit changed();
    });
    m_reports.on("setNumberOfMonitors", [this](int number) {
        m_numberOfMonitors = number;
        emit changed();
    });
    m_reports.on("setCurrentSelection", [this](int monitor, bool isMultiView) {
        // What the chooser says stays, and may be what is in force by now.
        const bool chosen = choosesMultiView();
        m_view.follow({monitor, isMultiView});
        setViewMode(m_isChooserShown ? chosen : isMultiView);
    });
    m_reports.on("selectNextMonitor", [this] { selectNextMonitor(); });

    m_pictures.on("updateThumbnails", [this](MessageReader pictures) {
        QVariantMap thumbnails;
        for (qsizetype left = pictures.beginMap(); left > 0; --left) {
            const int monitor = pictures.readInt32();
            thumbnails.insert(QString::number(monitor), pictures.readInt());
        }
        m_thumbnails = thumbnails;
        emit thumbnailsChanged();
    });
}

void MonitorSelectModel::showChooser()
{
    setViewMode(m_view.shown().isMultiView);
    // Old pictures would only pass for new ones.
    m_thumbnails.clear();
    emit thumbnailsChanged();
    m_pictureRequests.call(QLatin1StringView("requestThumbnails"), values(thumbnailWidth, thumbnailHeight));
    m_isChooserShown = true;
}

void MonitorSelectModel::setViewMode(bool isMultiView)
{
    m_viewModePending = isMultiView != m_view.shown().isMultiView;
    emit changed();
}

void MonitorSelectModel::setSelectedMonitor(int monitor)
{
    select({monitor, choosesMultiView()});
}

void MonitorSelectModel::selectNextMonitor()
{
    if (!hasNextMonitor() || m_numberOfMonitors < 1)
        return;
    const int next = currentSelection() + 1;
    select({next < m_numberOfMonitors ? next : 0, false});
}

void MonitorSelectModel::select(const View &view)
{
    m_viewModePending = false;
    if (view != m_view.shown())
        m_commands.order(QLatin1StringView("selectMonitor"), values(view.monitor, view.isMultiView),
                         AppLocalizations::current().session_toolbar_monitor(), this, m_view.choose(view));
    emit changed();
}
