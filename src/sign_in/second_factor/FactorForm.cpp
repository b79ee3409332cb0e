/*
 * Checks the length of a code against the selected factor before it goes to the account, and gives
 * the factors their labels and keys. The last code is kept and its error worked out on reading, so
 * it is judged anew when the account selects another factor. No error shows before the first edit
 * or submit.
 */
#include "FactorForm.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

using Type = Factor::SignInFactorType;

namespace {

constexpr int totpDigits = 6;

} // namespace

FactorForm::FactorForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &FactorForm::changed);
}

// Which code is right depends on the factor.
void FactorForm::setAccount(SignInModel *account)
{
    m_account = account;
    connect(account, &SignInModel::changed, this, &FactorForm::changed);
}

QString FactorForm::codeError() const
{
    return m_checks && !isComplete(m_code) ? AppLocalizations::current().sign_in_mfa_code_label() : QString();
}

void FactorForm::codeEdited(const QString &code)
{
    m_code = code;
    m_checks = true;
    emit changed();
}

void FactorForm::submit(const QString &code)
{
    if (m_account->state() == SignInModel::SignInState::Processing)
        return;
    // Going through codeEdited() makes an incomplete code show its error even if nothing was
    // edited before.
    codeEdited(code);
    if (isComplete(code))
        m_account->continueSignInFactor(code);
}

bool FactorForm::isComplete(const QString &code) const
{
    const Factor factor = m_account->selectedFactor();
    // With Totp, backupDigits is ignored: "123456" is complete. With a Backup factor of 8 digits
    // it isn't, but "12345678" is. Only the length is compared, not the characters.
    const int digits = factor.type == Type::Totp ? totpDigits : factor.backupDigits;
    // A factor that says no length has no codes, and without any factor there is nothing to confirm.
    return !factor.id.isEmpty() && digits > 0 && code.size() == digits;
}

QString FactorForm::label(int index) const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (m_account->factors().value(index).type) {
    case Type::Totp:
        return texts.sign_in_totp();
    case Type::Backup:
        return texts.sign_in_backup();
    case Type::DeviceAuth:
        return texts.sign_in_device();
    }
    Q_UNREACHABLE();
}

QString FactorForm::key(int index) const
{
    const QList<Factor> &factors = m_account->factors();
    // The type's number picks the name, so this order has to follow that of SignInFactorType.
    static const QStringList names{QStringLiteral("totp"), QStringLiteral("backup"), QStringLiteral("deviceAuth")};
    const Type type = factors.value(index).type;
    // Counts the factors of the same type ahead of this one. The factors Totp, Backup, Backup get
    // the keys "totp", "backup" and "backup2". An index past the end is held to the list's size.
    const auto before = std::count_if(factors.begin(), factors.begin() + std::min<qsizetype>(index, factors.size()),
                                      [&](const Factor &factor) { return factor.type == type; });
    return names[int(type)] + (before > 0 ? QString::number(before + 1) : QString());
}
