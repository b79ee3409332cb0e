/*
 * Tests the way of a picture from the host to the screen. The host writes pixels into a file and
 * sends where they lie; the registry keeps the latest picture of each texture and tells the host
 * when a place in the file is free again; an item draws the picture of the texture it is given.
 * Both ends of the link live in this process, and messages arrive through the event loop, so the
 * tests wait for results instead of expecting them at once.
 */
#include "platform/window/TextureItem.h"
#include "platform/window/TextureRegistry.h"
#include "support/LinkPair.h"
#include "support/TestCase.h"

#include <QFile>
#include <QQuickWindow>
#include <QSignalSpy>
#include <QTemporaryDir>

namespace {

// The warnings that the tests expect name this number as well.
constexpr qint64 texture = 7;

} // namespace

class TextureTest : public QObject
{
    Q_OBJECT

private:
    // A host and a window joined by a link, with a folder for the picture files. The registry is
    // declared after the link it refers to, so it also goes before it.
    struct Fixture
    {
        Fixture()
        {
            connect(host, &HostLink::pictureReleased, host,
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
            // A file that others may read is refused, so whatever the umask allows is cut down to
            // the owner.
            file.setPermissions(QFile::ReadOwner | QFile::WriteOwner);
            return file.fileName();
        }
        static HostLink::Picture picture(const QString &path, quint64 index = 0, quint32 side = 8)
        {
            // Pictures lie behind one another without gaps: with a side of 8, number 1 starts at 1
            // * 8 * 8 * 4 = 256, and with a side of 16 at 1024.
            return {texture, side, side, side * 4, index * side * side * 4, path};
        }
        // Each picture of `file` has a single colour, so one pixel tells which it is.
        QRgb colour() const { return registry->picture(texture).pixel(3, 3); }

        QTemporaryDir folder;
        LinkPair link;
        HostLink *host = link.host.get();
        std::unique_ptr<TextureRegistry> registry = std::make_unique<TextureRegistry>(*link.window);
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
        // The second picture's place is free as soon as the third has come. The first one's, at 0,
        // isn't, because `shown` still reads from it.
        QTRY_COMPARE(f.released, (QList<quint64>{256}));
        QCOMPARE(f.colour(), 0xffff0000);
        QCOMPARE(shown.pixel(0, 0), 0xff0000ff);
        // With the last copy of the image gone, its place goes back without any further message.
        shown = {};
        QTRY_COMPARE(f.released, (QList<quint64>{256, 0}));

        // The new file's first picture lies where the old one's was: that place is given back once, and at the end.
        f.host->sendPicture(f.picture(path, 0));
        QTRY_COMPARE(f.released, (QList<quint64>{256, 0, 512}));
        f.released.clear();
        const QString larger = f.file("b", {0xff123456, 0xff654321}, 16);
        f.host->sendPicture(f.picture(larger, 0, 16));
        f.host->sendPicture(f.picture(larger, 1, 16));
        // While the new file's picture lies at 0, the old one's release must not be reported, or
        // the host would write over a place in use. Number 1 at 1024 then replaces it, and 0 comes
        // back a single time.
        QTRY_COMPARE(f.released, (QList<quint64>{0}));
        QCOMPARE(f.registry->picture(texture).size(), QSize(16, 16));

        f.host->sendPictureGone(texture);
        // The last picture has no successor; its place comes back because the texture is gone.
        QTRY_COMPARE(f.released, (QList<quint64>{0, 1024}));
        QVERIFY(f.registry->picture(texture).isNull());
    }

    void aPictureOutsideItsFileIsRefused_data()
    {
        QTest::addColumn<HostLink::Picture>("picture");
        const quint32 huge = 0xffffffff;
        QTest::newRow("no width") << HostLink::Picture{texture, 0, 8, 32, 0, "a"};
        QTest::newRow("no height") << HostLink::Picture{texture, 8, 0, 32, 0, "a"};
        // File "a" holds 8 rows of 32 bytes, 256 in all; nine rows would need 288.
        QTest::newRow("one row too many") << HostLink::Picture{texture, 8, 9, 32, 0, "a"};
        QTest::newRow("short rows") << HostLink::Picture{texture, 8, 8, 28, 0, "a"};
        // 30 bytes are enough for 7 pixels, and 7 such rows fit into the file. Only the row
        // length, no multiple of 4, is wrong.
        QTest::newRow("odd rows") << HostLink::Picture{texture, 7, 7, 30, 0, "a"};
        QTest::newRow("starts too late") << HostLink::Picture{texture, 8, 8, 32, 4, "a"};
        QTest::newRow("starts behind the end") << HostLink::Picture{texture, 1, 1, 4, Q_UINT64_C(1) << 40, "a"};
        // 2^64 - 4 plus 256 wraps round to 252, which would seem to lie inside the file.
        QTest::newRow("offset that wraps round") << HostLink::Picture{texture, 8, 8, 32, ~Q_UINT64_C(0) - 3, "a"};
        // The row length is exactly four times the width, so it passes by itself. Multiplied by
        // the height in 32 bits, the size would shrink to 4 bytes.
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
        // A good picture comes first, so that the test can see whether a refused one disturbs it.
        f.host->sendPicture(f.picture(f.file("good", {0xffff0000, 0xff0000ff}), 1));
        QTRY_VERIFY(!f.registry->picture(texture).isNull());

        // The test also fails if this warning doesn't come.
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^A picture for texture 7 is refused: "));
        picture.path = f.folder.filePath(picture.path);
        f.host->sendPicture(picture);
        // The place of a refused picture is given back as well; otherwise the host would wait for
        // it for ever. The picture shown before stays.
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
        // The picture has arrived, but the item hasn't been told which texture is its own.
        QCOMPARE(pixel(10, 10), 0xffffffff);

        item.setTextureId(texture);
        QCOMPARE(pixel(10, 10), 0xff0000ff);
        // Outside the item, which covers only 20 by 20, the window's white remains.
        QCOMPARE(pixel(30, 30), 0xffffffff);
        f.host->sendPicture(f.picture(path, 1));
        f.host->sendPicture(f.picture(path, 2));
        QTRY_COMPARE(f.colour(), 0xffff0000);
        item.setSize({40, 40});
        QCOMPARE(pixel(30, 30), 0xffff0000);
        // The places of the first two pictures are back, so neither the item nor its drawing still
        // holds on to them.
        QTRY_COMPARE(f.released.size(), 2);

        // Two colours above each other, enlarged: only smooth scaling mixes them.
        f.host->sendPicture({texture, 8, 16, 32, 0, path});
        QTRY_COMPARE(f.registry->picture(texture).height(), 16);
        // The first two squares read as one picture put blue above green, and at a height of 40
        // they meet at y = 20. Smooth scaling gives row 19 a share of both; without it the row is
        // pure blue.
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
        // Two more since the last count: the third square's place, replaced by the tall picture,
        // and the tall picture's own.
        QTRY_COMPARE(f.released.size(), 4);
    }

    void whatHasntChangedStays_data()
    {
        QTest::addColumn<QSize>("shown");
        QTest::newRow("as it is") << QSize(200, 160);
        QTest::newRow("a little smaller") << QSize(133, 107);
        QTest::newRow("much smaller") << QSize(66, 53);
        QTest::newRow("larger") << QSize(260, 200);
        QTest::newRow("larger than the window") << QSize(500, 400);
    }
    // The host names the rows that changed, and the window looks as if it had drawn everything.
    void whatHasntChangedStays()
    {
        QFETCH(QSize, shown);
        Fixture f;
        const QSize size(200, 160);
        const qsizetype bytes = qsizetype(size.width()) * size.height() * 4;
        // The pictures take turns in three places, so a new one isn't written over the one that is
        // on the screen.
        constexpr int places = 3;
        QFile file(f.folder.filePath("a"));
        QVERIFY(file.open(QIODevice::ReadWrite) && file.resize(bytes * places));
        file.setPermissions(QFile::ReadOwner | QFile::WriteOwner);
        uchar *shared = file.map(0, bytes * places);

        QImage desktop(size, QImage::Format_RGB32);
        // Neighbouring rows and columns differ, so a row that is stale or shifted shows up in the
        // comparison.
        for (int y = 0; y < size.height(); ++y) {
            for (int x = 0; x < size.width(); ++x)
                desktop.setPixelColor(x, y, QColor((x * 7 + y * 3) % 256, x * y % 256, (x + y * 11) % 256));
        }
        int sent = 0;
        const auto send = [&](int first, int count) {
            const quint64 offset = quint64(sent++ % places * bytes);
            // The whole desktop is written each time; `first` and `count` only tell the window
            // which rows differ from the picture before. The copy fits because a row is 200 * 4 =
            // 800 bytes without padding.
            std::memcpy(shared + offset, desktop.constBits(), size_t(bytes));
            HostLink::Picture picture{texture, 200, 160, 800, offset, file.fileName(), quint32(first), quint32(count)};
            f.host->sendPicture(picture);
        };
        const auto paint = [&](int first, int count, QColor colour) {
            // Only every other pixel is painted, starting at a column that shifts with the row, so
            // old and new colours lie side by side and scaling has to mix them.
            for (int y = first; y < first + count; ++y) {
                for (int x = y % 5; x < size.width(); x += 2)
                    desktop.setPixelColor(x, y, colour);
            }
        };

        QQuickWindow window;
        window.resize(300, 240);
        TextureItem item(window.contentItem());
        item.setSize(shown);
        item.setTextureId(texture);
        window.show();
        const auto isRight = [&] {
            // One that has shown nothing before.
            QQuickWindow another;
            another.resize(window.size());
            // An item in a fresh window has no earlier drawing to build on and must draw
            // everything. Its image is therefore the measure for the window that draws only
            // changes.
            TextureItem whole(another.contentItem());
            whole.setSize(item.size());
            whole.setPosition(item.position());
            whole.setTextureId(texture);
            another.show();
            return window.grabWindow() == another.grabWindow();
        };
        const auto arrives = [&] { return f.registry->picture(texture) == desktop; };

        // A host that names none.
        send(0, 0);
        QTRY_VERIFY(arrives());
        QVERIFY(isRight());
        // The first row, some in the middle, the last row and nearly all: the edges matter because
        // scaling mixes a row with its neighbours.
        for (const auto &[first, count] : {std::pair(0, 1), {70, 9}, {159, 1}, {3, 150}}) {
            paint(first, count, Qt::red);
            send(first, count);
            QTRY_VERIFY(arrives());
            QVERIFY(isRight());
        }
        // Two between two frames.
        paint(20, 5, Qt::green);
        send(20, 5);
        paint(120, 5, Qt::blue);
        send(120, 5);
        // Only the last picture is drawn, but its message names rows 120 to 124 alone. Rows 20 to
        // 24 of the one before have to be drawn anew too.
        QTRY_VERIFY(arrives());
        QVERIFY(isRight());
        // One that the window can't take, and another that builds on it.
        paint(40, 5, Qt::yellow);
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^A picture for texture 7 is refused: "));
        // The offset lies far beyond the file's 384,000 bytes. The next picture contains rows 40
        // to 44 as well but names only 140 to 144, so the rows of the refused one must not be
        // forgotten.
        f.host->sendPicture({texture, 200, 160, 800, 1 << 30, file.fileName(), 40, 5});
        paint(140, 5, Qt::cyan);
        send(140, 5);
        QTRY_VERIFY(arrives());
        QVERIFY(isRight());
        // Scrolled and in another size, with a change in the same frame.
        item.setPosition({-30, -17});
        // The place and scale of every row change together with two rows of content, so what was
        // drawn before no longer fits where it was.
        item.setSize(item.size() * 0.9);
        paint(90, 2, Qt::white);
        send(90, 2);
        QTRY_VERIFY(arrives());
        QVERIFY(isRight());
        // Rows that aren't there.
        paint(10, 30, Qt::magenta);
        // Rows 150 to 169 are named, but the picture ends at 159, and the rows really painted are
        // 10 to 39. The window must still look right, so it can't trust a range that doesn't fit.
        send(150, 20);
        QTRY_VERIFY(arrives());
        QVERIFY(isRight());
    }
};

TEST_CASE(TextureTest)
#include "TextureTest.moc"
