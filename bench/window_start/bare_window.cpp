#include <QFile>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickImageProvider>
#include <QQuickWindow>

namespace {

// The pixels of a file, as they are.
class Picture : public QQuickImageProvider
{
public:
    explicit Picture(const QStringList &arguments)
        : QQuickImageProvider(Image), m_file(arguments.value(0)),
          m_size(arguments.value(1).toInt(), arguments.value(2).toInt())
    {
    }
    QImage requestImage(const QString &, QSize *, const QSize &) override
    {
        if (!m_file.open(QIODevice::ReadOnly))
            return {};
        return {m_file.map(0, m_file.size()), m_size.width(), m_size.height(), QImage::Format_RGB32};
    }

private:
    QFile m_file;
    QSize m_size;
};

} // namespace

// The least that a program with a Qt Quick window can do: show one that is empty, or that has a picture (its file, width
// and height).
int main(int argc, char **argv)
{
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);
    QQmlApplicationEngine engine;
    const QStringList picture = application.arguments().mid(1);
    engine.addImageProvider("picture", new Picture(picture));
    engine.loadData(picture.isEmpty() ? "import QtQuick\nWindow { width: 1200; height: 760; visible: true }"
                                      : "import QtQuick\nWindow { width: 1200; height: 760; visible: true\n"
                                        "Image { y: 30; source: 'image://picture/it' } }");
    return application.exec();
}
