#include "shell/pictures/RawImageProvider.h"
#include "shell/pictures/RawImageLoader.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

// Red above, blue below; the fourth byte says transparent, as captured screens often do.
QByteArray flag(int width, int height)
{
    QByteArray pixels;
    for (int y = 0; y < height; ++y) {
        for (int x = 0; x < width; ++x)
            pixels.append(y < height / 2 ? QByteArray("\0\0\xff\0", 4) : QByteArray("\xff\0\0\0", 4));
    }
    return pixels;
}

} // namespace

class RawImageProviderTest : public QObject
{
    Q_OBJECT

private slots:
    void equalPicturesAreOne()
    {
        const auto first = RawImageProvider::fromRawImage(flag(4, 2), 4, 2);
        const auto again = RawImageProvider::fromRawImage(flag(4, 2), 4, 2);
        QCOMPARE(again.obtainKey(), first.obtainKey());
        QCOMPARE(again.source(), first.source());
        QCOMPARE(again.loadImage().constBits(), first.loadImage().constBits());

        QByteArray changed = flag(4, 2);
        changed[0] = 1;
        for (const auto &other :
             {RawImageProvider::fromRawImage(changed, 4, 2), RawImageProvider::fromRawImage(flag(4, 2), 2, 4)}) {
            QVERIFY(!other.isNull());
            QVERIFY(other.obtainKey() != first.obtainKey());
            QVERIFY(other.source() != first.source());
        }
    }

    void onlyWholePicturesAreTaken()
    {
        const QByteArray pixels = flag(4, 2);
        const std::pair<qint64, qint64> wrong[] = {{4, 1},
                                                   {4, 3},
                                                   {0, 0},
                                                   {-4, -2},
                                                   {8, 0},
                                                   {Q_INT64_C(1) << 62, 4},
                                                   {Q_INT64_C(1) << 32, Q_INT64_C(1) << 32}};
        for (const auto &[width, height] : wrong)
            QVERIFY(RawImageProvider::fromRawImage(pixels, width, height).isNull());
        QVERIFY(RawImageProvider::fromRawImage(pixels.chopped(1), 4, 2).isNull());
        QVERIFY(RawImageProvider::fromRawImage({}, 0, 0).source().isEmpty());
        QVERIFY(RawImageProvider().loadImage().isNull());
    }

    void pixelsLiveAsLongAsSomebodyNeedsThem()
    {
        auto picture = RawImageProvider::fromRawImage(flag(4, 2), 4, 2);
        const QString id = picture.source().section(u'/', -1);
        QImage image = picture.loadImage();
        picture = {};
        QCOMPARE(image.pixel(0, 0), 0xffff0000);
        QVERIFY(!RawImageProvider::find(id).isNull());
        image = {};
        QVERIFY(RawImageProvider::find(id).isNull());
    }

    void anImageShowsIt()
    {
        QQmlEngine engine;
        RawImageLoader::install(engine);
        const auto picture = RawImageProvider::fromRawImage(flag(80, 40), 80, 40);
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQuick
            Image {
                required property var picture
                source: picture.source
            })",
                          {});
        const auto create = [&](QSize sourceSize) {
            std::unique_ptr<QObject> image(component.createWithInitialProperties(
                {{"picture", QVariant::fromValue(picture)}, {"sourceSize", sourceSize}}));
            return std::unique_ptr<QQuickItem>(qobject_cast<QQuickItem *>(image.release()));
        };
        const auto image = create({});
        QCOMPARE(image->size(), QSizeF(80, 40));
        QCOMPARE(create({20, 20})->size(), QSizeF(20, 10));
        QCOMPARE(create({30, 0})->size(), QSizeF(30, 15));
        QCOMPARE(create({200, 200})->size(), QSizeF(80, 40));

        QQuickWindow window;
        window.resize(80, 40);
        image->setParentItem(window.contentItem());
        window.show();
        const QImage shown = window.grabWindow();
        QCOMPARE(shown.pixel(40, 5), 0xffff0000);
        QCOMPARE(shown.pixel(40, 35), 0xff0000ff);
    }
};

TEST_CASE(RawImageProviderTest)
#include "RawImageProviderTest.moc"
