#include "AppWindow.h"

#include <QQmlContext>
#include <QQmlEngine>

#include <private/qquickapplicationwindow_p.h>

namespace {

class AppWindow : public QQuickApplicationWindow
{
public:
    explicit AppWindow(QQmlEngine &engine)
    {
        QQmlEngine::setContextForObject(this, engine.rootContext());
        classBegin();
        setTitle(QStringLiteral("Ostrane Rarirev"));
        componentComplete();
    }
    ~AppWindow() override
    {
        // As for a window made in QML: nothing that it shows reacts any more while its parts go one by one.
        QQmlPrivate::qdeclarativeelement_destructor(this);
    }
};

} // namespace

std::unique_ptr<QQuickWindow> makeAppWindow(QQmlEngine &engine)
{
    return std::make_unique<AppWindow>(engine);
}
