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
    Q_PROPERTY(QString toggleTitle READ toggleTitle NOTIFY toggleTitleChanged)
    Q_PROPERTY(double width READ width NOTIFY collapsedChanged)
    Q_PROPERTY(ExpandableSidebarPage::Page expandedPage READ expandedPage NOTIFY expandedPageChanged)
public:
    explicit SideBarViewModel(StorageManager &preferences);

    bool collapsed() const { return m_collapsed; }
    Q_INVOKABLE void toggleCollapsed();
    // What the button that collapses it is called.
    QString toggleTitle() const;
    double width() const { return m_collapsed ? 72 : 254; }

    ExpandableSidebarPage::Page expandedPage() const { return m_expandedPage; }
    Q_INVOKABLE void toggle(ExpandableSidebarPage::Page page);
    void expand(ExpandableSidebarPage::Page page);

signals:
    void collapsedChanged();
    void toggleTitleChanged();
    void expandedPageChanged();

private:
    StorageManager &m_preferences;
    bool m_collapsed;
    ExpandableSidebarPage::Page m_expandedPage = ExpandableSidebarPage::None;
};
