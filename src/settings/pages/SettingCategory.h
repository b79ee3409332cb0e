#pragma once

#include "settings/parameters/SettingsCategories.h"

#include "l10n/QmlCatalogue.h"

#include <QUrl>
#include <QVariantList>

// A category as the table in SettingCategory.cpp declares it.
struct SettingCategoryRow
{
    SettingsCategories::Category category;
    SettingsType::Type type;
    QString (AppLocalizations::*title)() const;
    QString (AppLocalizations::*description)() const;
    // The name of a glyph, or that of a picture.
    const char *icon = "";
    const char *svg = "";
    // One of the theme's further colours.
    const char *color;
    // Module and file of its page, and of what stands at the end of the page's heading.
    const char *page;
    const char *trailing = "";
    // In the way back to all categories, where that differs from the title.
    QString (AppLocalizations::*navTitle)() const = nullptr;
    // Of the heading; 0 for all the room there is.
    int maxWidth = 0;
};

// How a category presents itself: on its card, and as the heading of its page.
class SettingCategory : public QmlCatalogue
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsCategories::Category category READ category WRITE setCategory NOTIFY categoryChanged)
    Q_PROPERTY(QString name READ name NOTIFY categoryChanged)
    // What looking at it is recorded as, once it is left.
    Q_PROPERTY(QString viewName READ viewName NOTIFY categoryChanged)
    Q_PROPERTY(QString title READ title NOTIFY textsChanged)
    Q_PROPERTY(QString navTitle READ navTitle NOTIFY textsChanged)
    Q_PROPERTY(QString description READ description NOTIFY textsChanged)
    Q_PROPERTY(QString icon READ icon NOTIFY categoryChanged)
    Q_PROPERTY(QString svg READ svg NOTIFY categoryChanged)
    Q_PROPERTY(QString color READ color NOTIFY categoryChanged)
    Q_PROPERTY(QUrl page READ page NOTIFY categoryChanged)
    Q_PROPERTY(QUrl trailing READ trailing NOTIFY categoryChanged)
    Q_PROPERTY(int maxWidth READ maxWidth NOTIFY categoryChanged)
public:
    SettingCategory();

    SettingsCategories::Category category() const;
    void setCategory(SettingsCategories::Category category);
    QString name() const;
    QString viewName() const;
    QString title() const;
    QString navTitle() const;
    QString description() const;
    QString icon() const;
    QString svg() const;
    QString color() const;
    QUrl page() const;
    QUrl trailing() const;
    int maxWidth() const { return m_row ? m_row->maxWidth : 0; }

    // In the order of their cards.
    static QList<SettingsCategories::Category> all(SettingsType::Type type);
    static SettingsType::Type type(SettingsCategories::Category category);

signals:
    void categoryChanged();
    void textsChanged();

private:
    // Null without a category.
    const SettingCategoryRow *m_row = nullptr;
};
