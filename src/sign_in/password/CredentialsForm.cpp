/*
 * Judges a name and a password when they are submitted and either reports what is wrong or passes
 * both to the account, by the call that fits m_forConsole. Only the two verdicts are stored, not
 * the texts, and they stand until the next submit.
 */
#include "CredentialsForm.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/base/EmailAddress.h"

CredentialsForm::CredentialsForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &CredentialsForm::changed);
}

QString CredentialsForm::nameError() const
{
    if (!m_nameIsWrong)
        return {};
    return m_forConsole ? AppLocalizations::current().username_validate()
                        : AppLocalizations::current().sign_in_email_validate();
}

QString CredentialsForm::passwordError() const
{
    return m_passwordIsMissing ? AppLocalizations::current().sign_in_password_validate() : QString();
}

bool CredentialsForm::isName(const QString &text) const
{
    return m_forConsole ? !text.isEmpty() : isEmailAddress(text);
}

void CredentialsForm::submit(const QString &name, const QString &password)
{
    // While an attempt runs, even the verdicts stay as they are.
    if (m_account->state() == SignInModel::SignInState::Processing)
        return;
    m_nameIsWrong = !isName(name);
    m_passwordIsMissing = password.isEmpty();
    // Both verdicts are set by now, so handlers read the new errors. With both wrong, the
    // password's refusal comes last.
    emit changed();
    if (m_nameIsWrong)
        emit nameRefused();
    if (m_passwordIsMissing)
        emit passwordRefused();
    if (m_nameIsWrong || m_passwordIsMissing)
        return;
    if (m_forConsole)
        m_account->kelBeginSignIn(name, password);
    else
        m_account->beginSignIn(name, password);
    emit sent();
}
