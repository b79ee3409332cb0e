/*
 * Keeps a password and its repetition as they are typed and sends the password to the account once
 * both agree, either through save() or when a field loses the keyboard. An edit sets m_isNew and
 * sending clears it, so leaving a field again doesn't send the same password twice. The error
 * texts are made when they are read, which is why a change of language needs no more than
 * changed().
 */
#include "NewPasswordForm.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

#include <QQuickWindow>

namespace {

constexpr int shortest = 8;

bool isButton(const QQuickItem *item)
{
    return item && item->inherits("QQuickAbstractButton");
}

} // namespace

NewPasswordForm::NewPasswordForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &NewPasswordForm::changed);
}

bool NewPasswordForm::canSave() const
{
    // Compares the texts themselves, since the stored problems date from each field's last edit
    // and are None before anything is typed.
    return m_password.size() >= shortest && m_password == m_confirmation;
}

QString NewPasswordForm::passwordError() const
{
    return text(m_passwordProblem);
}

QString NewPasswordForm::confirmationError() const
{
    return text(m_confirmationProblem);
}

void NewPasswordForm::editPassword(const QString &password)
{
    m_password = password;
    m_isNew = true;
    m_passwordProblem = password.size() < shortest ? Problem::Short : Problem::None;
    emit changed();
}

void NewPasswordForm::editConfirmation(const QString &confirmation)
{
    m_confirmation = confirmation;
    m_isNew = true;
    // Length goes before equality: "abc" repeated as "abc" is Short, although both are the same.
    if (confirmation.size() < shortest)
        m_confirmationProblem = Problem::Short;
    else
        m_confirmationProblem = confirmation == m_password ? Problem::None : Problem::Different;
    emit changed();
}

void NewPasswordForm::save()
{
    // leave() gets here with unfinished input too. m_isNew then stays set for the next attempt.
    if (!canSave())
        return;
    m_isNew = false;
    m_account->kelChangePassword(m_password);
}

void NewPasswordForm::leave(QQuickItem *field)
{
    // The field may be gone when this runs, hence the QPointer. Nothing is saved then.
    const auto saveUnlessAtButton = [this, field = QPointer(field)] {
        const QQuickWindow *window = field ? field->window() : nullptr;
        // A button can hold the mouse without having taken the focus, so both are looked at.
        const bool isAtButton = window && (isButton(window->activeFocusItem()) || isButton(window->mouseGrabberItem()));
        if (m_isNew && window && !isAtButton && m_account->kelPasswordWanted())
            save();
    };
    // Once it's known what has taken the keyboard from it. That may have been a press of Cancel.
    QMetaObject::invokeMethod(this, saveUnlessAtButton, Qt::QueuedConnection);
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
