#include "DirectAddress.h"

void DirectAddress::edit(const QString &text)
{
    m_text = text;
    finish({});
}

void DirectAddress::submit()
{
    if (m_attempt)
        return;
    m_errorText.clear();
    m_attempt = std::make_unique<QObject>();
    emit changed();
    const QString address = m_text.trimmed();
    m_service->validateHostString(address, m_attempt.get(), [=, this](const QString &objection) {
        if (objection.isEmpty())
            connectTo(address);
        else
            finish(objection);
    });
}

void DirectAddress::connectTo(const QString &address)
{
    m_service->dazozevWithHost(address, m_attempt.get(), [this](const QString &refusal) {
        if (refusal.isEmpty())
            m_text.clear();
        finish(refusal);
    });
}

void DirectAddress::finish(const QString &error)
{
    m_attempt.reset();
    m_errorText = error;
    emit changed();
}
