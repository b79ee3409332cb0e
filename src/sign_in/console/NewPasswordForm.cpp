#include "NewPasswordForm.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

namespace {

constexpr int shortest = 8;

} // namespace

NewPasswordForm::NewPasswordForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &NewPasswordForm::changed);
}

QString NewPasswordForm::passwordError() const
{
    return text(m_password);
}

QString NewPasswordForm::confirmationError() const
{
    return text(m_confirmation);
}

void NewPasswordForm::passwordEdited(const QString &password)
{
    m_password = password.size() < shortest ? Problem::Short : Problem::None;
    emit changed();
}

void NewPasswordForm::confirmationEdited(const QString &confirmation, const QString &password)
{
    if (confirmation.size() < shortest)
        m_confirmation = Problem::Short;
    else
        m_confirmation = confirmation == password ? Problem::None : Problem::Different;
    emit changed();
}

bool NewPasswordForm::allows(const QString &password, const QString &confirmation) const
{
    return password.size() >= shortest && password == confirmation;
}

QString NewPasswordForm::text(Problem problem) const
{
    switch (problem) {
    case Problem::None:
        return {};
    case Problem::Short:
        return AppLocalizations::current().sign_in_joiner_password_length_error(shortest);
    case Problem::Different:
        return AppLocalizations::current().sign_in_joiner_password_match_error();
    }
    Q_UNREACHABLE();
}
