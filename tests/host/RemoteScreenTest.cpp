/*
 * Checks how a desktop that is drawn here reaches a window as pictures in a file. A scene takes
 * keys and paints itself, a RemoteScreen sends the pictures over the host's end of a link, and the
 * window's end gathers them in m_pictures. The window gives a picture back by its offset, and
 * until then the host may not draw over it. Each test starts with a new pair of links and an empty
 * list.
 */
#include "host/session/RemoteScreen.h"
#include "host/session/DesktopScene.h"
#include "support/LinkPair.h"
#include "support/TestCase.h"

#include <QFile>
#include <QPainter>

namespace {

QImage read(const HostLink::Picture &picture)
{
    QFile file(picture.path);
    // A file can hold several pictures, so reading starts at the offset of this one. If that
    // fails, the image is null.
    if (!file.open(QIODevice::ReadOnly) || !file.seek(qint64(picture.offset)))
        return {};
    const QByteArray bytes = file.read(picture.bytesPerRow * picture.height);
    // The image only borrows the bytes, which are gone when this function returns, hence the copy.
    return QImage(reinterpret_cast<const uchar *>(bytes.constData()), int(picture.width), int(picture.height),
                  picture.bytesPerRow, QImage::Format_RGB32)
        .copy();
}

} // namespace

class RemoteScreenTest : public QObject
{
    Q_OBJECT

private slots:
    void init()
    {
        // Replaces the pair of the test before, so nothing that is still under way there can end
        // up in this list.
        m_link.emplace();
        m_pictures.clear();
        connect(m_link->window.get(), &HostLink::pictureArrived, this,
                [this](const HostLink::Picture &picture) { m_pictures.append(picture); });
    }

    void aLongNoteShowsItsEnd()
    {
        DesktopScene scene(QStringLiteral("PC"), Qt::darkCyan);
        const auto draw = [&scene] {
            QImage image(scene.size(), QImage::Format_RGB32);
            QPainter painter(&image);
            scene.paint(painter, image.rect());
            return image;
        };
        scene.pressKey(Qt::Key_A, {}, QStringLiteral("a"));
        // Moves the place where one types 30 lines down. The b typed there can only change the
        // drawing if that part of the note is visible.
        for (int line = 0; line < 30; ++line)
            scene.pressKey(Qt::Key_Return, {}, QStringLiteral("\r"));
        const QImage before = draw();
        scene.pressKey(Qt::Key_B, {}, QStringLiteral("b"));
        QVERIFY(draw() != before);
    }

    void aPictureIsLeftAloneUntilItIsReleased()
    {
        DesktopScene scene(QStringLiteral("PC"), Qt::darkCyan);
        RemoteScreen screen(*m_link->host, scene, QRect({}, scene.size()), 1);
        screen.setSize({960, 540});
        QTRY_COMPARE(m_pictures.size(), 1);
        const QFileDevice::Permissions others =
            QFile::ReadGroup | QFile::ReadOther | QFile::WriteGroup | QFile::WriteOther;
        QVERIFY(!(QFile::permissions(m_pictures[0].path) & others));
        // Read now, since this place in the file is drawn over once it is released.
        const QImage first = read(m_pictures[0]);

        scene.pressKey(Qt::Key_A, {}, QStringLiteral("a"));
        QTRY_COMPARE(m_pictures.size(), 2);
        // Both are in use now: what changes has to wait.
        scene.pressKey(Qt::Key_B, {}, QStringLiteral("b"));
        // Long enough for a third picture to arrive, if one were sent in spite of the two in use.
        QTest::qWait(100);
        QCOMPARE(m_pictures.size(), 2);
        QCOMPARE(read(m_pictures[0]), first);

        // 1 is the number with which the screen was made above.
        m_link->window->sendPictureReleased(1, m_pictures[0].offset);
        QTRY_COMPARE(m_pictures.size(), 3);
        // The new picture takes the place that was given back.
        QCOMPARE(m_pictures[2].offset, m_pictures[0].offset);
        // Drawn piece by piece it is the same as drawn at once. Where pieces meet, edges may differ by a shade.
        QImage whole(960, 540, QImage::Format_RGB32);
        QPainter painter(&whole);
        painter.scale(0.5, 0.5);
        scene.paint(painter, QRect({}, scene.size()));
        painter.end();
        const QImage last = read(m_pictures[2]);
        int different = 0;
        for (int y = 0; y < whole.height(); ++y) {
            for (int x = 0; x < whole.width(); ++x)
                different += qAbs(qGray(whole.pixel(x, y)) - qGray(last.pixel(x, y))) > 8;
        }
        // Shades of grey that are more than 8 apart count as different, and fewer than 20 of the
        // 518,400 pixels may be.
        QVERIFY2(different < 20, qPrintable(QString::number(different)));
        QVERIFY(last != first);
        // What the window isn't told of is as it was, below the clock.
        const QImage before = read(m_pictures[1]);
        // With 50 changed rows from row 200 on, rows 100 to 199 and those from 250 on have to be
        // the same as in the picture before. The rows above 100 are left out because of the clock.
        const auto [from, rows] = std::pair(int(m_pictures[2].firstChangedRow), int(m_pictures[2].changedRows));
        QVERIFY(from > 100 && rows > 0 && from + rows < last.height());
        QCOMPARE(last.copy(0, 100, 960, from - 100), before.copy(0, 100, 960, from - 100));
        QCOMPARE(last.copy(0, from + rows, 960, 540), before.copy(0, from + rows, 960, 540));
    }

    void aNewSizeGetsANewFile()
    {
        DesktopScene scene(QStringLiteral("PC"), Qt::darkCyan, 2);
        // The right one of two monitors, which begins where the first one's 1920 pixels end.
        RemoteScreen screen(*m_link->host, scene, QRect({1920, 0}, DesktopScene::monitorSize), 2);
        screen.setSize({960, 540});
        screen.setSize({800, 450});
        QTRY_COMPARE(m_pictures.size(), 2);
        QVERIFY(m_pictures[0].path != m_pictures[1].path);
        // The old one stays as long as the window may still be opening it, and letting it go frees nothing of the new.
        QVERIFY(QFile::exists(m_pictures[0].path));
        m_link->window->sendPictureReleased(2, m_pictures[0].offset);
        QTRY_VERIFY(!QFile::exists(m_pictures[0].path));
        QCOMPARE(read(m_pictures[1]).size(), QSize(800, 450));
        // A window that asks for more than the desktop has gets the desktop.
        screen.setSize({2'000'000'000, 1});
        QTRY_COMPARE(m_pictures.size(), 3);
        // The width is cut to the monitor's 1920, and the height of 1 stays. At four bytes a
        // pixel, a row as wide as asked for would have 8,000,000,000 bytes, more than 32 bits can
        // count.
        QCOMPARE(read(m_pictures[2]).size(), QSize(1920, 1));
    }

private:
    // Optional, so that init() can build it anew for each test.
    std::optional<LinkPair> m_link;
    QList<HostLink::Picture> m_pictures;
};

TEST_CASE(RemoteScreenTest)
#include "RemoteScreenTest.moc"
