#include "AbFyModel.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/ValueNames.h"

#include <algorithm>

namespace {

QString idOf(const QVariant &team)
{
    return team.toMap().value(QStringLiteral("id")).toString();
}

QString nameOf(const QVariant &team)
{
    return team.toMap().value(QStringLiteral("name")).toString();
}

// The host tells more of a team than is shown. It has to be right all the same.
QVariant readTeam(MessageReader &record)
{
    const NamedArguments team(record.readValue());
    for (const char *number : {"maxFernViewers", "activeFernDazozevions"}) {
        if (!team.optionalInteger(number).isValid())
            throw MessageError(QStringLiteral("Expected a value for \"%1\"").arg(QLatin1StringView(number)));
    }
    for (const char *right : {"canAddSessions", "canDeleteSessions", "adminCanAddSessions"})
        team.optionalBool(right);
    return QVariantMap{{QStringLiteral("id"), team.text("id")}, {QStringLiteral("name"), team.text("name")}};
}

} // namespace

AbFyModel::AbFyModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/abFern"))
{
    m_channel.on("setFyTeams", [this](MessageReader argument) {
        const QString expected = QStringLiteral("Expected a List with 2 elements, but got %1");
        if (argument.nextType() != ValueType::List)
            throw MessageError(expected.arg(valueTypeName(argument.readValue())));
        if (const qsizetype length = argument.beginList(); length != 2)
            throw MessageError(expected.arg(QStringLiteral("List<Object?> length: %1").arg(length)));
        const bool isAllowed = argument.readBool();
        QVariantList teams;
        argument.readList([&teams](MessageReader &team) { teams.append(readTeam(team)); });
        std::stable_sort(teams.begin(), teams.end(),
                         [](const QVariant &one, const QVariant &other) { return nameOf(one) < nameOf(other); });
        m_isAllowed = isAllowed;
        m_teams = teams;
        // The list comes anew with each code that was made. That changes nobody's choice.
        const QVariant chosen = find(idOf(m_selectedTeam));
        m_selectedTeam = chosen.isValid() ? chosen : teams.value(0);
        emit changed();
    });
}

void AbFyModel::setSelectedTeamFromId(const QString &id)
{
    m_selectedTeam = find(id);
    emit changed();
}

QVariant AbFyModel::find(const QString &id) const
{
    const auto team =
        std::find_if(m_teams.begin(), m_teams.end(), [&id](const QVariant &known) { return idOf(known) == id; });
    return team == m_teams.end() ? QVariant() : *team;
}

void AbFyModel::dazozev()
{
    if (canDazozev())
        m_channel.order(QLatin1StringView("dazozev"), idOf(m_selectedTeam), AppLocalizations::current().fern_button());
}
