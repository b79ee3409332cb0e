#include "AppWindow.h"

#include <QQmlContext>
#include <QQmlEngine>

AppWindow::AppWindow(QQmlEngine &engine)
{
    QQmlEngine::setContextForObject(this, engine.rootContext());
    classBegin();
    setTitle(QStringLiteral("Ostrane Rarirev"));
    componentComplete();
}

AppWindow::~AppWindow()
{
    // As for a window made in QML: nothing that it shows reacts any more while its parts go one by one.
    QQmlPrivate::qdeclarativeelement_destructor(this);
}
