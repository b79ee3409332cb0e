#pragma once

#include "ExpandableSidebarPage.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

class StorageManager;

// How the side bar stands: collapsed to its icons or not, which is kept for the next start, and which of its sections is
// open.
class SideBarViewModel : public QObject, public Shared<SideBarViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool collapsed READ collapsed NOTIFY collapsedChanged)
    Q_PROPERTY(double frameWidth READ frameWidth NOTIFY collapsedChanged)
    Q_PROPERTY(double width READ width NOTIFY collapsedChanged)
    Q_PROPERTY(ExpandableSidebarPage::Page expandedPage READ expandedPage NOTIFY expandedPageChanged)
public:
    explicit SideBarViewModel(StorageManager &preferences);

    bool collapsed() const { return m_collapsed; }
    Q_INVOKABLE void toggleCollapsed();
    // Of one tab.
    double frameWidth() const { return m_collapsed ? 40 : 222; }
    double width() const { return frameWidth() + 32; }

    ExpandableSidebarPage::Page expandedPage() const { return m_expandedPage; }
    Q_INVOKABLE void toggle(ExpandableSidebarPage::Page page);
    void expand(ExpandableSidebarPage::Page page);

signals:
    void collapsedChanged();
    void expandedPageChanged();

private:
    StorageManager &m_preferences;
    bool m_collapsed;
    ExpandableSidebarPage::Page m_expandedPage = ExpandableSidebarPage::None;
};
