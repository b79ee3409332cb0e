#include "ScopeTree.h"

#include <QSet>

ScopeTree ScopeTree::read(MessageReader &reader)
{
    ScopeTree tree;
    reader.readList([&](MessageReader &item) {
        Scope scope = Scope::fromMap(item);
        // One that comes twice keeps its first place.
        if (const auto place = tree.m_places.constFind(scope.id); place != tree.m_places.constEnd()) {
            tree.m_scopes[*place] = std::move(scope);
        } else {
            tree.m_places.insert(scope.id, tree.m_scopes.size());
            tree.m_scopes.append(std::move(scope));
        }
    });
    for (const Scope &scope : std::as_const(tree.m_scopes)) {
        for (const QString &child : scope.children)
            tree.m_parents.insert(child, scope.id);
    }
    tree.countDevices();
    tree.findLimited();
    return tree;
}

// Without calling itself: the host decides how deep the tree is.
void ScopeTree::countDevices()
{
    struct Counting
    {
        qsizetype place;
        qint64 devices;
        qsizetype nextChild = 0;
    };
    enum State : quint8 { New, Begun, Done };
    std::vector<State> states(m_scopes.size());
    m_deviceCounts.resize(m_scopes.size());
    std::vector<Counting> path;
    const auto begin = [&](qsizetype place) {
        states[place] = Begun;
        path.push_back({place, m_scopes.at(place).entriesSize});
    };
    for (qsizetype first = 0; first < m_scopes.size(); ++first) {
        if (states[first] == New)
            begin(first);
        while (!path.empty()) {
            Counting &scope = path.back();
            const QStringList &children = m_scopes.at(scope.place).children;
            if (scope.nextChild < children.size()) {
                const qsizetype child = m_places.value(children.at(scope.nextChild++), -1);
                if (child < 0)
                    continue;
                if (states[child] == New)
                    begin(child);
                else
                    scope.devices += states[child] == Done ? m_deviceCounts.at(child) : m_scopes.at(child).entriesSize;
                continue;
            }
            states[scope.place] = Done;
            const qint64 devices = m_deviceCounts[scope.place] = scope.devices;
            path.pop_back();
            if (!path.empty())
                path.back().devices += devices;
        }
    }
}

// Each way up is gone once, however many begin at its end.
void ScopeTree::findLimited()
{
    constexpr qsizetype unknown = -2;
    const auto above = [this](qsizetype place) { return m_places.value(m_parents.value(m_scopes.at(place).id), -1); };
    m_limitedAbove.fill(unknown, m_scopes.size());
    QList<qsizetype> way;
    for (qsizetype first = 0; first < m_scopes.size(); ++first) {
        for (qsizetype place = first; place >= 0 && m_limitedAbove.at(place) == unknown; place = above(place)) {
            m_limitedAbove[place] = -1;
            way.append(place);
        }
        // A circle has no end to begin at: what is missed at first is there the second time round.
        for (int round = 0; round < 2; ++round) {
            for (auto place = way.crbegin(); place != way.crend(); ++place) {
                const qsizetype parent = above(*place);
                if (parent >= 0)
                    m_limitedAbove[*place] = m_scopes.at(parent).limitedAccess ? parent : m_limitedAbove.at(parent);
            }
        }
        way.clear();
    }
}

const Scope *ScopeTree::find(const QString &id) const
{
    const auto place = m_places.constFind(id);
    return place == m_places.constEnd() ? nullptr : &m_scopes.at(*place);
}

QList<const Scope *> ScopeTree::topLevel() const
{
    QList<const Scope *> top;
    for (const Scope &scope : m_scopes) {
        if (scope.isTopLevel())
            top.append(&scope);
    }
    return top;
}

QList<const Scope *> ScopeTree::visible(const QStringList &ids) const
{
    QList<const Scope *> visible;
    QSet<const Scope *> seen;
    QStringList left(ids.crbegin(), ids.crend());
    while (!left.isEmpty()) {
        const Scope *scope = find(left.takeLast());
        if (!scope || seen.contains(scope))
            continue;
        seen.insert(scope);
        if (scope->limitedAccess)
            left.append(QStringList(scope->children.crbegin(), scope->children.crend()));
        else
            visible.append(scope);
    }
    return visible;
}

bool ScopeTree::hasVisible(const QStringList &ids) const
{
    // Nearly always one of them is.
    const auto isVisible = [this](const QString &id) {
        const Scope *scope = find(id);
        return scope && !scope->limitedAccess;
    };
    return std::any_of(ids.begin(), ids.end(), isVisible) || !visible(ids).isEmpty();
}

QString ScopeTree::limitedPath(const Scope &scope, const QString &end) const
{
    const qsizetype first = m_limitedAbove.at(placeOf(scope));
    // Nearly always there is nothing.
    if (first < 0)
        return {};
    QStringList names;
    const qsizetype last = m_places.value(end, -1);
    // None of these belongs to the way.
    QSet<qsizetype> seen{-1, placeOf(scope), last, last < 0 ? -1 : m_limitedAbove.at(last)};
    for (qsizetype place = first; !seen.contains(place); place = m_limitedAbove.at(place)) {
        seen.insert(place);
        names.prepend(m_scopes.at(place).name);
    }
    return names.join(QStringLiteral(" / "));
}

void ScopeTree::sortByName(QList<const Scope *> &scopes)
{
    std::stable_sort(scopes.begin(), scopes.end(),
                     [](const Scope *a, const Scope *b) { return a->lowerName < b->lowerName; });
}
