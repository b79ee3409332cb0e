#include "host/data/TypedJson.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/NativeTypes.h"
#include "platform/messages/ValueMap.h"
#include "support/TestCase.h"

class TypedJsonTest : public QObject
{
    Q_OBJECT

private slots:
    void valuesKeepTheirTypes()
    {
        const QVariantList list =
            readTypedJson("[1, 1.0, -2.5e3, 9007199254740993, \"1.0 \\\" 2.0\", true, null, {\"a\": [3.0]}]").toList();
        QCOMPARE(list.size(), 8);
        QCOMPARE(list[0], QVariant(1ll));
        QCOMPARE(list[1].typeId(), int(QMetaType::Double));
        QCOMPARE(list[2], QVariant(-2500.0));
        QCOMPARE(list[3], QVariant(9007199254740993ll));
        QCOMPARE(list[4].toString(), QStringLiteral("1.0 \" 2.0"));
        QCOMPARE(list[5].typeId(), int(QMetaType::Bool));
        QVERIFY(!list[6].isValid());
        QCOMPARE(list[7].toMap()[QStringLiteral("a")].toList()[0].typeId(), int(QMetaType::Double));
        QCOMPARE(readTypedJson("\"plain\""), QVariant(QStringLiteral("plain")));

        QCOMPARE(readTypedJson("{\"$map\": [[1, \"a\"]]}").value<ValueMap>()[0].first, QVariant(1ll));
        const auto point = readTypedJson("{\"$records\": [{\"$point\": [1, -2]}]}").value<NativeValueList>().value(0);
        QCOMPARE(dynamic_cast<const Point &>(*point).y, -2);
    }

    void whatIsNoJsonIsRefused()
    {
        for (const char *text : {"", "{", "1 2", "1, 2", "{\"$records\": [1]}"})
            QVERIFY_THROWS_EXCEPTION(MessageError, readTypedJson(text));
    }
};

TEST_CASE(TypedJsonTest)
#include "TypedJsonTest.moc"
