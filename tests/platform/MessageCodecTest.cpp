/*
 * Tests the binary message format: values against their exact bytes, then damaged messages, then
 * random ones. The helpers wrap a writer or a reader around one shared codec that also knows the
 * native records. A failure inside the reader or writer comes as a MessageError, which the tests
 * for bad input either turn into text or expect directly.
 */
#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/MessageWriter.h"
#include "platform/messages/NativeTypes.h"
#include "platform/messages/ValueMap.h"
#include "support/TestCase.h"

#include <QRandomGenerator>

#include <limits>

namespace {

// Built at the first call and kept until the program ends, so the pointer handed to readers and
// writers stays valid.
const NativeMessageCodec &codec()
{
    static const NativeMessageCodec all(nativeTypeReaders(), nativeTypeWriters());
    return all;
}

QByteArray written(const QVariant &value)
{
    MessageWriter writer(&codec());
    writer.writeValue(value);
    return writer.bytes();
}

// Demands that the value fills the message: without expectEnd, bytes left over behind a good value
// would go unnoticed.
QVariant read(const QByteArray &bytes)
{
    MessageReader reader(bytes, &codec());
    const QVariant value = reader.readValue();
    reader.expectEnd();
    return value;
}

// The error's text, or an empty string if the message could be read. Anything thrown that isn't a
// MessageError passes through and fails the test.
QString readError(const QByteArray &bytes)
{
    try {
        read(bytes);
    } catch (const MessageError &error) {
        return error.text();
    }
    return {};
}

// With no server it is the shortest record of its kind: 83 and three empty texts, each a single
// zero byte.
NativeValue proxy(const QString &server = {})
{
    return std::make_shared<ProxyParameters>(server, QString(), QString());
}

} // namespace

class MessageCodecTest : public QObject
{
    Q_OBJECT

private slots:
    void standardValuesAsBytes_data()
    {
        QTest::addColumn<QVariant>("value");
        QTest::addColumn<QByteArray>("hex");

        QTest::newRow("null") << QVariant() << QByteArray("00");
        QTest::newRow("true") << QVariant(true) << QByteArray("01");
        QTest::newRow("smallest 32 bits") << QVariant(std::numeric_limits<qint32>::min()) << QByteArray("0300000080");
        // One more than 32 bits can hold. The numbers of standard values are little-endian, so the
        // 80 comes fourth.
        QTest::newRow("64 bits") << QVariant(Q_INT64_C(2147483648)) << QByteArray("040000008000000000");
        // Seven zero bytes follow the type, so that the number itself starts at a multiple of
        // eight.
        QTest::newRow("double, padded") << QVariant(1.0) << QByteArray("0600000000000000000000000000f03f");
        // The size counts UTF-8 bytes, not characters: one letter, two bytes.
        QTest::newRow("text") << QVariant("é") << QByteArray("0702c3a9");
        QTest::newRow("bytes") << QVariant(QByteArray("ab")) << QByteArray("08026162");
        QTest::newRow("list") << QVariant(QVariantList{1, "a"}) << QByteArray("0c0203010000000701") + "61";
        QTest::newRow("map") << QVariant(QVariantMap{{"a", false}}) << QByteArray("0d0107016102");
        // Type and count take two bytes, and two zeros bring the first number to offset 4.
        QTest::newRow("32-bit array") << QVariant::fromValue(QList<qint32>{1}) << QByteArray("0901000001000000");
        // Here six zeros follow the type and the count, because doubles start at a multiple of
        // eight.
        QTest::newRow("doubles") << QVariant::fromValue(QList<double>{1.0})
                                 << QByteArray("0b01000000000000000000000000f03f").insert(4, "");
        // A QVariantMap has only text as keys, so any other key needs a ValueMap.
        QTest::newRow("map with an integer key")
            << QVariant::fromValue(ValueMap{{7, "x"}}) << QByteArray("0d0103070000000701") + "78";
    }
    void standardValuesAsBytes()
    {
        QFETCH(QVariant, value);
        QFETCH(QByteArray, hex);
        QCOMPARE(written(value).toHex(), hex);
        const QVariant back = read(QByteArray::fromHex(hex));
        // Equal bytes alone wouldn't show that a value has come back as another C++ type. The
        // bytes are compared once more below, which also covers types that QVariant may not know
        // how to compare.
        QCOMPARE(back.typeId(), value.typeId());
        QCOMPARE(written(back).toHex(), hex);
    }

    void typedRecordsAsBytes()
    {
        // Inside a record integers are big-endian, unlike those of standard values: 1 is 00000001
        // and -2 is fffffffe.
        QCOMPARE(written(QVariant::fromValue(NativeValue(std::make_shared<Point>(1, -2)))).toHex(),
                 QByteArray("8100000001fffffffe"));
        QCOMPARE(written(QVariant::fromValue(NativeValueList())).toHex(), QByteArray("8000"));
        // A typed list names the type once, behind the count: 80, 02, 83, then three empty texts
        // for each of the two records.
        QCOMPARE(written(QVariant::fromValue(NativeValueList{proxy(), proxy()})).toHex(),
                 QByteArray("800283000000000000"));

        const QString longText(300, QLatin1Char('x'));
        const NativeValue parameter =
            std::make_shared<SettingsParameter>("a", longText, "enum", "é", true, false, "", QStringList{"one", "two"});
        const QByteArray bytes = written(QVariant::fromValue(NativeValueList{parameter}));
        // The bytes before are 80 01 82 for the list and 01 61 for "a". A size of 300 no longer
        // fits one byte: fe announces two more, and 0x012c is written as 2c 01.
        QCOMPARE(bytes.mid(5, 3).toHex(), QByteArray("fe2c01"));
        const auto list = read(bytes).value<NativeValueList>();
        const auto &back = static_cast<const SettingsParameter &>(*list.at(0));
        QCOMPARE(back.name, QStringLiteral("a"));
        QCOMPARE(back.value, longText);
        QCOMPARE(back.defaultValue, QStringLiteral("é"));
        QVERIFY(back.isModified && !back.isPolicyLocked);
        QCOMPARE(back.allowedValues, (QStringList{"one", "two"}));
        // Any byte but 1 is false.
        const auto odd = read(QByteArray::fromHex("82000000000201000000").chopped(1)).value<NativeValue>();
        // Four empty texts come first, so the 02 is the byte of isModified.
        QVERIFY(!static_cast<const SettingsParameter &>(*odd).isModified);

        // In a general list each record names its own type, so they may differ.
        const QVariantList mixed{QVariant::fromValue(NativeValue(std::make_shared<Point>(0, 0))),
                                 QVariant::fromValue(proxy())};
        QCOMPARE(written(mixed).toHex(), QByteArray("0c02810000000000000000") + "83000000");
        try {
            // The type stands only once in such a list, so a second type could not be told apart
            // by the reader. The writer has to refuse it; 129 is 0x81 and 131 is 0x83.
            written(QVariant::fromValue(NativeValueList{std::make_shared<Point>(0, 0), proxy()}));
            QFAIL("A mixed list was written");
        } catch (const MessageError &error) {
            QCOMPARE(error.text(),
                     QStringLiteral("All items in a List<NativeSerializable> must share type ID 129; "
                                    "found 131 of ProxyParameters"));
        }
        QCOMPARE(readError(QByteArray::fromHex("800184")), QStringLiteral("No reader registered for type ID 132"));
    }

    void malformedMessagesAreErrors_data()
    {
        QTest::addColumn<QByteArray>("bytes");
        const auto hex = [](const char *digits) { return QByteArray::fromHex(digits); };
        QTest::newRow("empty") << QByteArray();
        QTest::newRow("unknown type") << hex("0f");
        QTest::newRow("number ends early") << hex("03010000");
        QTest::newRow("text ends early") << hex("070561");
        QTest::newRow("malformed UTF-8") << hex("0702c328");
        // ff says that the count follows in four bytes. Room must not be set aside for it before
        // the bytes are known to be there.
        QTest::newRow("a list that announces 4 billion items") << hex("0cffffffffff00");
        QTest::newRow("an array that announces 4 billion doubles") << hex("0bffffffffff0000000000000000");
        // 64 lists of one item each and an empty one inside. deepestMessageIsRead has the
        // counterpart that must still pass.
        QTest::newRow("65 lists in one another") << QByteArray("\x0c\x01").repeated(64) + hex("0c00");
        // Two records are announced, but the bytes end before the third text of the first.
        QTest::newRow("records that end early") << hex("8002830000");
        // Each takes many times the room of its bytes.
        const QByteArray fiveMillion = hex("ff404b4c00");
        // 0x4c4b40 is 5,000,000, and three zero bytes for each record make the message complete.
        // It is refused although nothing in it ends early.
        QTest::newRow("5 million records") << hex("80") + fiveMillion + hex("83") + QByteArray(15'000'000, '\0');
        // The seven zeros behind 82 are the fields before the list of texts; then each empty text
        // takes one byte, so this one is complete too.
        QTest::newRow("5 million texts in a record")
            << hex("8200000000000000") + fiveMillion + QByteArray(5'000'000, '\0');
    }
    void malformedMessagesAreErrors()
    {
        QFETCH(QByteArray, bytes);
        QVERIFY(!readError(bytes).isEmpty());
    }

    void deepestMessageIsRead()
    {
        // 63 lists around a null. The length is given because a literal that starts with a zero
        // would otherwise count as empty.
        QCOMPARE(readError(QByteArray("\x0c\x01").repeated(63) + QByteArray("\0", 1)), QString());
    }

    void readersTakeOnlyTheExactType()
    {
        const QByteArray integer = written(1);
        const QByteArray number = written(1.0);
        QVERIFY_THROWS_EXCEPTION(MessageError, MessageReader(integer).readDouble());
        QVERIFY_THROWS_EXCEPTION(MessageError, MessageReader(number).readInt());
        QVERIFY_THROWS_EXCEPTION(MessageError, MessageReader(written(true)).readInt());
        QVERIFY_THROWS_EXCEPTION(MessageError, MessageReader(integer).readBool());
        // A 64-bit number that doesn't fit must be an error, not lose its upper bits.
        QVERIFY_THROWS_EXCEPTION(MessageError, MessageReader(written(Q_INT64_C(1) << 40)).readInt32());
    }

    void whatIsLeftUnreadIsSkipped()
    {
        const QByteArray bytes = written(QVariantMap{
            {"a", QVariantList{1, QVariantMap{{"x", 2.5}}}}, {"b", 7}, {"c", QVariant::fromValue(proxy("p"))}});
        int b = 0;
        MessageReader reader(bytes, &codec());
        // The callback leaves "a" and "c" untouched, so the map has to step over a nested list and
        // a whole record by itself. Were it off by a byte, "b" or expectEnd would show it.
        reader.readMap([&](QByteArrayView key, MessageReader &value) {
            if (key == "b")
                b = value.readInt32();
        });
        reader.expectEnd();
        QCOMPARE(b, 7);
    }

    // Whatever arrives, reading ends with a value or an error, without reading outside the message.
    void randomBytesHarmNothing()
    {
        // A fixed seed gives the same messages in each run, so a failure can be repeated.
        QRandomGenerator random(20261225);
        const QByteArray whole = written(QVariantMap{
            {"list", QVariantList{1, 2.0, "text", QByteArray(40, 'x'), QVariant::fromValue(QList<double>{1, 2})}},
            {"records", QVariant::fromValue(NativeValueList{proxy("a"), proxy("b")})}});
        for (int round = 0; round < 200'000; ++round) {
            QByteArray bytes = whole;
            if (round % 2) {
                // Odd rounds start from up to 63 random bytes, two thirds of them below 16, where
                // the standard types have their codes. Even rounds keep the whole message, which
                // gets further into the reader.
                bytes.resize(random.bounded(64));
                for (char &byte : bytes)
                    byte = char(random.bounded(3) ? random.bounded(16) : random.bounded(256));
            }
            // Counting down to 0 inclusive makes one to four changes. An empty message has no
            // place to change.
            for (int change = random.bounded(4); change >= 0 && !bytes.isEmpty(); --change)
                bytes[random.bounded(int(bytes.size()))] = char(random.bounded(256));
            // The outcome doesn't matter, only that nothing but a MessageError is thrown. `skip`
            // below has to keep the same rule.
            readError(bytes);
            try {
                MessageReader(bytes, &codec()).skip();
            } catch (const MessageError &) {
            }
        }
    }
};

TEST_CASE(MessageCodecTest)
#include "MessageCodecTest.moc"
