/*
 * Serves a list of columns to QML as roles: the option, its names, the two flags and the limits of
 * its width. The rows are replaced through setColumns, and DeviceRow remakes its cells when rows
 * come, go or move. Titles and the width of the presence column are worked out when asked for,
 * from the texts and the font of that moment.
 */
#include "ListColumnsModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "shell/base/EnumName.h"

#include <QFontMetricsF>

#include <cmath>

namespace {

// An icon, and the longest of the words beside it.
double presenceWidth()
{
    constexpr double iconAndGaps = 36;
    const AppLocalizations &texts = AppLocalizations::current();
    const QFontMetricsF metrics(OstrDazozevAppTheme::instance().typography()->bodySmall(10).font());
    double widest = 0;
    for (const QString &word : {texts.da_presence_online(), texts.da_presence_offline(), texts.da_presence_unknown()})
        widest = std::max(widest, metrics.horizontalAdvance(word));
    // Rounded up, so that the longest word does not lose a fraction: 50.2 becomes 51, and 87 with
    // the icon.
    return iconAndGaps + std::ceil(widest);
}

} // namespace

ListColumnsModel::ListColumnsModel(QObject *parent) : KeyedListModel(parent)
{
    // The title and the presence column's width depend on the language; the other roles do not.
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, [this] {
        announceAll({TitleRole, MinimumWidthRole});
    });
}

QVariant ListColumnsModel::data(const QModelIndex &index, int role) const
{
    constexpr double maximumWidth = 600;
    if (!index.isValid())
        return {};
    const ListColumn &column = items().at(index.row());
    switch (role) {
    case OptionRole:
        return QVariant::fromValue(column.option);
    case NameRole:
        return enumName(column.option);
    case TitleRole:
        return ListDisplayOptions::localizedString(column.option);
    case IsSelectedRole:
        return column.isSelected;
    case IsOfferedRole:
        return column.isOffered;
    case MinimumWidthRole:
        return minimumWidth(column.option);
    case MaximumWidthRole:
        return maximumWidth;
    }
    return {};
}

QHash<int, QByteArray> ListColumnsModel::roleNames() const
{
    return {{OptionRole, "option"},
            {NameRole, "name"},
            {TitleRole, "title"},
            {IsSelectedRole, "isSelected"},
            {IsOfferedRole, "isOffered"},
            {MinimumWidthRole, "minimumWidth"},
            {MaximumWidthRole, "maximumWidth"}};
}

void ListColumnsModel::setColumns(const QList<ListColumn> &columns)
{
    // Counted before the rows change, so that a mere reordering or a changed flag does not
    // announce a new count.
    const int before = count();
    follow(columns);
    if (count() != before)
        emit countChanged();
}

double ListColumnsModel::minimumWidth(ListDisplayOptions::Value option)
{
    switch (option) {
    case ListDisplayOptions::Name:
        return 100;
    case ListDisplayOptions::Actions:
        return 130;
    case ListDisplayOptions::OnlineStatus:
        // Short words do not make it narrower than 80: a widest word of 41 needs 77 and still gets
        // 80.
        return std::max(80., presenceWidth());
    case ListDisplayOptions::LastSeen:
    case ListDisplayOptions::LastConn:
        // A date and a time.
        return 110;
    default:
        return 80;
    }
}
