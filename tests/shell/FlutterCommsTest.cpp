#include "platform/messages/MessageWriter.h"
#include "shell/automation/FlutterCommsFactory.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

#include <memory>

namespace {

const QString enabling = QStringLiteral("com.ostrane.viewer/muiCommsTestChannel");
const QString commands = QStringLiteral("com.ostrane.viewer/fluttercomms");
const QString results = QStringLiteral("com.ostrane.viewer/fluttercommsCb");

const char *const scene = R"(
    import QtQuick
    import QtQuick.Templates as T

    T.ApplicationWindow {
        id: window
        width: 400; height: 400
        property string log

        component Decorated: Item {
            property string hintText
            property string errorText
            property alias text: input.text
            width: 100; height: 20
            TextInput {
                id: input
                anchors.fill: parent
                onTextEdited: window.log += "edited " + text + "|"
                onAccepted: window.log += "accepted|"
            }
            Keys.onReturnPressed: window.log += "return|"
        }

        Column {
            Item {
                objectName: "outer"
                width: 100; height: 40
                T.Button {
                    objectName: "button"
                    width: 33.5; height: 20
                    contentItem: Item { Text { text: "<b>Go</b> on"; textFormat: Text.StyledText } }
                    onClicked: window.log += "clicked|"
                    onDoubleClicked: window.log += "twice|"
                    MouseArea {
                        anchors.fill: parent
                        acceptedButtons: Qt.RightButton
                        onClicked: window.log += "right|"
                    }
                }
                Item {
                    objectName: "outer"
                    y: 20; width: 100; height: 20
                    T.Button { objectName: "switch"; width: 20; height: 20; enabled: false; property bool value: true }
                }
            }
            Decorated { objectName: "field"; hintText: "Name"; errorText: "Too short"; text: "ab" }
            Decorated { objectName: "enabledField"; enabled: window.width > 0; hintText: "Name" }
            Decorated { objectName: "disabledField"; enabled: false }
            Repeater {
                model: 2
                Item { objectName: "row"; width: 10; height: 10 }
            }
            Item { objectName: "empty" }
            Item { objectName: "hidden"; visible: false; width: 10; height: 10 }
        }
        Item { objectName: "outside"; x: 1000; width: 10; height: 10 }

        component Dialog: T.Popup {
            id: dialog
            visible: true
            modal: true
            x: 200; width: 50; height: 50
            closePolicy: T.Popup.NoAutoClose
            contentItem: T.Button {
                objectName: "ok"
                onClicked: {
                    window.log += dialog.objectName + "|"
                    dialog.close()
                }
            }
        }
        Dialog { objectName: "upper" }
        Dialog { objectName: "lower" }
        Dialog { objectName: "closed"; visible: false }
    }
)";

} // namespace

class FlutterCommsTest : public QObject
{
    Q_OBJECT

private:
    QQmlEngine m_engine;
    std::unique_ptr<QQuickWindow> m_window;
    std::unique_ptr<FakeHost> m_host;
    std::unique_ptr<FlutterCommsFactory> m_factory;

    QVariant outcome(const QString &method, const QVariant &arguments)
    {
        const FakeHost::Reply reply = m_host->push(commands, method, arguments);
        if (!reply.handled || !reply.error.isEmpty())
            return QStringLiteral("refused");
        // What takes its time tells when it's done.
        const bool isSlow = method == u"dblclick" || method == u"rightclick";
        const bool told = QTest::qWaitFor([this] { return !m_host->calls.isEmpty(); }, isSlow ? 1000 : 0);
        return told ? m_host->take(results).value(0).argument : QVariant();
    }
    QString log()
    {
        const QString log = m_window->property("log").toString();
        m_window->setProperty("log", QString());
        return log;
    }

private slots:
    void init()
    {
        QQmlComponent component(&m_engine);
        component.setData(scene, QUrl());
        m_window.reset(qobject_cast<QQuickWindow *>(component.create()));
        QVERIFY2(m_window, qPrintable(component.errorString()));
        m_host = std::make_unique<FakeHost>();
        m_factory = std::make_unique<FlutterCommsFactory>(*m_host, *m_window);
        m_window->setVisible(true);
        QVERIFY(QTest::qWaitForWindowExposed(m_window.get()));
    }
    void cleanup()
    {
        m_factory.reset();
        m_window.reset();
    }

    void nothingListensUntilTheHostAsks()
    {
        QVERIFY(!m_host->push(commands, QStringLiteral("dialogs")).handled);
        QVERIFY(!m_host->push(enabling, QStringLiteral("isTestEnabled"), 1).error.isEmpty());
        m_host->push(enabling, QStringLiteral("isTestEnabled"), false);
        m_host->push(enabling, QStringLiteral("other"), true);
        QVERIFY(!m_host->push(commands, QStringLiteral("dialogs")).handled);

        // From then on it stays.
        for (const bool enabled : {true, true, false}) {
            m_host->push(enabling, QStringLiteral("isTestEnabled"), enabled);
            QVERIFY(m_host->push(commands, QStringLiteral("unknown")).answered);
            QVERIFY(m_host->calls.isEmpty());
            QVERIFY(!outcome(QStringLiteral("dialogs"), {}).toString().isEmpty());
        }
    }

    void everyKeyIsListedWithThoseAround()
    {
        m_host->push(enabling, QStringLiteral("isTestEnabled"), true);
        QCOMPARE(outcome(QStringLiteral("dialogs"), {}).toString(),
                 QStringLiteral("outer\nouter.button\nouter.outer\nouter.outer.switch\nfield\nenabledField\n"
                                "disabledField\nrow\nrow\nempty\nhidden\noutside\nlower\nlower.ok\nupper\nupper.ok\n"));
    }

    void commandsActAsAUserWould_data()
    {
        QTest::addColumn<QString>("method");
        QTest::addColumn<QVariantList>("arguments");
        QTest::addColumn<QVariant>("result");
        QTest::addColumn<QString>("log");
        QTest::addColumn<QString>("complaint");

        const auto row = [](const char *name, const char *method, const QVariantList &arguments, const QVariant &result,
                            const char *log = "", const char *complaint = "") {
            QTest::newRow(name) << QString::fromLatin1(method) << arguments << result << QString::fromUtf8(log)
                                << QString::fromLatin1(complaint);
        };
        row("tap", "tap", {"outer.button"}, true, "clicked|");
        row("double click", "dblclick", {"button"}, true, "clicked|twice|");
        row("right click", "rightclick", {"button"}, true, "right|");
        row("upper dialog", "tap", {"upper.ok"}, true, "upper|");
        row("closed dialog", "tap", {"closed.ok"}, false);
        row("wrong order", "tap", {"button.outer"}, false);
        row("an empty key", "tap", {""}, false);
        row("a missing key", "tap", {"outer."}, false);
        row("hidden", "tap", {"hidden"}, false);
        row("ambiguous", "tap", {"row"}, {}, "", "2 widgets match the path row");
        row("no size", "tap", {"empty"}, false);
        row("outside", "rightclick", {"outside"}, false);
        row("no list", "tap", {}, {}, "", "failed");
        row("typing", "setText", {"field", "näw"}, true, "edited näw|");
        row("emptying", "setText", {"field", ""}, true, "edited |");
        row("typing where nobody could", "setText", {"disabledField", "x"}, false);
        row("typing on a button", "setText", {"button", "x"}, false);
        row("typing a number", "setText", {"field", 1}, {}, "", "Expected a text");
        row("enter", "pressEnter", {"field"}, true, "accepted|return|");
        row("enter on a button", "pressEnter", {"button"}, false);
    }
    void commandsActAsAUserWould()
    {
        QFETCH(const QString, method);
        QFETCH(const QVariantList, arguments);
        QFETCH(const QString, complaint);
        m_host->push(enabling, QStringLiteral("isTestEnabled"), true);
        // The dialogs stand in the way of what lies below.
        if (!arguments.value(0).toString().startsWith(u"upper")) {
            QCOMPARE(outcome(QStringLiteral("tap"), QVariantList{"upper.ok"}), QVariant(true));
            QCOMPARE(outcome(QStringLiteral("tap"), QVariantList{"lower.ok"}), QVariant(true));
            QCOMPARE(log(), QStringLiteral("upper|lower|"));
        }
        if (!complaint.isEmpty())
            QTest::ignoreMessage(QtWarningMsg, QRegularExpression(complaint));
        QTEST(outcome(method, arguments), "result");
        QTEST(log(), "log");
    }

    void aStateTellsWhatIsSeen()
    {
        m_host->push(enabling, QStringLiteral("isTestEnabled"), true);
        const std::pair<const char *, const char *> states[] = {
            {"nothing", "shown 0\n"},
            {"hidden", "shown 0\n"},
            {"button", "shown 1\nenabled 1\npos 16, 10\nsize 33.5, 20.0\nlabel Go on\n"},
            {"outer.outer.switch", "shown 1\nenabled 0\npos 10, 30\nsize 20.0, 20.0\nvalue 1\n"},
            {"field",
             "shown 1\nenabled 0\npos 50, 50\nsize 100.0, 20.0\ntext ab\nhintText Name\nerrorText Too short\n"},
            {"enabledField", "shown 1\nenabled 1\npos 50, 70\nsize 100.0, 20.0\ntext \nhintText Name\n"},
            {"disabledField", "shown 1\nenabled 0\npos 50, 90\nsize 100.0, 20.0\ntext \n"},
            {"upper", "shown 1\nenabled 1\npos 225, 25\nsize 50.0, 50.0\n"},
        };
        for (const auto &[path, state] : states)
            QCOMPARE(outcome(QStringLiteral("state"), QVariantList{path}).toString(), QString::fromLatin1(state));
    }

    // A list keeps them for the next ones to come.
    void rowsOutOfSightAreNotShown()
    {
        QQmlComponent component(&m_engine);
        component.setData(R"(
            import QtQuick
            ListView {
                width: 10; height: 100; cacheBuffer: 0; reuseItems: true; model: 100
                delegate: Item { required property int index; objectName: "row" + index; width: 10; height: 10 }
            })",
                          QUrl());
        const std::unique_ptr<QObject> list(component.create());
        QVERIFY2(list, qPrintable(component.errorString()));
        qobject_cast<QQuickItem *>(list.get())->setParentItem(m_window->contentItem());
        m_host->push(enabling, QStringLiteral("isTestEnabled"), true);
        const auto isShown = [this](const char *row) {
            return outcome(QStringLiteral("state"), QVariantList{row}).toString().startsWith(u"shown 1");
        };
        QVERIFY(isShown("row8"));
        list->setProperty("height", 20);
        QVERIFY(isShown("row0"));
        QVERIFY(!isShown("row8"));
    }
};

TEST_CASE(FlutterCommsTest)
#include "FlutterCommsTest.moc"
