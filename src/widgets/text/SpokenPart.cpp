#include "SpokenPart.h"

#include <private/qaccessiblequickitem_p.h>
#include <private/qquickitem_p.h>

namespace {

class SpokenItem : public QAccessibleQuickItem
{
public:
    SpokenItem(QQuickItem *item, SpokenPart &part) : QAccessibleQuickItem(item), m_part(part) {}

    QAccessible::Role role() const override { return m_part.spokenRole(); }
    QString text(QAccessible::Text part) const override
    {
        const QString given = QAccessibleQuickItem::text(part);
        return part == QAccessible::Name && given.isEmpty() ? m_part.spokenName() : given;
    }
    void doAction(const QString &name) override
    {
        if (name != pressAction())
            QAccessibleQuickItem::doAction(name);
        else if (item()->isEnabled())
            m_part.pressSpoken();
    }

    static QAccessibleInterface *create(const QString &, QObject *object)
    {
        auto *part = dynamic_cast<SpokenPart *>(object);
        return part ? new SpokenItem(static_cast<QQuickItem *>(object), *part) : nullptr;
    }

private:
    SpokenPart &m_part;
};

} // namespace

SpokenPart::SpokenPart(QQuickItem &item) : m_item(item)
{
    [[maybe_unused]] static const bool isInstalled = (QAccessible::installFactory(&SpokenItem::create), true);
    QQuickItemPrivate::get(&item)->isAccessible = true;
}

void SpokenPart::tellNewName()
{
    if (!QAccessible::isActive())
        return;
    QAccessibleEvent event(&m_item, QAccessible::NameChanged);
    QAccessible::updateAccessibility(&event);
}
