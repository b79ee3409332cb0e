#include "platform/window/TextureItem.h"
#include "platform/window/TextureRegistry.h"
#include "support/TestCase.h"

#include <QFile>
#include <QQuickWindow>
#include <QSignalSpy>
#include <QTemporaryDir>

#include <sys/socket.h>

namespace {

constexpr qint64 texture = 7;

} // namespace

class TextureTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        Fixture()
        {
            int ends[2];
            socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends);
            link = std::make_unique<HostLink>(ends[0]);
            host = std::make_unique<HostLink>(ends[1]);
            link->start();
            host->start();
            registry = std::make_unique<TextureRegistry>(*link);
            connect(host.get(), &HostLink::pictureReleased, host.get(),
                    [this](qint64, quint64 offset) { released.append(offset); });
        }
        // A file of `pictures` squares, each of one colour.
        QString file(const QString &name, const QList<QRgb> &pictures, int side = 8)
        {
            QFile file(folder.filePath(name));
            file.open(QIODevice::WriteOnly);
            for (const QRgb colour : pictures) {
                for (int i = 0; i < side * side; ++i)
                    file.write(reinterpret_cast<const char *>(&colour), sizeof colour);
            }
            file.setPermissions(QFile::ReadOwner | QFile::WriteOwner);
            return file.fileName();
        }
        static HostLink::Picture picture(const QString &path, quint64 index = 0, quint32 side = 8)
        {
            return {texture, side, side, side * 4, index * side * side * 4, path};
        }
        QRgb colour() const { return registry->picture(texture).pixel(3, 3); }

        QTemporaryDir folder;
        std::unique_ptr<HostLink> link;
        std::unique_ptr<HostLink> host;
        std::unique_ptr<TextureRegistry> registry;
        QList<quint64> released;
    };

private slots:
    void theHostGetsEveryPlaceBack()
    {
        Fixture f;
        QSignalSpy changed(f.registry.get(), &TextureRegistry::pictureChanged);
        const QString path = f.file("a", {0xff0000ff, 0xff00ff00, 0xffff0000});
        f.host->sendPicture(f.picture(path, 0));
        QTRY_COMPARE(changed.size(), 1);
        QCOMPARE(f.colour(), 0xff0000ff);

        // Somebody still shows the first one.
        QImage shown = f.registry->picture(texture);
        f.host->sendPicture(f.picture(path, 1));
        f.host->sendPicture(f.picture(path, 2));
        QTRY_COMPARE(f.released, (QList<quint64>{256}));
        QCOMPARE(f.colour(), 0xffff0000);
        QCOMPARE(shown.pixel(0, 0), 0xff0000ff);
        shown = {};
        QTRY_COMPARE(f.released, (QList<quint64>{256, 0}));

        // The new file's first picture lies where the old one's was: that place is given back once, and at the end.
        f.host->sendPicture(f.picture(path, 0));
        QTRY_COMPARE(f.released, (QList<quint64>{256, 0, 512}));
        f.released.clear();
        const QString larger = f.file("b", {0xff123456, 0xff654321}, 16);
        f.host->sendPicture(f.picture(larger, 0, 16));
        f.host->sendPicture(f.picture(larger, 1, 16));
        QTRY_COMPARE(f.released, (QList<quint64>{0}));
        QCOMPARE(f.registry->picture(texture).size(), QSize(16, 16));

        f.host->sendPictureGone(texture);
        QTRY_COMPARE(f.released, (QList<quint64>{0, 1024}));
        QVERIFY(f.registry->picture(texture).isNull());
    }

    void aPictureOutsideItsFileIsRefused_data()
    {
        QTest::addColumn<HostLink::Picture>("picture");
        const quint32 huge = 0xffffffff;
        QTest::newRow("no width") << HostLink::Picture{texture, 0, 8, 32, 0, "a"};
        QTest::newRow("no height") << HostLink::Picture{texture, 8, 0, 32, 0, "a"};
        QTest::newRow("one row too many") << HostLink::Picture{texture, 8, 9, 32, 0, "a"};
        QTest::newRow("short rows") << HostLink::Picture{texture, 8, 8, 28, 0, "a"};
        QTest::newRow("odd rows") << HostLink::Picture{texture, 7, 7, 30, 0, "a"};
        QTest::newRow("starts too late") << HostLink::Picture{texture, 8, 8, 32, 4, "a"};
        QTest::newRow("starts behind the end") << HostLink::Picture{texture, 1, 1, 4, Q_UINT64_C(1) << 40, "a"};
        QTest::newRow("offset that wraps round") << HostLink::Picture{texture, 8, 8, 32, ~Q_UINT64_C(0) - 3, "a"};
        QTest::newRow("size that wraps round") << HostLink::Picture{texture, huge / 4, huge, huge - 3, 0, "a"};
        QTest::newRow("no file") << HostLink::Picture{texture, 8, 8, 32, 0, "nowhere"};
        QTest::newRow("a folder") << HostLink::Picture{texture, 8, 8, 32, 0, "."};
        QTest::newRow("readable by others") << HostLink::Picture{texture, 8, 8, 32, 0, "open"};
    }
    void aPictureOutsideItsFileIsRefused()
    {
        QFETCH(HostLink::Picture, picture);
        Fixture f;
        f.file("a", {0xffff0000});
        QFile::setPermissions(f.file("open", {0xff00ff00}), QFile::ReadOwner | QFile::ReadOther);
        f.host->sendPicture(f.picture(f.file("good", {0xffff0000, 0xff0000ff}), 1));
        QTRY_VERIFY(!f.registry->picture(texture).isNull());

        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^A picture for texture 7 is refused: "));
        picture.path = f.folder.filePath(picture.path);
        f.host->sendPicture(picture);
        QTRY_COMPARE(f.released, QList<quint64>{picture.offset});
        QCOMPARE(f.colour(), 0xff0000ff);
    }

    void theItemShowsTheLastPicture()
    {
        Fixture f;
        QQuickWindow window;
        window.resize(40, 40);
        window.setColor(Qt::white);
        TextureItem item(window.contentItem());
        item.setSize({20, 20});
        window.show();
        const auto pixel = [&](int x, int y) { return window.grabWindow().pixel(x, y); };
        const QString path = f.file("a", {0xff0000ff, 0xff00ff00, 0xffff0000});
        f.host->sendPicture(f.picture(path, 0));
        QTRY_VERIFY(!f.registry->picture(texture).isNull());
        QCOMPARE(pixel(10, 10), 0xffffffff);

        item.setTextureId(texture);
        QCOMPARE(pixel(10, 10), 0xff0000ff);
        QCOMPARE(pixel(30, 30), 0xffffffff);
        f.host->sendPicture(f.picture(path, 1));
        f.host->sendPicture(f.picture(path, 2));
        QTRY_COMPARE(f.colour(), 0xffff0000);
        item.setSize({40, 40});
        QCOMPARE(pixel(30, 30), 0xffff0000);
        QTRY_COMPARE(f.released.size(), 2);

        // Two colours above each other, enlarged: only smooth scaling mixes them.
        f.host->sendPicture({texture, 8, 16, 32, 0, path});
        QTRY_COMPARE(f.registry->picture(texture).height(), 16);
        const auto mixed = [&] {
            return qRed(pixel(20, 19)) == 0 && qGreen(pixel(20, 19)) > 0 && qBlue(pixel(20, 19)) > 0;
        };
        QVERIFY(mixed());
        item.setSmooth(false);
        QVERIFY(!mixed());

        item.setTextureId({});
        QCOMPARE(pixel(10, 10), 0xffffffff);
        item.setTextureId(texture);
        QCOMPARE(pixel(10, 10), 0xff0000ff);
        f.host->sendPictureGone(texture);
        QTRY_VERIFY(f.registry->picture(texture).isNull());
        QCOMPARE(pixel(10, 10), 0xffffffff);
        QTRY_COMPARE(f.released.size(), 4);
    }
};

TEST_CASE(TextureTest)
#include "TextureTest.moc"
