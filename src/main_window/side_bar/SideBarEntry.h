#pragma once

#include "ExpandableSidebarPage.h"

#include "shell/navigation/AppPages.h"
#include "shell/navigation/DAExtraPages.h"

#include <QQmlEngine>
#include <QUrl>

#include <optional>

class AppLocalizations;
class AppNavigationViewModel;
class AppPagesNavigation;
class IbConnsModel;
class ObConnsModel;
class PortalModel;
class ScopesModel;
class SignInModel;

// What decides which entries there are, and what they open.
struct SideBarContext
{
    SignInModel &account;
    ScopesModel &scopes;
    ObConnsModel &outbound;
    IbConnsModel &inbound;
    AppNavigationViewModel &navigation;
    AppPagesNavigation &taps;
    PortalModel &portal;
};

// One entry of the side bar, as the table in SideBarEntries.cpp declares it.
struct SideBarRow
{
    using Section = ExpandableSidebarPage::Page;

    // The button's automation key.
    const char *key;
    QString (AppLocalizations::*title)() const = nullptr;
    // The name of a glyph, or that of a picture.
    const char *icon = "";
    const char *svgIcon = "";
    // A view at the entry's end that tells how its page stands, like `view`.
    const char *badge = "";
    // Whether this installation has it, and whether it's offered now. Always, when there is no rule.
    bool (*isInstalled)() = nullptr;
    bool (*isOffered)(const SideBarContext &) = nullptr;

    // Where it leads: to a page with its view, to one within the devices, or out of the program.
    std::optional<AppPages::Page> page = {};
    const char *view = "";
    std::optional<DAExtraPages::Page> devicesPage = {};
    void (PortalModel::*website)() = nullptr;

    // The section that it opens, or below whose entry it stands.
    Section opens = Section::None;
    Section below = Section::None;

    bool isThere() const { return !isInstalled || isInstalled(); }
};

class SideBarEntry : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The side bar has a table of them")
    Q_PROPERTY(QString key READ key CONSTANT)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    Q_PROPERTY(QString icon READ icon CONSTANT)
    Q_PROPERTY(QString svgIcon READ svgIcon CONSTANT)
    Q_PROPERTY(QUrl badge READ badge CONSTANT)
    Q_PROPERTY(bool isOffered READ isOffered NOTIFY changed)
    Q_PROPERTY(bool isSelected READ isSelected NOTIFY changed)
    Q_PROPERTY(bool isWebsite READ isWebsite CONSTANT)
    Q_PROPERTY(bool isBelow READ isBelow CONSTANT)
    Q_PROPERTY(ExpandableSidebarPage::Page opens READ opens CONSTANT)
    Q_PROPERTY(bool hasPages READ hasPages NOTIFY changed)
    Q_PROPERTY(QVariantList pages READ pageObjects CONSTANT)
public:
    SideBarEntry(const SideBarRow &row, const SideBarContext &context, QList<SideBarEntry *> pages, QObject *parent);

    QString key() const { return QString::fromLatin1(m_row.key); }
    QString title() const;
    QString icon() const { return QString::fromLatin1(m_row.icon); }
    QString svgIcon() const { return QString::fromLatin1(m_row.svgIcon); }
    QUrl badge() const { return *m_row.badge ? viewUrl(m_row.badge) : QUrl(); }
    bool isOffered() const { return m_row.isThere() && (!m_row.isOffered || m_row.isOffered(m_context)); }
    bool isSelected() const;
    bool isWebsite() const { return m_row.website; }
    bool isBelow() const { return m_row.below != ExpandableSidebarPage::None; }
    ExpandableSidebarPage::Page opens() const { return m_row.opens; }
    // Of a section: whether one of its pages is offered.
    bool hasPages() const;
    const QList<SideBarEntry *> &pages() const { return m_pages; }

    Q_INVOKABLE void open();

    // Of a view that the table names.
    static QUrl viewUrl(const char *view)
    {
        return QUrl(QStringLiteral("qrc:/Ostrane/%1.qml").arg(QLatin1StringView(view)));
    }

    // As QML takes a list of them.
    static QVariantList objects(const QList<SideBarEntry *> &entries);

signals:
    void changed();

private:
    QVariantList pageObjects() const { return objects(m_pages); }

    const SideBarRow &m_row;
    const SideBarContext &m_context;
    const QList<SideBarEntry *> m_pages;
};
