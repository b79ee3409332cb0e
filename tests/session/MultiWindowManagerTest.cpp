/*
 * Checks how a session keeps track of several windows that show parts of one remote desktop, and
 * how a point in its own window becomes a place on that desktop. Most messages on allWindows carry
 * a window number followed by a size, position, texture or scroll offset, while windowFocused
 * lists the windows themselves. In the other direction the session reports its own window on
 * ownWindow. A test builds a fresh Fixture, so nothing is carried over from one to the next.
 */
#include "SessionModels.h"

#include "support/TestCase.h"

using namespace SessionChannels;

class MultiWindowManagerTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        explicit Fixture(int id = 0) : models(host, id) {}
        void tell(const char *method, const QList<int> &numbers)
        {
            host.push(allWindows, method, QVariantList(numbers.begin(), numbers.end()));
        }
        // Window 0 shows the left half of a desktop of 2000 by 1000 at half its size, window 1 the right one beside it.
        void openTwoWindows()
        {
            tell("clientSurfaceResized", {0, 600, 600});
            tell("clientSurfaceResized", {1, 600, 600});
            tell("windowMoved", {0, 100, 50});
            tell("windowMoved", {1, 700, 50});
            // After the window number come the size of the desktop's part, its size in the window
            // and where the part begins. 1000 shown on 500 makes a factor of 2, and 100 of the
            // window's 600 pixels stay empty on the right and below.
            tell("updateTextureInfo", {0, 1000, 1000, 500, 500, 0, 0});
            tell("updateTextureInfo", {1, 1000, 1000, 500, 500, 1000, 0});
            tell("windowFocused", {0, 1});
        }

        // The order matters: members are built from top to bottom, models needs the host, and
        // windows refers into models.
        FakeHost host;
        SessionModels models;
        MultiWindowManager &windows = models.windows;
    };

private slots:
    void knowsTheWindowsOfTheSession()
    {
        Fixture f;
        // Before the host has listed any windows the stack holds window 0, and the empty list at
        // the end brings that back.
        QCOMPARE(f.windows.getFocusStack(), QList<int>{0});
        f.openTwoWindows();
        f.tell("updateScrollOffset", {1, 100, 50});
        // Window 2 isn't among the focused windows, so its geometry reads as empty in spite of
        // this size.
        f.tell("clientSurfaceResized", {2, 10, 10});
        QCOMPARE(f.windows.getFocusStack(), (QList<int>{0, 1}));
        QCOMPARE(f.windows.getWindowGeometry(1).rect(), QRectF(700, 50, 600, 600));
        QCOMPARE(f.windows.getWindowGeometry(2).rect(), QRectF());
        QCOMPARE(f.windows.getTextureRect(1), QRectF(-100, -50, 500, 500));

        // Too few numbers, a fraction, text and no value at all: each gets an error, and window 1
        // keeps its size.
        for (const auto &[method, payload] :
             {std::pair("clientSurfaceResized", QVariant(values(1, 800))),
              std::pair("clientSurfaceResized", QVariant(values(1, 800, 600.5))),
              std::pair("windowFocused", QVariant("0")), std::pair("updateTextureInfo", QVariant())})
            QVERIFY(!f.host.push(allWindows, method, payload).error.isEmpty());
        QCOMPARE(f.windows.getWindowGeometry(1).size, QSizeF(600, 600));
        f.tell("windowFocused", {});
        QCOMPARE(f.windows.getFocusStack(), QList<int>{0});
    }

    void tellsOfItsOwnWindow()
    {
        Fixture f(3);
        f.models.window.updateClientSize(800, 470, 1);
        f.windows.sendScrollOffset({7, 8});
        QCOMPARE(f.host.take(ownWindow).first().argument, QVariant(values(3, 7.0, 8.0)));
        f.host.push(allWindows, "synchroniseWindowData");
        QCOMPARE(f.host.take(ownWindow),
                 (QList<FakeHost::Call>{{ownWindow, "updateWindowData",
                                         QVariantMap{{"windowId", 3},
                                                     {"size", values(800.0, 470.0)},
                                                     {"position", values(10.0, 20.0)},
                                                     {"scrollOffset", values(7.0, 8.0)}}}}));
    }

    void findsThePlaceOnTheRemoteDesktop_data()
    {
        QTest::addColumn<bool>("two");
        QTest::addColumn<QPointF>("scrolled");
        QTest::addColumn<QPointF>("point");
        QTest::addColumn<QPointF>("place");
        const QPointF none(0, 0);
        QTest::newRow("inside") << false << none << QPointF(10, 20) << QPointF(20, 40);
        // The offset is added before scaling: (10 + 100) * 2 = 220 and (20 + 50) * 2 = 140.
        QTest::newRow("scrolled") << false << QPointF(100, 50) << QPointF(10, 20) << QPointF(220, 140);
        QTest::newRow("one window: a drag goes on outside") << false << none << QPointF(-5, 700) << QPointF(-10, 1400);
        QTest::newRow("two windows: inside") << true << none << QPointF(10.5, 20) << QPointF(21, 40);
        // The picture ends at 500 and the window at 600, so 550 is pulled back to 500, which is
        // 1000 on the desktop.
        QTest::newRow("beside the picture") << true << none << QPointF(550, 20) << QPointF(1000, 40);
        // Window 0 stands at 100 on the screen, so 610 is 710 there and 10 inside window 1. Its
        // half begins at 1000: 1000 + 10 * 2 = 1020.
        QTest::newRow("over the other window") << true << none << QPointF(610, 20) << QPointF(1020, 40);
        QTest::newRow("on the edge between them") << true << none << QPointF(600, 20) << QPointF(1000, 40);
        // 1250 on the screen is 550 in window 1, past its picture. The point is then clamped in
        // window 0, to 1000, and not to the far edge of window 1 at 2000.
        QTest::newRow("beside the other's picture") << true << none << QPointF(1150, 20) << QPointF(1000, 40);
        QTest::newRow("over neither") << true << none << QPointF(-50, 900) << QPointF(0, 1000);
    }
    void findsThePlaceOnTheRemoteDesktop()
    {
        QFETCH(const bool, two);
        QFETCH(const QPointF, scrolled);
        QFETCH(const QPointF, point);
        QFETCH(const QPointF, place);
        Fixture f;
        f.openTwoWindows();
        if (!two)
            f.tell("windowFocused", {0});
        f.windows.sendScrollOffset(scrolled);
        QCOMPARE(f.windows.toDesktop(point), place);
    }

    void knowsNoPlaceWithoutATexture()
    {
        Fixture f;
        QCOMPARE(f.windows.toDesktop({1, 1}), std::nullopt);
        f.tell("windowFocused", {0, 1});
        // A picture without a positive width gives no usable scale, so the result is nullopt, as
        // it is before a texture is known.
        for (const int width : {0, -5}) {
            f.tell("updateTextureInfo", {0, 1000, 1000, width, 500, 0, 0});
            QCOMPARE(f.windows.toDesktop({1, 1}), std::nullopt);
        }
    }
};

TEST_CASE(MultiWindowManagerTest)
#include "MultiWindowManagerTest.moc"
