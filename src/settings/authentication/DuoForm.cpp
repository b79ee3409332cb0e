#include "DuoForm.h"

#include "l10n/AppLocalizations.h"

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
    m_error.clear();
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
    m_error.clear();
    emit changed();
}

void DuoForm::finish()
{
    if (!m_isOpen)
        return;
    const DuoSettings sent = std::exchange(m_duo, {});
    m_isOpen = false;
    m_isTyped = false;
    m_error.clear();
    emit changed();
    m_methods->setDuoParam(sent, this, [this, sent](const std::optional<QString> &error) {
        if (!error)
            return;
        // Whoever has begun anew keeps that.
        if (!m_isTyped)
            m_duo = sent;
        m_isOpen = true;
        m_isTyped = true;
        m_error = AppLocalizations::current().da_change_refused(QStringLiteral("Duo"));
        if (!error->isEmpty())
            m_error += u' ' + *error;
        emit changed();
    });
}
