#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

// The least that a program with a Qt Quick window can do.
int main(int argc, char **argv)
{
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);
    QQmlApplicationEngine engine;
    engine.loadData("import QtQuick\nWindow { width: 1200; height: 760; visible: true }");
    return application.exec();
}
