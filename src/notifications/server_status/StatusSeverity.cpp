/*
 * Answers with one list for each side of the look, with three items in the order info, warn,
 * error, so that a severity can serve as the index. Nothing is kept here: texts and colours are
 * looked up at each call, and the constructor passes on locale and theme changes as signals that
 * make bindings read them again.
 */
#include "StatusSeverity.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

StatusSeverity::StatusSeverity(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            &StatusSeverity::labelsChanged);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &StatusSeverity::colorsChanged);
}

QStringList StatusSeverity::labels() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    return {texts.server_status_ready(), texts.server_status_recommended(), texts.server_status_required()};
}

QVariantList StatusSeverity::icon() const
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    // The error icon takes the colour meant for content on the error container, the same that
    // onContainer() gives.
    return {theme.colorExt()->success, theme.colorExt()->warning, theme.colors()->onErrorContainer};
}

QVariantList StatusSeverity::container() const
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    return {theme.alpha(theme.colorExt()->success, 26), theme.colorExt()->warningContainer,
            theme.colors()->errorContainer};
}

QVariantList StatusSeverity::onContainer() const
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    return {theme.colorExt()->success, theme.colorExt()->onWarningContainer, theme.colors()->onErrorContainer};
}
