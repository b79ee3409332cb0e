#include "ViewOnly.h"

#include "l10n/AppLocalizations.h"
#include "shell/base/Texts.h"

#include <algorithm>
#include <memory>

namespace {

const QStringList parameterNames = {"SendPointerEvents", "SendKeyEvents", "ClientCutText",
                                    "ServerCutText",     "ShareFiles",    "EnableChat"};

}

QVariant ViewOnly::isOn() const
{
    std::optional<bool> letsThrough;
    for (const QString &name : parameterNames) {
        // A missing one is neither.
        const std::optional<bool> value = parseBool(m_settings ? m_settings->params().value(name) : QString());
        if (!value || (letsThrough && value != letsThrough))
            return {};
        letsThrough = value;
    }
    return !*letsThrough;
}

bool ViewOnly::isLocked() const
{
    return m_settings && std::any_of(parameterNames.begin(), parameterNames.end(), [this](const QString &name) {
               return m_settings->params().isLocked(name);
           });
}

void ViewOnly::set(bool isOn)
{
    SettingsRepository *store = m_settings->repository();
    const auto isTold = std::make_shared<bool>();
    const auto written = [store, isTold](const WriteOutcome &outcome) {
        // To people it's one thing.
        if (!outcome && !std::exchange(*isTold, true))
            store->tellRefused(AppLocalizations::current().view_only(), outcome);
    };
    for (const QString &name : parameterNames)
        store->setParamValue(name, isOn ? QStringLiteral("false") : QStringLiteral("true"), false, store, written);
}
