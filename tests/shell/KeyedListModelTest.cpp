#include "shell/base/KeyedListModel.h"
#include "support/TestCase.h"

#include <QAbstractItemModelTester>
#include <QRandomGenerator>
#include <QSignalSpy>

namespace {

struct Item
{
    QString id;
    int value = 0;

    friend bool operator==(const Item &, const Item &) = default;
};

class Model : public KeyedListModel<Item>
{
public:
    using KeyedListModel::follow;
    using KeyedListModel::replace;
    QVariant data(const QModelIndex &index, int role) const override
    {
        return role == Qt::UserRole ? items().at(index.row()).id : QVariant();
    }

protected:
    QString key(const Item &item) const override { return item.id; }
};

// What a view does with the signals: each row's delegate belongs to the item that it was made for.
class View : public QObject
{
public:
    explicit View(const Model &model)
    {
        connect(&model, &Model::rowsInserted, this, [&](const QModelIndex &, int first, int last) {
            for (int row = first; row <= last; ++row)
                rows.insert(row, model.items().at(row));
        });
        connect(&model, &Model::rowsRemoved, this, [&](const QModelIndex &, int first, int last) {
            for (int row = first; row <= last; ++row)
                removed.append(rows.at(row).id);
            rows.remove(first, last - first + 1);
        });
        connect(&model, &Model::rowsMoved, this, [&](const QModelIndex &, int from, int, const QModelIndex &, int to) {
            rows.move(from, to > from ? to - 1 : to);
            ++moves;
        });
        connect(&model, &Model::dataChanged, this, [&](const QModelIndex &first, const QModelIndex &last) {
            for (int row = first.row(); row <= last.row(); ++row) {
                rows[row].value = model.items().at(row).value;
                ++changes;
            }
        });
    }

    QList<Item> rows;
    QStringList removed;
    int moves = 0;
    int changes = 0;
};

QList<Item> items(const char *ids)
{
    QList<Item> list;
    for (; *ids; ++ids)
        list.append({QString(QLatin1Char(*ids)), 0});
    return list;
}

} // namespace

class KeyedListModelTest : public QObject
{
    Q_OBJECT

private slots:
    void onlyWhatDiffersIsTold()
    {
        const struct
        {
            const char *before;
            const char *after;
            const char *removed;
            int moves;
        } cases[] = {
            {"", "abc", "", 0},          {"abc", "abc", "", 0},       {"abcdef", "acdf", "eb", 0},
            {"abcdef", "bcdefa", "", 1}, {"abcdef", "fabcde", "", 1}, {"abcdef", "abedcf", "", 2},
            {"abcd", "xcybz", "da", 1},  {"abc", "xyz", "abc", 0},    {"aba", "aab", "", 1},
            {"aabb", "ab", "ab", 0},
        };
        for (const auto &test : cases) {
            Model model;
            QAbstractItemModelTester tester(&model, QAbstractItemModelTester::FailureReportingMode::Fatal);
            model.follow(items(test.before));
            View view(model);
            view.rows = model.items();
            model.follow(items(test.after));
            QCOMPARE(view.rows, items(test.after));
            QCOMPARE(view.removed.join(QString()), QLatin1StringView(test.removed));
            QCOMPARE(view.moves, test.moves);
            QCOMPARE(view.changes, 0);
        }
    }

    void anyListBecomesAnyOther()
    {
        QRandomGenerator random(7);
        Model model;
        View view(model);
        for (int round = 0; round < 400; ++round) {
            QList<Item> next = model.items();
            for (int i = 0; i < random.bounded(6); ++i) {
                if (!next.isEmpty() && random.bounded(2))
                    next.remove(random.bounded(next.size()));
                if (!next.isEmpty() && random.bounded(2))
                    next.move(random.bounded(next.size()), random.bounded(next.size()));
                if (!next.isEmpty())
                    next[random.bounded(next.size())].value = round;
                // Now and then the same one twice.
                if (random.bounded(2))
                    next.insert(random.bounded(next.size() + 1), {QString::number(random.bounded(200)), round});
            }
            const QList<Item> before = model.items();
            view.removed.clear();
            if (round % 10)
                model.follow(next);
            else
                model.replace(next);
            QCOMPARE(model.items(), next);
            if (round % 10) {
                QCOMPARE(view.rows, next);
                for (const QString &id : std::as_const(view.removed)) {
                    const auto is = [&](const Item &item) { return item.id == id; };
                    QVERIFY(std::count_if(next.begin(), next.end(), is)
                                < std::count_if(before.begin(), before.end(), is)
                            || std::count_if(before.begin(), before.end(), is) > 1);
                }
            }
            view.rows = next;
        }
    }

    void anotherPageTakesOverTheRows()
    {
        Model model;
        model.replace(items("abcd"));
        QSignalSpy inserted(&model, &Model::rowsInserted);
        QSignalSpy removed(&model, &Model::rowsRemoved);
        View view(model);
        view.rows = model.items();
        model.replace(items("efg"));
        QCOMPARE(inserted.count(), 0);
        QCOMPARE(removed.count(), 1);
        QCOMPARE(view.changes, 3);
        QCOMPARE(model.items(), items("efg"));
    }
};

TEST_CASE(KeyedListModelTest)
#include "KeyedListModelTest.moc"
