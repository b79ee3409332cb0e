#include "SettingsRequest.h"

void SettingsRequest::setCurrentCategory(Category category, const std::optional<QString> &filter)
{
    m_filter = filter;
    offer(category);
}

void SettingsRequest::offer(Category category)
{
    m_category = category;
    emit asked();
}
