/*
 * Opens menus by mouse, wheel, keyboard and hovering, and checks where they appear, where the
 * focus goes and what is chosen. Entries are found by object name and exist while their menu is
 * open, so finding one or not tells whether the menu is there. Most positions are compared as
 * exact numbers, which follow from the anchor, the menu's offset, an outline of 1 and a margin of
 * 4 to the window's edge. MeantInput::readingTime is shared by the tests: it is 0 as a rule, and a
 * test that raises it sets it back through a guard.
 */
#include "shell/window/MeantInput.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QScopeGuard>

using namespace std::chrono_literals;

class MenuTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { windowHost(); }

    // Opens, closes and chooses by mouse, then by key. The focus has to return to where it was
    // before the menu opened, which is another item in the first half and the button itself in the
    // second.
    void choosesFromADropDownMenu()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                Item { objectName: 'before'; x: 200; width: 100; height: 30 }
                DropDownMenu {
                    objectName: 'type'
                    property int chosen: -1
                    text: 'Windows'
                    items: [{text: 'Windows', key: 'first'}, {text: 'Master', key: 'second'}, {text: 'Single', key: 'third'}]
                    onSelected: index => chosen = index
                }
                DropDownMenu { objectName: 'off'; y: 250; enabled: false; items: [{text: 'One', key: 'one'}] }
            })");
        // Puts the focus on an item other than the button, to tell apart later whether the menu
        // gives it back or leaves it on the button.
        scene.item("before").forceActiveFocus();
        scene.click("type");
        scene.settle();
        // In line with the button, within the menu's outline.
        QCOMPARE(scene.item("first").width(), scene.item("type").width() - 2);
        // A second click on the button has to close the menu. Were the press to close it and the
        // release to open it again, the entry would still be found.
        scene.click("type");
        scene.settle();
        QVERIFY(!scene.find("first"));
        QCOMPARE(scene.focused(), QStringLiteral("before"));

        scene.click("type");
        scene.settle();
        scene.click("second");
        scene.settle();
        QCOMPARE(scene.property("type", "chosen").toInt(), 1);
        QVERIFY(!scene.find("first"));
        QCOMPARE(scene.focused(), QStringLiteral("before"));
        // A disabled button opens nothing.
        scene.click("off");
        scene.settle();
        QVERIFY(!scene.find("one"));

        // By key, from the current entry, which is the first, to the last.
        scene.item("type").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Return);
        scene.settle();
        QCOMPARE(scene.focused(), QStringLiteral("first"));
        // Up from the first entry wraps round to the last one, so the chosen index is 2.
        scene.key(Qt::Key_Up);
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("type", "chosen").toInt(), 2);
        // The menu doesn't change its caption by itself. The handler just notes the index, so the
        // owner's text stays.
        QCOMPARE(scene.property("type", "text").toString(), QStringLiteral("Windows"));
        QTRY_COMPARE(scene.focused(), QStringLiteral("type"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // After reading for a while, people point at an entry and press at once.
    void takesAPressAsSoonAsItIsPointedAt()
    {
        // Turns the reading time on for this test. The value is static, so without the guard a
        // failed check would leave it set for the tests that follow.
        MeantInput::readingTime = 500ms;
        const auto restore = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(R"(
            import Ostrane.Widgets
            DropDownMenu {
                property int chosen: -1
                objectName: 'type'
                items: [{text: 'Windows', key: 'first'}, {text: 'Master', key: 'second'}]
                onSelected: index => chosen = index
            })");
        scene.hover("type");
        scene.click("type");
        scene.settle();
        // Well beyond the reading time of 500 ms, so the person counts as having read the menu.
        QTest::qWait(2100);
        // Moves up to the entry in four steps, from 60 below its centre over 40 and 20 to 0. The
        // click comes right after the last step, with no pause in between.
        for (int step = 3; step >= 0; --step)
            scene.moveTo(scene.centre("second") + QPoint(0, 20 * step));
        QCOMPARE(scene.focused(), QStringLiteral("second"));
        scene.click("second");
        QCOMPARE(scene.property("type", "chosen").toInt(), 1);
    }

    // The further menu opens a moment after the pointer has come, and takes the keyboard.
    void whatPointingOpensWasAskedFor()
    {
        MeantInput::readingTime = 500ms;
        const auto restore = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 100; height: 20
                CustomMenu { visible: true
                    CustomSubmenuButton { objectName: 'folders'; text: 'Add to...'
                        CustomMenuItemButton { objectName: 'office'; text: 'Office' }
                    }
                }
            })");
        // Lets the reading time of the first menu pass, as it is open from the start.
        QTest::qWait(600);
        scene.hover("folders");
        QTRY_VERIFY(scene.find("office"));
        // Sent as soon as the further menu is found, without waiting out another 500 ms. The key
        // still has to reach that menu, because pointing at its entry was asking for it.
        scene.key(Qt::Key_Down);
        QCOMPARE(scene.focused(), QStringLiteral("office"));
    }

    // The choice has to go by place. A search by text would find the first \"Sales\" and report 0
    // instead of 1.
    void twoEntriesMayHaveTheSameText()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            DropDownMenu {
                objectName: 'team'
                property int chosen: -1
                items: ['Sales', 'Sales']
                onSelected: index => chosen = index
            })");
        scene.click("team");
        scene.settle();
        // Entries without a key are named after the menu, followed by \"Item\" and their index
        // from 0.
        scene.click("teamItem1");
        QCOMPARE(scene.property("team", "chosen"), 1);
    }

    // The menu has 5000 entries but makes items just for those near the visible part. It opens at
    // the current one.
    void aLongMenuIsMadeAsItIsSeen()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            DropDownMenu {
                objectName: 'type'
                property int chosen: -1
                items: Array.from({length: 5000}, (_, index) => 'Entry ' + index)
                currentIndex: 2500
                onSelected: index => chosen = index
            })");
        scene.item("type").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Return);
        scene.settle();
        QCOMPARE(scene.focused(), "typeItem2500");
        // An entry 100 places above the current one has no item yet. The search goes through the
        // object tree from the root, so an item that exists out of sight would be found too.
        QVERIFY(!scene.root()->findChild<QObject *>("typeItem2400"));
        // One step down from 2500 has to work although most entries were never made, and it
        // reports the index in the whole list.
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("type", "chosen"), 2501);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // A menu stays inside the window, above its anchor when there is no room below.
    void opensWhereThereIsRoom()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                Clickable { objectName: 'low'; y: 260; width: 100; height: 30; recorded: false; onTapped: menu.toggle()
                    CustomMenu { id: menu; objectName: 'menu'; offset: 8; CustomMenuItemButton { text: 'One' } }
                }
                Clickable { objectName: 'right'; x: 300; width: 100; height: 30; recorded: false; onTapped: left.toggle()
                    CustomMenu { id: left; objectName: 'left'; offset: 6; rightToLeft: true; minimumWidth: 150; maximumHeight: 90
                        Repeater { model: 9; CustomMenuItemButton { text: 'Entry' } }
                    }
                }
                Clickable { objectName: 'end'; x: 340; y: 120; width: 40; height: 30; recorded: false; onTapped: wide.toggle()
                    CustomMenu { id: wide; objectName: 'wide'; minimumWidth: 150; CustomMenuItemButton { text: 'One' } }
                }
                Clickable { objectName: 'elsewhere'; x: 150; y: 200; width: 50; height: 30; recorded: false; onTapped: left.openBy(this) }
            })");
        scene.click("low");
        scene.settle();
        const QQuickItem &menu = scene.item("menu");
        // The anchor ends at 290 in a window 300 high, so the menu goes above it. Its lower edge
        // is the anchor's top less the offset, 260 - 8 = 252.
        QCOMPARE(menu.mapToScene({0, menu.height()}).y(), 252.0);
        scene.key(Qt::Key_Escape);
        scene.settle();
        QVERIFY(!scene.find("menu"));

        scene.click("right");
        scene.settle();
        const auto place = [&] {
            const QQuickItem &left = scene.item("left");
            return QRectF(left.mapToScene({0, 0}), left.size());
        };
        // The right edges would meet at 400, but the menu keeps 4 away from the window's edge, so
        // it starts at 400 - 4 - 150 = 246. Its top is 30 + 6 = 36, and the nine entries are cut
        // off at the maximum height of 90.
        QCOMPARE(place(), QRectF(246, 36, 150, 90));
        scene.clickAt({20, 150});
        scene.settle();
        QVERIFY(!scene.find("left"));
        // The same menu is now opened by another item, so its place has to be worked out anew and
        // not kept from the first time.
        scene.click("elsewhere");
        scene.settle();
        // The right edges meet at 200, which gives 200 - 150 = 50. Below, the menu would reach 200
        // + 30 + 6 + 90 = 326 and leave the window, so it stands above at 200 - 6 - 90 = 104.
        QCOMPARE(place(), QRectF(50, 104, 150, 90));
        scene.key(Qt::Key_Escape);
        scene.settle();
        scene.click("end");
        scene.settle();
        // Starting at the anchor's left edge the menu would reach 340 + 150 = 490, beyond the
        // window's 400. It is lined up with the right edge instead, 380 - 150 = 230, and with no
        // offset it begins where the anchor ends, at 150.
        QCOMPARE(scene.item("wide").mapToScene({0, 0}), QPointF(230, 150));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // What lies beneath scrolls on, and the menu would stay behind.
    void closesWhenSomethingElseScrolls()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            import Ostrane.Widgets
            ScrollArea { objectName: 'area'; width: 400; height: 300; contentHeight: 900
                Clickable { objectName: 'anchor'; width: 100; height: 30; recorded: false; onTapped: menu.toggle()
                    CustomMenu { id: menu; objectName: 'menu'; CustomMenuItemButton { text: 'One'; minimumWidth: 100 } }
                }
            })");
        // Sends one notch of the wheel downwards at the given place in the window, and lets the
        // scene come to rest before anything is compared.
        const auto wheel = [&](QPointF at) {
            QWheelEvent event(at, scene.window().mapToGlobal(at), {}, {0, -120}, Qt::NoButton, Qt::NoModifier,
                              Qt::NoScrollPhase, false);
            QCoreApplication::sendEvent(&scene.window(), &event);
            scene.settle();
        };
        scene.click("anchor");
        scene.settle();
        // The menu takes the wheel over itself, although it has nothing to scroll. Neither may it
        // close nor may the area beneath move.
        wheel(scene.centre("menu"));
        QVERIFY(scene.find("menu"));
        QCOMPARE(scene.property("area", "contentY").toReal(), 0.0);
        // Away from the menu the same notch does both: the area scrolls and the menu closes, as
        // its anchor has moved.
        wheel({200, 200});
        QVERIFY(!scene.find("menu"));
        QVERIFY(scene.property("area", "contentY").toReal() > 0);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The menu area has its own size and lies over the clickable item. It has to let ordinary
    // clicks through to that item and take just those that ask for a menu.
    void opensAtThePointer()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                Clickable { objectName: 'below'; property int taps; width: 200; height: 250; recorded: false; onTapped: ++taps }
                ContextMenu { objectName: 'area'; anchors.fill: undefined; width: 200; height: 250
                    CustomMenuItemButton { objectName: 'entry'; text: 'Rename' }
                }
                Item { x: 200; width: 200; height: 250
                    AdaptiveContextMenuRegion { contextMenu: CustomMenu { CustomMenuItemButton { objectName: 'other'; text: 'Delete' } } }
                }
            })");
        const auto click = [&](QPoint at, Qt::MouseButton button, Qt::KeyboardModifiers keys = Qt::NoModifier) {
            QTest::mouseClick(&scene.window(), button, keys, at);
            scene.settle();
        };
        click({50, 100}, Qt::RightButton);
        // The menu's corner is at the pointer, and its first entry lies one further in on both
        // axes because of the outline.
        QCOMPARE(scene.item("entry").mapToScene({0, 0}), QPointF(51, 101));
        // The click that closes the menu is used up by that. The item beneath counts no tap until
        // the next click.
        click({20, 20}, Qt::LeftButton);
        QVERIFY(!scene.find("entry"));
        QCOMPARE(scene.property("below", "taps").toInt(), 0);
        click({20, 20}, Qt::LeftButton);
        QCOMPARE(scene.property("below", "taps").toInt(), 1);
        // Control with the left button asks for a menu, just as the right button does.
        click({60, 100}, Qt::LeftButton, Qt::ControlModifier);
        QVERIFY(scene.find("entry"));

        // One takes the place of the other.
        click({250, 100}, Qt::RightButton);
        QVERIFY(!scene.find("entry"));
        QCOMPARE(scene.item("other").mapToScene({0, 0}), QPointF(251, 101));
        // And back again: the first area replaces the menu of the second, so the exchange works in
        // both directions.
        click({20, 20}, Qt::RightButton);
        QVERIFY(scene.find("entry"));
        QVERIFY(!scene.find("other"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // People without a mouse have a key for it, which opens the menu where the focus is.
    void opensByTheMenuKey()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                Item { width: 200; height: 60
                    ContextMenu { CustomMenuItemButton { objectName: 'rename'; text: 'Rename' } }
                    Clickable { objectName: 'file'; y: 20; width: 200; height: 20 }
                }
                Clickable { id: folder; objectName: 'folder'; width: 200; height: 40
                    AdaptiveContextMenuRegion { keyArea: folder; contextMenu: CustomMenu { CustomMenuItemButton { objectName: 'delete'; text: 'Delete' } } }
                }
                LUMOTextField { objectName: 'code'; contextMenuItems: [{text: 'Copy', action: () => {}}] }
            })");
        // Stands for somebody who came by the Tab key and then pressed the menu key.
        const auto openOn = [&](const QString &name) {
            scene.item(name).forceActiveFocus(Qt::TabFocusReason);
            scene.key(Qt::Key_Menu);
            scene.settle();
        };
        openOn("file");
        // The menu hangs below the focused item and not below the whole area: the item ends at 20
        // + 20 = 40, and the outline adds 1. Across, it is the margin of 4 to the window's edge
        // plus the outline.
        QCOMPARE(scene.item("rename").mapToScene({0, 0}), QPointF(5, 41));
        scene.key(Qt::Key_Escape);
        scene.settle();
        openOn("folder");
        QVERIFY(!scene.find("rename"));
        // The folder starts under the first item at 60 and is 40 high, so the entry is at 60 + 40
        // + 1 = 101. The region gets the key through its keyArea, as the focus is on the folder.
        QCOMPARE(scene.item("delete").mapToScene({0, 0}), QPointF(5, 101));
        scene.key(Qt::Key_Escape);
        scene.settle();
        openOn("codeTextField");
        // The field's menu has no named entry to look for. That the focus has left the field shows
        // that something opened and took it.
        QVERIFY(scene.focused() != "codeTextField");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Choosing closes all menus on the way, but not the popup that they were opened in.
    void choosesFromAMenuWithinAMenu()
    {
        QmlScene scene(R"(
            import QtQuick.Templates as T
            import Ostrane.Widgets
            Item {
                id: root
                property string chosen
                width: 400; height: 300
                T.Popup {
                    objectName: 'popup'; visible: true; focus: true; closePolicy: T.Popup.NoAutoClose; width: 200; height: 100
                    contentItem: Clickable { objectName: 'anchor'; recorded: false; onTapped: menu.toggle()
                        CustomMenu { id: menu; objectName: 'menu'
                            CustomMenuItemButton { objectName: 'stays'; text: 'Online'; recorded: false; closesMenu: false; onTapped: root.chosen = 'online' }
                            CustomSubmenuButton { objectName: 'folders'; text: 'Add to...'
                                CustomMenuItemButton { objectName: 'office'; text: 'Office'; recorded: false; onTapped: root.chosen = 'office' }
                            }
                        }
                    }
                }
            })");
        const auto chosen = [&] { return scene.root()->property("chosen").toString(); };
        scene.click("anchor");
        scene.settle();
        // This entry has closesMenu set to false, so it reports its tap and the menu stays open
        // for the steps that follow.
        scene.click("stays");
        QCOMPARE(chosen(), QStringLiteral("online"));
        scene.hover("folders");
        QTRY_VERIFY(scene.find("office"));
        // Pointing at another entry of the first menu closes the second one.
        scene.hover("stays");
        QTRY_VERIFY(!scene.find("office"));

        // Down leads from the entry under the pointer to the one with the further menu, Right
        // opens that menu and enters it, and Left goes back to the entry it came from.
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Right);
        scene.settle();
        QCOMPARE(scene.focused(), QStringLiteral("office"));
        scene.key(Qt::Key_Left);
        scene.settle();
        QCOMPARE(scene.focused(), QStringLiteral("folders"));
        // A click opens the further menu as well, without the wait that hovering has.
        scene.click("folders");
        scene.settle();
        scene.click("office");
        scene.settle();
        QCOMPARE(chosen(), QStringLiteral("office"));
        QVERIFY(!scene.find("menu"));
        // The popup holds the menus' anchor and was there before them, so closing the chain of
        // menus has to stop short of it.
        QVERIFY(scene.find("popup"));

        // At the window's right edge the second menu stands left of the first.
        QObject *popup = scene.item("popup").parent();
        // Moves the popup so that it ends at 300 + 100 = 400, the window's right edge. That leaves
        // no room on the right for the second menu.
        popup->setProperty("width", 100);
        popup->setProperty("x", 300);
        scene.click("anchor");
        scene.settle();
        scene.click("folders");
        scene.settle();
        const QQuickItem &office = scene.item("office");
        // The right edge of the second menu's entry may at most touch the left edge of the first
        // menu's entry.
        QVERIFY(office.mapToScene({office.width(), 0}).x() <= scene.item("folders").mapToScene({0, 0}).x());
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The selector reports the id of a team and not its index.
    void selectsATeam()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            TeamSelector {
                objectName: 'selector'
                property string chosen
                label: 'Team:'
                teams: [{id: '1', name: 'Support'}, {id: '2', name: 'Field <b>service</b>'}]
                selectedTeam: teams[0]
                onTeamSelected: id => chosen = id
            })");
        scene.click("selector");
        scene.settle();
        // Up from the selected first team wraps round to the last, whose id is 2.
        scene.key(Qt::Key_Up);
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("selector", "chosen").toString(), QStringLiteral("2"));
        // With no teams left there is nothing to choose, so the button goes away. The binding to
        // teams[0] then yields undefined, and that must not cause a warning.
        scene.root()->setProperty("teams", QVariantList());
        QVERIFY(!scene.find("teamSelectorDropDownButton"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Here the entries carry values, and the caption follows from the current value. The handler
    // writes the chosen value back, so unlike in the first test the caption changes with the
    // choice.
    void choosesAValue()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            DropDownMenu {
                objectName: 'proxy'
                items: [{text: 'None', value: 0, key: 'none'}, {text: 'Manual', value: 2, key: 'manual'}]
                value: 2
                onSelected: (index, chosen) => value = chosen
            })");
        const auto shown = [&] { return scene.property("proxy", "text").toString(); };
        QCOMPARE(shown(), "Manual");
        scene.click("proxy");
        scene.settle();
        // The entry whose value is the current one has the check mark, and the others have an
        // empty icon name.
        QCOMPARE(scene.evaluate("manual", "trailingIcon"), "check");
        QCOMPARE(scene.evaluate("none", "trailingIcon"), "");
        scene.click("none");
        QCOMPARE(shown(), "None");
        // Sets the value from outside, as the owner would. The caption and the entry that the menu
        // opens at have to follow.
        scene.evaluate("proxy", "value = 2");
        scene.item("proxy").forceActiveFocus(Qt::TabFocusReason);
        scene.hover({});
        scene.key(Qt::Key_Down);
        scene.settle();
        // Opened by key, the menu starts at the entry that belongs to the current value, although
        // it is the second in the list.
        QCOMPARE(scene.focused(), "manual");
        scene.key(Qt::Key_Escape);
        scene.settle();
        // The host may know more than this program.
        scene.evaluate("proxy", "value = 7");
        // A value that belongs to no entry is shown as it is, so the caption isn't empty and
        // doesn't keep the old text.
        QCOMPARE(shown(), "7");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Its page stays while the pointer is on the way to it, and goes 300 ms after the pointer has left both.
    void opensWhileThePointerIsThere()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            PrimaryButton {
                id: bell
                objectName: 'bell'; width: 100; text: 'News'
                Keys.onDownPressed: panel.openByKey()
                HoverPanel { id: panel; y: 60; PrimaryButton { objectName: 'inside'; text: 'Read' } }
            })");
        // Starts with the pointer away from the button, so that the hover below is a real arrival.
        scene.moveTo({300, 250});
        QTRY_VERIFY(!scene.find("inside"));
        scene.hover("bell");
        scene.settle();
        scene.moveTo({300, 250});
        // The pointer is on neither of the two for 100 ms, less than the 300 ms after which the
        // page goes.
        QTest::qWait(100);
        scene.hover("inside");
        // By now more than 300 ms have passed since the pointer left the button. The page is still
        // there because the pointer arrived on it in time.
        QTest::qWait(400);
        QVERIFY(scene.find("inside"));
        scene.moveTo({300, 250});
        // 200 ms after leaving, the page still has to be there. The check after that waits for it
        // to go.
        QTest::qWait(200);
        QVERIFY(scene.find("inside"));
        QTRY_VERIFY(!scene.find("inside"));

        scene.item("bell").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Down);
        QTRY_COMPARE(scene.focused(), "inside");
        // Longer than the 300 ms delay, with the pointer away and the page opened by key. Escape
        // then closes it and gives the focus back to the button.
        QTest::qWait(400);
        scene.key(Qt::Key_Escape);
        QTRY_VERIFY(!scene.find("inside"));
        QCOMPARE(scene.focused(), "bell");
    }

    // As when a window closes under the pointer.
    void closesWithoutItsOwner()
    {
        // The panel is declared beside the button and just attached to it by its parent property.
        // Deleting the button therefore takes away the panel's anchor without deleting the panel
        // along with it.
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                PrimaryButton { id: bell; objectName: 'bell'; width: 100; text: 'News' }
                HoverPanel { parent: bell; y: 60; PrimaryButton { objectName: 'inside'; text: 'Read' } }
            })");
        scene.hover("bell");
        QTRY_VERIFY(scene.find("inside"));
        scene.hover("inside");
        // item() gives a reference, so its address is what gets deleted. The pointer is over the
        // panel at that moment, and the next move has to cope with the button being gone.
        delete &scene.item("bell");
        scene.moveTo({300, 250});
        scene.settle();
        QVERIFY(!scene.find("inside"));
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(MenuTest)
#include "MenuTest.moc"
