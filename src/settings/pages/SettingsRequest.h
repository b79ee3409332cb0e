#pragma once

#include "settings/parameters/SettingsCategories.h"

#include <optional>

// A wish to see a category, made from elsewhere in the program, until a settings page takes it.
class SettingsRequest : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    using Category = SettingsCategories::Category;

    // `filter` narrows the list of parameters; an empty one lets all of them be seen. Without one it stays as it is.
    void setCurrentCategory(Category category, const std::optional<QString> &filter = {});
    Q_INVOKABLE void open(SettingsCategories::Category category) { setCurrentCategory(category); }
    // Only the parameters that hold this text.
    Q_INVOKABLE void openFiltered(SettingsCategories::Category category, const QString &filter)
    {
        setCurrentCategory(category, filter);
    }

    // None when nobody asked.
    Category currentCategory() const { return m_category; }
    Category takeCategory() { return std::exchange(m_category, SettingsCategories::None); }
    std::optional<QString> takeFilter() { return std::exchange(m_filter, std::nullopt); }

signals:
    void asked();

protected:
    void offer(Category category);

private:
    Category m_category = SettingsCategories::None;
    std::optional<QString> m_filter;
};
