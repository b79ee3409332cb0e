#include <QFile>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickImageProvider>
#include <QQuickWindow>

namespace {

constexpr int toolbar = 30;

// The pixels of a file, as they are.
class Picture : public QQuickImageProvider
{
public:
    Picture(const QString &file, QSize size) : QQuickImageProvider(Image), m_file(file), m_size(size) {}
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

// The least that a program with a Qt Quick window can do: show one of the given width and height that is empty, or that
// has the picture of a file below the place of a toolbar.
int main(int argc, char **argv)
{
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);
    const QStringList arguments = application.arguments();
    const QSize size(arguments.value(1).toInt(), arguments.value(2).toInt());
    const QString file = arguments.value(3);
    QQmlApplicationEngine engine;
    engine.addImageProvider("picture", new Picture(file, size - QSize(0, toolbar)));
    engine.loadData(QStringLiteral("import QtQuick\nWindow { width: %1; height: %2; visible: true\n%3 }")
                        .arg(size.width())
                        .arg(size.height())
                        .arg(file.isEmpty()
                                 ? QString()
                                 : QStringLiteral("Image { y: %1; source: 'image://picture/it' }").arg(toolbar))
                        .toUtf8());
    return application.exec();
}
