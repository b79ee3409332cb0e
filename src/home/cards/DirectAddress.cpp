#include "DirectAddress.h"

void DirectAddress::edit(const QString &text)
{
    m_text = text;
    m_errorText.clear();
    m_isLoading = false;
    emit changed();
}

void DirectAddress::submit()
{
    if (m_isLoading)
        return;
    m_errorText.clear();
    m_isLoading = true;
    emit changed();
    m_service->validateHostString(m_text.trimmed(), this,
                                  [this, sent = m_text](const std::optional<QString> &objection) {
                                      answered(sent, objection.value_or(QString()));
                                  });
}

// People may have typed something else by now: that stays, and nothing that was said of the old text is true of it.
void DirectAddress::answered(const QString &sent, const QString &objection)
{
    if (objection.isEmpty())
        m_service->dazozevWithHost(sent.trimmed());
    if (m_text != sent)
        return;
    if (objection.isEmpty())
        m_text.clear();
    m_errorText = objection;
    m_isLoading = false;
    emit changed();
}
