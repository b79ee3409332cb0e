/*
 * Checks the link between the window and its host: calls and their answers, large messages,
 * pictures, keys, broken input and the closing of an end. Some tests join two ends with a LinkPair
 * and put a MethodChannel on each; where raw bytes or the sockets themselves matter, the test
 * makes the socket pair and holds the ends. What crosses a link arrives through the event loop, so
 * checks wait for it with the QTRY macros. The last test needs no link and looks at the memory of
 * a sent message.
 */
#include "platform/link/MethodChannel.h"
#include "support/FakeHost.h"
#include "support/LinkPair.h"
#include "support/TestCase.h"

#include <QProcess>
#include <QRandomGenerator>
#include <QSignalSpy>

#include <sys/socket.h>
#include <unistd.h>

namespace {

const QString channelName = QStringLiteral("com.ostrane.viewer/test");

} // namespace

class HostLinkTest : public QObject
{
    Q_OBJECT

private slots:
    void callsAreAnsweredWhateverTheOrder()
    {
        LinkPair link;
        MethodChannel listening(*link.host, channelName);
        QList<MethodChannel::Respond> later;
        listening.onOther([&](const MethodCall &call, const MethodChannel::Respond &respond) {
            if (call.is("later"))
                later.append(respond);
            else
                respond(call.reader().readInt() * 2);
        });

        MethodChannel calling(*link.window, channelName);
        QStringList answers;
        const auto note = [&](const char *name) {
            return [&answers, name](const MethodReply &reply) {
                answers.append(QLatin1String(name)
                               + (reply.isSuccess() ? reply.result().toString() : reply.errorMessage()));
            };
        };
        auto gone = std::make_unique<QObject>();
        calling.call(QLatin1StringView("later"), {}, this, note("later "));
        calling.call(QLatin1StringView("double"), 21, gone.get(), note("gone "));
        calling.call(QLatin1StringView("double"), 21, this, note("double "));
        // The listener's readInt refuses 2.5, and the caller gets that as an error reply instead
        // of no reply.
        calling.call(QLatin1StringView("double"), 2.5, this, note("error "));
        // The receiver goes before its answer can arrive, so that answer is dropped and its
        // function isn't called. Of the four calls only two are answered at first, as the one for
        // later is still held back.
        gone.reset();
        QTRY_COMPARE(answers.size(), 2);
        later.takeFirst()(QStringLiteral("done"));
        QTRY_COMPARE(
            answers,
            (QStringList{"double 42", "error Expected an integer, found a floating-point number", "later done"}));

        MethodChannel nobody(*link.window, QStringLiteral("com.ostrane.viewer/nobody"));
        bool notHandled = false;
        nobody.call(QLatin1StringView("x"), {}, this,
                    [&](const MethodReply &reply) { notHandled = reply.kind() == MethodReply::Kind::NotHandled; });
        QTRY_VERIFY(notHandled);

        // Who waits for an answer isn't left waiting because it makes no sense.
        link.host->setMessageHandler(nobody.name(), this, [](QByteArrayView, const BinaryMessenger::Answer &answer) {
            // The length is given because the first byte is zero, where a plain literal would be
            // taken to end.
            answer(QByteArrayView("\x00\x07", 2));
        });
        QString error;
        nobody.call(QLatin1StringView("x"), {}, this, [&](const MethodReply &reply) { error = reply.errorMessage(); });
        QTRY_COMPARE(error, QStringLiteral("Message corrupted: it ends early"));
    }

    // More than the socket takes at once, in both directions.
    void largeMessagesArriveWhole()
    {
        LinkPair link;
        QByteArray bytes(20'000'000, Qt::Uninitialized);
        // A fixed seed gives the same bytes in each run. 20,000,000 bytes make 5,000,000 numbers
        // of 4 bytes, so none is left unset.
        QRandomGenerator(1).fillRange(reinterpret_cast<quint32 *>(bytes.data()), bytes.size() / 4);
        MethodChannel listening(*link.host, channelName);
        listening.onOther([](const MethodCall &call) { return call.argument(); });
        MethodChannel calling(*link.window, channelName);
        int arrived = 0;
        for (int i = 0; i < 2; ++i) {
            calling.call(QLatin1StringView("echo"), bytes, this,
                         [&](const MethodReply &reply) { arrived += reply.result().toByteArray() == bytes; });
        }
        QTRY_COMPARE_WITH_TIMEOUT(arrived, 2, 20'000);
    }

    // A host that always has the beginning of another frame under way doesn't keep the window from drawing.
    void aBusyHostLeavesTheWindowTime()
    {
        int ends[2];
        socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends);
        HostLink window(ends[0]);
        const QByteArray frame = QByteArray::fromHex("09000000"
                                                     "04"
                                                     "0100000000000000");
        const auto write = [&](const QByteArray &bytes) {
            QCOMPARE(::write(ends[1], bytes, bytes.size()), bytes.size());
        };
        int frames = 0;
        bool hadTime = false;
        connect(&window, &HostLink::pictureGone, this, [&] {
            // Each frame that is handled completes the next one and begins another, so the link
            // doesn't run out of input. The limit of 1000 ends this if the link never returns to
            // the event loop, and the check for fewer than 10 then fails.
            if (++frames < 1000 && !hadTime)
                write(frame.sliced(3) + frame.first(3));
        });
        write(frame + frame.first(3));
        // Runs as soon as the event loop gets a turn, which it can't while the link goes on
        // reading.
        QTimer::singleShot(0, this, [&] { hadTime = true; });
        window.start();
        QTRY_VERIFY(hadTime);
        QVERIFY2(frames < 10, qPrintable(QString::number(frames)));
        ::close(ends[1]);
    }

    void whatAWindowStartsDoesNotKeepTheLinkOpen()
    {
        int ends[2];
        // Without SOCK_CLOEXEC here, it is up to the link to keep its end from child processes. A
        // copy inherited by sleep would hold the socket open for 60 seconds, and the host wouldn't
        // learn that the window has gone.
        socketpair(AF_UNIX, SOCK_STREAM, 0, ends);
        auto window = std::make_unique<HostLink>(ends[0]);
        HostLink host(ends[1]);
        QSignalSpy closed(&host, &HostLink::closed);
        host.start();
        QProcess other;
        other.start(QStringLiteral("sleep"), {QStringLiteral("60")});
        QVERIFY(other.waitForStarted());
        window.reset();
        QTRY_COMPARE(closed.size(), 1);
        other.kill();
        other.waitForFinished();
    }

    void picturesAndKeysCross()
    {
        LinkPair link;
        QList<HostLink::Picture> pictures;
        connect(link.window.get(), &HostLink::pictureArrived, this,
                [&](const HostLink::Picture &picture) { pictures.append(picture); });
        QSignalSpy keys(link.host.get(), &HostLink::keyArrived);
        link.host->sendPicture({-3, 1920, 1080, 7680, Q_UINT64_C(1) << 33, QStringLiteral("/tmp/é")});
        // Rows 1070 to 1079 are the last ten of 1080. The picture above names no rows, which
        // arrives as 0, and its offset of 2 to the power of 33 doesn't fit into 32 bits.
        link.host->sendPicture({-3, 1920, 1080, 7680, 0, QStringLiteral("/tmp/é"), 1070, 10});
        link.window->sendKey(true, Qt::Key_A, Qt::ShiftModifier, QStringLiteral("A"));
        QTRY_COMPARE(pictures.size(), 2);
        QCOMPARE(pictures[0].texture, -3);
        QCOMPARE(pictures[0].bytesPerRow, 7680u);
        QCOMPARE(pictures[0].offset, Q_UINT64_C(1) << 33);
        QCOMPARE(pictures[0].path, QStringLiteral("/tmp/é"));
        QCOMPARE(pictures[0].changedRows, 0u);
        QCOMPARE(pictures[1].firstChangedRow, 1070u);
        QCOMPARE(pictures[1].changedRows, 10u);
        QTRY_COMPARE(keys.size(), 1);
        QCOMPARE(keys[0].at(3).toString(), QStringLiteral("A"));
    }

    void brokenFramesAndAClosedEndAreTold()
    {
        for (const char *hex : {"00000000", "ffffffff01", "0100000063", "03000000010000", "0600000003aabbccddee"}) {
            int ends[2];
            socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends);
            HostLink link(ends[0]);
            QSignalSpy broken(&link, &HostLink::broken);
            // With more bytes behind the frame and the far end still open, the link can only be
            // complaining about the frame itself, not about a closed socket.
            const QByteArray bytes = QByteArray::fromHex(hex) + "...";
            QCOMPARE(::write(ends[1], bytes.data(), size_t(bytes.size())), ssize_t(bytes.size()));
            link.start();
            QTRY_COMPARE_WITH_TIMEOUT(broken.size(), 1, 1000);
            ::close(ends[1]);
        }

        LinkPair link;
        QSignalSpy closed(link.window.get(), &HostLink::closed);
        link.host.reset();
        QTRY_COMPARE(closed.size(), 1);
        // Sending into the void does nothing.
        MethodChannel(*link.window, channelName).call(QLatin1StringView("x"));
    }

    void whatWasSentLeavesItsBuffers()
    {
        // Looks at the message's memory when it has been sent.
        struct Watching : FakeHost
        {
            // Keeps a view, because a copy would hold the text whatever the channel does with its
            // own memory.
            void send(const QString &, QByteArrayView message, Answer) override { sent = message; }
            QByteArrayView sent;
        } host;
        MethodChannel channel(host, channelName);
        channel.call(QLatin1StringView("enter"), QStringLiteral("s3cret"));
        // Without this the next check would also pass if nothing had been sent.
        QVERIFY(!host.sent.isEmpty());
        QVERIFY(!host.sent.contains("s3cret"));
    }
};

TEST_CASE(HostLinkTest)
#include "HostLinkTest.moc"
