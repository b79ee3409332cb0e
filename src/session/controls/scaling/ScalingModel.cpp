#include "ScalingModel.h"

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
        follow(mode);
        m_enabled = true;
    });
    m_reports.on("updateScaling", [this](const QString &mode) { follow(mode); });
}

void ScalingModel::follow(const QString &mode)
{
    m_inForce = optionFrom(mode);
    m_scaling = m_inForce;
}

void ScalingModel::setScaling(ScalingOption option)
{
    if (m_scaling == option)
        return;
    m_scaling = option;
    m_commands.call(QLatin1StringView("setScaling"), modeOf(option), this, [this, option](const MethodReply &reply) {
        if (reply.kind() != MethodReply::Kind::Error)
            m_inForce = option;
        else if (m_scaling == option)
            m_scaling = m_inForce;
    });
}
