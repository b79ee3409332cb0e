#include "ScalingModel.h"

#include "l10n/AppLocalizations.h"

namespace {

ScalingModel::ScalingOption optionFrom(const QString &mode)
{
    static const QHash<QString, ScalingModel::ScalingOption> options{
        {QStringLiteral("FitAuto"), ScalingModel::Auto},
        {QStringLiteral("FitAutoAspect"), ScalingModel::Auto},
        {QStringLiteral("100%"), ScalingModel::ActualSize},
        {QStringLiteral("FitWidth"), ScalingModel::FillWidth},
        {QStringLiteral("Fit"), ScalingModel::FitWidthAndHeight},
        {QStringLiteral("AspectFit"), ScalingModel::FitWidthAndHeight},
    };
    return options.value(mode, ScalingModel::Other);
}

QString modeOf(ScalingModel::ScalingOption option)
{
    switch (option) {
    case ScalingModel::ActualSize:
        return QStringLiteral("100%");
    case ScalingModel::FillWidth:
        return QStringLiteral("FitWidth");
    case ScalingModel::FitWidthAndHeight:
        return QStringLiteral("Fit");
    default:
        return QStringLiteral("FitAutoAspect");
    }
}

} // namespace

ScalingModel::ScalingModel(BinaryMessenger &host)
    : m_reports(host, QStringLiteral("com.ostrane.viewer/scalingCh")),
      m_commands(host, QStringLiteral("com.ostrane.viewer/setScalingCh"))
{
    m_reports.on("enable", [this](const QString &mode) {
        m_scaling.follow(optionFrom(mode));
        m_enabled = true;
    });
    m_reports.on("updateScaling", [this](const QString &mode) { m_scaling.follow(optionFrom(mode)); });
}

void ScalingModel::setScaling(ScalingOption option)
{
    if (scaling() != option)
        m_commands.order(QLatin1StringView("setScaling"), modeOf(option),
                         AppLocalizations::current().session_toolbar_scale(), this, m_scaling.choose(option));
}
