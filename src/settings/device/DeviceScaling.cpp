#include "DeviceScaling.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

#include <algorithm>
#include <iterator>

namespace {

const QString parameterName = QStringLiteral("Scaling");

struct Size
{
    const char *value;
    // Null when the value says it in every language.
    QString (AppLocalizations::*name)() const = nullptr;
    // Where the proportions can be given up.
    const char *stretched = nullptr;

    QString valueFor(bool keepsAspect) const
    {
        return QString::fromLatin1(keepsAspect || !stretched ? value : stretched);
    }
};

const Size sizes[] = {
    {"FitAutoAspect", &AppLocalizations::scale_automatic, "FitAuto"},
    {"AspectFit", &AppLocalizations::scale_fit_width_and_height, "Fit"},
    {"100%", &AppLocalizations::scale_actual_size},
    {"FitWidth", &AppLocalizations::scale_fill_width},
    {"FitHeight", &AppLocalizations::scale_fill_height},
    {"50%"},
    {"150%"},
    {"200%"},
};

QString nameOf(const Size &size)
{
    return size.name ? (AppLocalizations::current().*size.name)() : QString::fromLatin1(size.value);
}

} // namespace

DeviceScaling::DeviceScaling(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DeviceScaling::changed);
}

void DeviceScaling::componentComplete()
{
    connect(m_settings, &SettingsCubit::stateChanged, this, &DeviceScaling::follow);
    connect(m_settings, &SettingsCubit::writeRefused, this, [this](const QString &name) {
        if (name == parameterName)
            goBack();
    });
    follow();
}

void DeviceScaling::follow()
{
    if (!m_isLoaded && m_settings->params().find(parameterName)) {
        m_isLoaded = true;
        m_keepsAspect = value().contains(QLatin1StringView("Aspect"));
        const auto size = std::find_if(std::begin(sizes), std::end(sizes),
                                       [this](const Size &each) { return each.valueFor(m_keepsAspect) == value(); });
        m_size = size == std::end(sizes) ? -1 : int(size - std::begin(sizes));
    }
    emit changed();
}

// To what the host holds.
void DeviceScaling::goBack()
{
    m_isLoaded = false;
    follow();
}

QString DeviceScaling::value() const
{
    return m_settings ? m_settings->params().value(parameterName) : QString();
}

QStringList DeviceScaling::names() const
{
    QStringList names;
    std::transform(std::begin(sizes), std::end(sizes), std::back_inserter(names), nameOf);
    return names;
}

QString DeviceScaling::name() const
{
    const auto size = std::find_if(std::begin(sizes), std::end(sizes), [value = value()](const Size &each) {
        return value == each.valueFor(true) || value == each.valueFor(false);
    });
    return size == std::end(sizes) ? value() : nameOf(*size);
}

bool DeviceScaling::canKeepAspect() const
{
    return m_size >= 0 && sizes[m_size].stretched;
}

bool DeviceScaling::isLocked() const
{
    return m_settings && m_settings->params().isLocked(parameterName);
}

void DeviceScaling::choose(int size)
{
    m_size = size;
    emit changed();
    m_device->setScaling(sizes[size].valueFor(m_keepsAspect), this, [this] { goBack(); });
}

void DeviceScaling::setKeepsAspect(bool keepsAspect)
{
    if (!canKeepAspect())
        return;
    m_keepsAspect = keepsAspect;
    emit changed();
    m_settings->setParam(parameterName, sizes[m_size].valueFor(keepsAspect));
}
