#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "session/controls/Choice.h"

#include <QQmlEngine>

// How the host fits the remote desktop into the window.
class ScalingModel : public QObject, public Shared<ScalingModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // From the host's first word on.
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
    Q_PROPERTY(ScalingOption scaling READ scaling NOTIFY scalingChanged)
public:
    // The host can have ways of its own, which are none of these.
    enum ScalingOption { Auto, ActualSize, FillWidth, FitWidthAndHeight, Other };
    Q_ENUM(ScalingOption)

    explicit ScalingModel(BinaryMessenger &host);

    bool enabled() const { return m_enabled; }
    ScalingOption scaling() const { return m_scaling.shown(); }
    Q_INVOKABLE void setScaling(ScalingOption option);

signals:
    void enabledChanged();
    void scalingChanged();

private:
    MethodChannel m_reports;
    MethodChannel m_commands;
    Q_OBJECT_BINDABLE_PROPERTY(ScalingModel, bool, m_enabled, &ScalingModel::enabledChanged)
    Choice<ScalingOption> m_scaling{[this] { emit scalingChanged(); }, Auto};
};
