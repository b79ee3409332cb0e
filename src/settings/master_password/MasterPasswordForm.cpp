#include "MasterPasswordForm.h"

#include "l10n/AppLocalizations.h"

bool MasterPasswordForm::canSend() const
{
    if (m_isWaiting)
        return false;
    if (m_purpose == Forget)
        return true;
    if (m_purpose != Set && m_current.isEmpty())
        return false;
    return m_purpose == Remove || (!m_chosen.isEmpty() && m_chosen == m_repeated);
}

void MasterPasswordForm::send()
{
    if (!canSend())
        return;
    m_isWaiting = true;
    m_error.clear();
    emit changed();
    const auto answered = [this](auto outcome, const QString &error) { finish(outcome, error); };
    if (m_purpose == Forget)
        m_service->forgetMaster(this, answered);
    else if (m_purpose == Remove)
        m_service->removeMaster(m_current, this, answered);
    else
        m_service->changeMaster(m_purpose == Change, m_current, m_chosen, this, answered);
}

void MasterPasswordForm::finish(MasterPasswordService::Outcome outcome, const QString &error)
{
    using Outcome = MasterPasswordService::Outcome;
    m_isWaiting = false;
    const AppLocalizations &locale = AppLocalizations::current();
    if (outcome != Outcome::Done)
        m_error = error;
    if (outcome == Outcome::Failed && error.isEmpty())
        m_error = locale.order_refused(locale.change_master_password_title());
    emit changed();
    if (outcome == Outcome::Done)
        emit done();
    else if (outcome == Outcome::Refused)
        emit refused();
}
