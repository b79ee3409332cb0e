/*
 * Keeps a copy of the Duo settings that follows the host's while the form is open, until the first
 * edit; finish() empties the copy, sends the values and restores them if the host refuses.
 */
#include "DuoForm.h"

void DuoForm::setMethods(InboundAuthModel *methods)
{
    m_methods = methods;
    connect(methods, &InboundAuthModel::duoSettingsChanged, this, &DuoForm::follow);
    emit changed();
}

void DuoForm::open()
{
    m_isOpen = true;
    m_isTyped = false;
    follow();
}

void DuoForm::follow()
{
    if (!m_isOpen || m_isTyped)
        return;
    m_duo = m_methods->duoSettings();
    emit changed();
}

void DuoForm::type(QString &value, const QString &text)
{
    if (value == text)
        return;
    value = text;
    m_isTyped = true;
    emit changed();
}

void DuoForm::finish()
{
    if (!m_isOpen)
        return;
    const DuoSettings sent = std::exchange(m_duo, {});
    m_isOpen = false;
    m_isTyped = false;
    emit changed();
    m_methods->setDuoParam(sent, this, [this, sent](bool isDone) {
        // Whoever has begun anew keeps that.
        if (isDone || m_isTyped)
            return;
        // Marked as typed, so that follow() doesn't replace the restored values with the host's.
        m_duo = sent;
        m_isOpen = true;
        m_isTyped = true;
        emit changed();
    });
}
