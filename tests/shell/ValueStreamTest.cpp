#include "shell/base/ValueStream.h"
#include "shell/base/OneSecondTicker.h"
#include "support/TestCase.h"

#include <QThread>

class ValueStreamTest : public QObject
{
    Q_OBJECT

private slots:
    void everyListenerHearsEachValueOnceAndInOrder()
    {
        ValueStream<int> stream;
        QStringList heard;
        const auto listener = [&](const char *name) {
            return [&heard, name](int value) { heard.append(QLatin1String(name) + QString::number(value)); };
        };
        stream.listen(this, listener("early "));
        stream.add(1);
        stream.add(2);
        // Replayed now, and not again when the value reaches the others.
        stream.listen(this, listener("late "));
        stream.listenToNew(this, listener("new "));
        QCOMPARE(heard, QStringList{"late 2"});
        QCoreApplication::processEvents();
        QCOMPARE(heard, (QStringList{"late 2", "early 1", "early 2"}));

        heard.clear();
        auto gone = std::make_unique<QObject>();
        stream.listen(gone.get(), listener("gone "));
        const QMetaObject::Connection cut = stream.listen(this, listener("cut "));
        // One that answers with a further value: the others hear this one first.
        stream.listenToNew(this, [&](int value) {
            if (value == 3)
                stream.add(4);
        });
        stream.add(3);
        gone.reset();
        disconnect(cut);
        heard.clear();
        QTRY_COMPARE(heard, (QStringList{"early 3", "late 3", "new 3", "early 4", "late 4", "new 4"}));
    }

    void aMissingValueIsToldButNotReplayed()
    {
        ValueStream<std::optional<QString>> stream;
        int present = 0;
        int missing = 0;
        const auto count = [&](const std::optional<QString> &value) { ++(value ? present : missing); };
        stream.listen(this, count);
        stream.add(QStringLiteral("x"));
        stream.add(std::nullopt);
        stream.listen(this, count);
        QCoreApplication::processEvents();
        QCOMPARE(present, 1);
        QCOMPARE(missing, 1);
    }

    // The listener may be what owns the stream.
    void aListenerMayEndTheStream()
    {
        auto stream = std::make_unique<ValueStream<QString>>();
        QString heard;
        stream->listen(this, [&](const QString &value) {
            stream.reset();
            heard += value;
        });
        stream->add(QStringLiteral("last"));
        stream->add(QStringLiteral("never"));
        QCoreApplication::processEvents();
        QCOMPARE(heard, QStringLiteral("last"));
    }

    void secondsTickOnceEvenAfterAPause()
    {
        int ticks = 0;
        OneSecondTicker ticker([&] { ++ticks; });
        ticker.start();
        QTest::qWait(900);
        QCOMPARE(ticks, 0);
        QThread::msleep(1250);
        QTest::qWait(200);
        QCOMPARE(ticks, 1);
        ticker.dispose();
        ticker.start();
        QTest::qWait(900);
        QCOMPARE(ticks, 1);
        QTRY_COMPARE_WITH_TIMEOUT(ticks, 2, 500);
    }
};

TEST_CASE(ValueStreamTest)
#include "ValueStreamTest.moc"
