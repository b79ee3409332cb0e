#pragma once

#include "SideBarEntry.h"

#include "platform/window/Shared.h"

// The entries of the side bar and with them the pages of the main window: those that the account, the host and the
// installation allow.
class SideBarEntries : public QObject, public Shared<SideBarEntries>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QVariantList entries READ entryObjects CONSTANT)
public:
    explicit SideBarEntries(const SideBarContext &context);

    const QList<SideBarEntry *> &entries() const { return m_entries; }

    // The view of a page, which is loaded only once it's opened. Empty for a page that this installation doesn't have.
    static QUrl view(AppPages::Page page);

signals:
    void changed();

private:
    QVariantList entryObjects() const { return SideBarEntry::objects(m_entries); }
    QList<SideBarEntry *> make(ExpandableSidebarPage::Page below);

    const SideBarContext m_context;
    QList<SideBarEntry *> m_entries;
};
