/*
 * Shows QML pages in a gallery window or, given a folder, saves a picture of each page in the
 * light and the dark theme and ends. The arguments become a list of files, which the QML receives
 * as initial properties. Taking pictures never enters the application's main loop: events are
 * processed in short rounds between the steps, until the window comes to rest.
 */
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "shell/reporting/AnalyticsService.h"

#include <QCommandLineParser>
#include <QDir>
#include <QElapsedTimer>
#include <QEventLoop>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQmlContext>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

// The components record their presses, which concerns nobody here.
class NoAnalytics : public AnalyticsService
{
public:
    void openView(const QString &) override {}
    QString lastView() const override { return {}; }
    void recordEvent(const QString &) override {}
};

// The pages to show: all, or those that are named, which may also be files elsewhere.
QStringList pageFiles(const QStringList &names)
{
    const QDir folder(QStringLiteral(PAGES));
    QStringList files;
    if (names.isEmpty()) {
        for (const QString &file : folder.entryList({QStringLiteral("*.qml")}, QDir::Files, QDir::Name))
            files += folder.filePath(file);
    }
    // A plain name such as Button becomes Button.qml in the pages folder, while one ending in .qml
    // is resolved against the current directory. Whether the file exists is not checked here.
    for (const QString &name : names)
        files += name.endsWith(QStringLiteral(".qml")) ? QFileInfo(name).absoluteFilePath()
                                                       : folder.filePath(name + QStringLiteral(".qml"));
    return files;
}

// Until nothing has been drawn for a moment. Busy indicators never rest, so there is an end to the waiting.
void settle(QQuickWindow &window)
{
    QElapsedTimer whole;
    QElapsedTimer sinceFrame;
    whole.start();
    sinceFrame.start();
    const auto connection =
        QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&] { sinceFrame.restart(); });
    // Each frame restarts the shorter clock: if the last one comes at 50 ms, the wait ends at
    // about 130 ms. With endless frames it ends after a second.
    while (sinceFrame.elapsed() < 80 && whole.elapsed() < 1000)
        QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents | QEventLoop::AllEvents, 20);
    // The lambda refers to a local clock, so no frame may reach it after the return.
    QObject::disconnect(connection);
}

// Items called "hovered" look as if the pointer stood over them, the one called "focused" as if it was reached by key.
void pose(QQuickItem *item)
{
    if (item->objectName() == QStringLiteral("hovered")) {
        // Sent straight to the item, as no real pointer moves. The old position of (-1, -1) lies
        // outside it, as on a true entry.
        QHoverEvent event(QEvent::HoverEnter, QPointF(1, 1), item->mapToGlobal(QPointF(1, 1)), QPointF(-1, -1));
        QCoreApplication::sendEvent(item, &event);
    }
    // The reason matters: Qt Quick Controls show their visual focus for the Tab key, but not for a
    // plain call without a reason.
    if (item->objectName() == QStringLiteral("focused"))
        item->forceActiveFocus(Qt::TabFocusReason);
    for (QQuickItem *child : item->childItems())
        pose(child);
}

bool takePictures(QQuickWindow &window, const QStringList &files, const QDir &folder)
{
    window.setVisible(true);
    bool complete = folder.mkpath(QStringLiteral("."));
    for (const QString &file : files) {
        window.setProperty("page", QUrl::fromLocalFile(file));
        // The last page and its popups go only now: no event loop runs here.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        for (const bool dark : {false, true}) {
            OstrDazozevAppTheme::instance().show(dark);
            settle(window);
            // The size is read only after the page has settled. The resize and the pose can each
            // cause new frames, so both are waited for before the grab.
            window.resize(window.property("pageSize").toSizeF().toSize());
            settle(window);
            pose(window.contentItem());
            settle(window);
            const QString name =
                QFileInfo(file).baseName() + (dark ? QStringLiteral("-dark.png") : QStringLiteral("-light.png"));
            // Saving stands first in the condition, so after one failure the remaining pictures
            // are still written.
            complete = window.grabWindow().save(folder.filePath(name)) && complete;
        }
    }
    return complete;
}

} // namespace

int main(int argc, char **argv)
{
    // The graphics API has to be chosen before the first window exists. A backend named in the
    // environment takes precedence over software rendering.
    if (!qEnvironmentVariableIsSet("QSG_RHI_BACKEND"))
        QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);

    QCommandLineParser arguments;
    arguments.setApplicationDescription(QStringLiteral("Shows the components in all their states."));
    arguments.addHelpOption();
    arguments.addPositionalArgument(QStringLiteral("pages"),
                                    QStringLiteral("Their names, or QML files. All without any."));
    const QCommandLineOption pictures(QStringLiteral("pictures"),
                                      QStringLiteral("Save a picture of each page in both themes."),
                                      QStringLiteral("folder"));
    const QCommandLineOption dark(QStringLiteral("dark"), QStringLiteral("Start with the dark theme."));
    arguments.addOptions({pictures, dark});
    arguments.process(application);

    const QStringList files = pageFiles(arguments.positionalArguments());
    QVariantList pages;
    for (const QString &file : files)
        pages += QVariantMap{{QStringLiteral("name"), QFileInfo(file).baseName()},
                             {QStringLiteral("file"), QUrl::fromLocalFile(file)}};

    OstrDazozevAppTheme::instance().show(arguments.isSet(dark));
    // Declared before the engine and so destroyed after it, which keeps it alive as long as the
    // QML.
    const NoAnalytics analytics;
    QQmlApplicationEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/"));
    engine.setInitialProperties(
        {{QStringLiteral("pages"), pages}, {QStringLiteral("bare"), arguments.isSet(pictures)}});
    engine.load(QUrl::fromLocalFile(QStringLiteral(PAGES "/../Gallery.qml")));
    // If loading fails there is no root object, value(0) gives null and the program ends with 1.
    auto *window = qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
    if (!window)
        return 1;
    if (arguments.isSet(pictures))
        return takePictures(*window, files, QDir(arguments.value(pictures))) ? 0 : 1;
    window->setVisible(true);
    return application.exec();
}
