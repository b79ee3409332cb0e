/*
 * Measures a tree of 5,000 branches: closing and opening its root, searching it, and taking in the
 * same push again. push() encodes the tree, and the first Column sends it to the device window and
 * opens all that has children. Later ones find it there and only undo what an earlier function may
 * have left. Each round changes the model and then draws.
 */
#include "Figure.h"

#include "devices/DeviceWindow.h"
#include "platform/messages/MessageWriter.h"
#include "support/QmlScene.h"

namespace {

constexpr int branches = 5000;
constexpr int below = 17;
const QString channel = QStringLiteral("com.ostrane.viewer/updateScopes");

QString id(int branch)
{
    return QStringLiteral("org:%1").arg(branch);
}

// With that many below each, they are four levels deep.
QByteArray push()
{
    QVariantList scopes;
    for (int branch = 0; branch < branches; ++branch) {
        QVariantList children;
        // Numbers the tree level by level: branch 0 has 1 to 17, branch 1 has 18 to 34, and branch
        // 294 only 4999, where the list is cut off. Every branch but 0 thus has exactly one
        // parent.
        for (int child = branch * below + 1; child <= (branch + 1) * below && child < branches; ++child)
            children.append(id(child));
        scopes.append(QVariantMap{{QStringLiteral("id"), id(branch)},
                                  {QStringLiteral("name"), QStringLiteral("Branch %1").arg(branch)},
                                  {QStringLiteral("rootId"), id(0)},
                                  {QStringLiteral("groups"), QVariantList()},
                                  {QStringLiteral("restrictions"), QVariantList()},
                                  {QStringLiteral("children"), children},
                                  {QStringLiteral("entriesSize"), 2}});
    }
    MessageWriter call;
    call.writeString(QLatin1StringView("updatedScopes"));
    call.writeValue(scopes);
    return call.bytes();
}

// The column as people see it, with all branches open.
class Column
{
public:
    Column()
    {
        // Static, so only the first Column pushes; the result is kept for the check below.
        static const bool arePushed = host().pushBytes(channel, push()).handled;
        // search() ends with its text still set, and a filtered tree could fail the count below.
        scopes().searchOrganizations({});
        static const bool areOpen = [this] {
            // Stops after branch 294, since 294 × 17 = 4998 is the last product below 5,000. Those
            // 295 branches are the ones with children.
            for (int branch = 0; branch * below < branches; ++branch)
                tree().setOpen(id(branch), true);
            return true;
        }();
        // openAndClose() may leave the root closed. The branches below were opened once and have
        // to keep that state.
        tree().setOpen(id(0), true);
        // The model counts a row only where all above it is open, so 5,000 rows prove that nothing
        // is closed or missing.
        if (!arePushed || !areOpen || tree().rowCount() != branches)
            qFatal("Only %d branches are open", tree().rowCount());
        m_scene.settle();
    }

    TreeModel &tree() { return *scopes().organizations(); }
    ScopesModel &scopes() { return m_window.scopes; }
    FakeHost &host() { return m_window.host; }
    void draw()
    {
        QEvent request(QEvent::UpdateRequest);
        QCoreApplication::sendEvent(&m_scene.window(), &request);
    }

private:
    // Before what is drawn of it.
    DeviceWindow &m_window = deviceWindow();
    QmlScene m_scene{R"(
        import Ostrane.Devices
        import Ostrane.Widgets
        TreeList { width: 300; height: 700; model: ScopesModel.organizations; delegate: OrgItemLayout {} })",
                     {300, 700}};
};

void openAndClose(benchmark::State &state)
{
    Column column;
    bool isOpen = true;
    for (auto _ : state) {
        // The constructor leaves the root open, so the first round closes it.
        isOpen = !isOpen;
        column.tree().setOpen(id(0), isOpen);
        column.draw();
    }
}

void search(benchmark::State &state)
{
    Column column;
    bool isLonger = false;
    for (auto _ : state) {
        isLonger = !isLonger;
        // All names begin with "Branch", so by name neither text tells one branch from another.
        column.scopes().searchOrganizations(isLonger ? QStringLiteral("br") : QStringLiteral("b"));
        column.draw();
    }
}

// Which counts the devices of each.
void pushAgain(benchmark::State &state)
{
    Column column;
    // The very same bytes each round: what is timed is accepting a tree in which nothing changed.
    const QByteArray scopes = push();
    for (auto _ : state) {
        column.host().pushBytes(channel, scopes);
        column.draw();
    }
}

const bool registered = registerFigure({"5,000 branches: opening and closing all", 2, openAndClose, oneFrame})
    && registerFigure({"5,000 branches: a letter typed into their search", 2, search, oneFrame})
    && registerFigure({"5,000 branches: a push, with their devices counted", 2, pushAgain, oneFrame});

} // namespace
