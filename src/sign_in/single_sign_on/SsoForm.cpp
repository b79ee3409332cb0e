#include "SsoForm.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/base/EmailAddress.h"

SsoForm::SsoForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &SsoForm::changed);
}

QString SsoForm::error() const
{
    if (!m_isWrong)
        return {};
    return m_account->useSsoEmail() ? AppLocalizations::current().sign_in_email_validate()
                                    : AppLocalizations::current().sign_in_oidc_empty_error();
}

void SsoForm::useEmail(bool useEmail)
{
    m_account->setUseSsoEmail(useEmail);
    setWrong(false);
    emit fieldWanted();
}

void SsoForm::submit(const QString &text)
{
    if (m_account->state() == SignInModel::SignInState::Processing)
        return;
    if (m_account->ssoAutomatic()) {
        m_account->start();
        return;
    }
    const QString name = text.trimmed();
    setWrong(m_account->useSsoEmail() ? !isEmailAddress(name) : name.isEmpty());
    if (m_isWrong)
        emit fieldWanted();
    else
        m_account->beginSignInSso(name);
}

void SsoForm::setWrong(bool isWrong)
{
    if (std::exchange(m_isWrong, isWrong) != isWrong)
        emit changed();
}
