#include "ListViewTableViewModel.h"

#include "ListColumnsModel.h"

#include "platform/storage/StorageManager.h"

#include <QLocale>

#include <cmath>

namespace {

const QString widthsKey = QStringLiteral("ListViewTableLayoutColumnWidth");

// "100.0", as every version has stored it.
QString widthText(double width)
{
    const QString text = QString::number(width, 'f', QLocale::FloatingPointShortest);
    return text.contains(QLatin1Char('.')) ? text : text + QLatin1StringView(".0");
}

} // namespace

ListViewTableViewModel::ListViewTableViewModel(StorageManager &preferences) : m_preferences(preferences)
{
    QList<double> widths;
    for (const QString &text : preferences.getStringList(widthsKey).value_or(QStringList())) {
        bool isNumber = false;
        const double width = text.toDouble(&isNumber);
        if (!isNumber || !std::isfinite(width) || width < 0)
            return;
        widths.append(width);
    }
    m_widths = widths;
}

void ListViewTableViewModel::updateInitialColumnWidths(const QList<double> &widths)
{
    if (m_widths == widths)
        return;
    m_widths = widths;
    QStringList texts;
    for (const double width : widths)
        texts.append(widthText(width));
    m_preferences.setStringList(widthsKey, texts);
    emit widthsChanged();
}

void ListViewTableViewModel::fit(ListColumnsModel *columns, double availableWidth)
{
    if (columns && columns->count() != m_widths.size())
        updateInitialColumnWidths(getInitialListViewSectionWidths(*columns, availableWidth));
}

QList<double> ListViewTableViewModel::getInitialListViewSectionWidths(const ListColumnsModel &columns,
                                                                      double availableWidth)
{
    // With many columns, the name and the buttons first get what they need.
    const bool isCrowded = columns.count() > 4;
    const auto fixedPart = [&](ListDisplayOptions::Value option) {
        const bool hasOne = option == ListDisplayOptions::Name || option == ListDisplayOptions::Actions;
        return isCrowded && hasOne ? ListColumnsModel::minimumWidth(option) : 0;
    };
    double shared = availableWidth;
    for (const ListColumn &column : columns.items())
        shared -= fixedPart(column.option);

    QList<double> widths;
    for (const ListColumn &column : columns.items()) {
        const double width = shared / columns.count() + fixedPart(column.option);
        widths.append(std::max(width, ListColumnsModel::minimumWidth(column.option)));
    }
    return widths;
}
