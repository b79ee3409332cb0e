#include "ListViewTableViewModel.h"

#include "ListColumnsModel.h"

#include "platform/storage/StorageManager.h"
#include "shell/base/EnumName.h"

#include <QLocale>

#include <cmath>
#include <numeric>

namespace {

const QString widthsKey = QStringLiteral("ListViewTableLayoutColumnWidth");
const QString columnsKey = QStringLiteral("ListViewTableLayoutColumns");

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
    m_columns = preferences.getStringList(columnsKey).value_or(QStringList());
}

void ListViewTableViewModel::updateInitialColumnWidths(const QList<double> &widths)
{
    store(m_columns, widths);
}

void ListViewTableViewModel::store(const QStringList &columns, const QList<double> &widths)
{
    if (columns == m_columns && widths == m_widths)
        return;
    m_columns = columns;
    m_widths = widths;
    QStringList texts;
    for (const double width : widths)
        texts.append(widthText(width));
    m_preferences.setStringList(widthsKey, texts);
    m_preferences.setStringList(columnsKey, columns);
    emit widthsChanged();
}

void ListViewTableViewModel::fit(ListColumnsModel *columns, double availableWidth)
{
    if (!columns || columns->count() == 0)
        return;
    QStringList names;
    for (const ListColumn &column : columns->items())
        names.append(enumName(column.option));
    if (names.size() == m_widths.size())
        return store(names, m_widths);
    if (m_columns.size() != m_widths.size() || m_widths.isEmpty())
        return store(names, getInitialListViewSectionWidths(*columns, availableWidth));

    QList<double> widths;
    for (const ListColumn &column : columns->items()) {
        const qsizetype before = m_columns.indexOf(enumName(column.option));
        widths.append(before < 0 ? ListColumnsModel::minimumWidth(column.option) : m_widths.at(before));
    }
    const auto sum = [](const QList<double> &all) { return std::accumulate(all.begin(), all.end(), 0.0); };
    const double least = ListColumnsModel::minimumWidth(ListDisplayOptions::Name);
    // Names that had no more to give get back what they gave, which is what the table has to spare.
    const double room = widths.first() > least ? sum(m_widths) : std::min(sum(m_widths), availableWidth);
    widths.first() = std::max(least, widths.first() + room - sum(widths));
    store(names, widths);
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
