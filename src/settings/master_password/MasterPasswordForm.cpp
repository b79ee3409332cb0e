#include "MasterPasswordForm.h"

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
    const auto answered = [this](bool success, const QString &error) { finish(success, error); };
    if (m_purpose == Forget)
        m_service->forgetMaster(this, answered);
    else if (m_purpose == Remove)
        m_service->removeMaster(m_current, this, answered);
    else
        m_service->changeMaster(m_purpose == Change, m_current, m_chosen, this, answered);
}

void MasterPasswordForm::finish(bool success, const QString &error)
{
    m_isWaiting = false;
    m_error = success ? QString() : error;
    emit changed();
    if (success)
        emit done();
    else
        emit refused();
}
