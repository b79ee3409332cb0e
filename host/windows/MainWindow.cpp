/*
 * Opens the main window with the place it had last, and keeps its place when it closes.
 */
#include "MainWindow.h"

namespace {

const QString placeKey = QStringLiteral("mainWindow");

QRect lastPlace(const StateFile &state)
{
    const QVariantList place = state.value(placeKey).toList();
    // Anything but four numbers, such as nothing kept yet, gives a null rectangle.
    return place.size() == 4 ? QRect(place[0].toInt(), place[1].toInt(), place[2].toInt(), place[3].toInt()) : QRect();
}

} // namespace

MainWindow::MainWindow(HostParts &host, QObject *parent)
    : Window(QStringLiteral("main"), host.options.mainWindowArguments(lastPlace(host.state)), host, parent),
      m_events(link(), QStringLiteral("com.ostrane.viewer/abWindow"))
{
    m_events.on("focusChanged", [](bool) {});
    m_events.on("windowClosed", [this, &state = host.state] {
        // The place has to be asked for while the window is still there, so close() waits for the
        // answer.
        m_features.common.commands.askPlace(this, [this, &state](QRect place) {
            // A null place leaves the one kept before, and the window closes all the same.
            if (!place.isNull())
                state.setValue(placeKey, values(place.x(), place.y(), place.width(), place.height()));
            close();
        });
    });
    launch();
}
