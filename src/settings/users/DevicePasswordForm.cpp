#include "DevicePasswordForm.h"

#include "l10n/LocalizationContext.h"

DevicePasswordForm::DevicePasswordForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DevicePasswordForm::changed);
}

void DevicePasswordForm::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &DevicePasswordForm::choose);
    choose();
}

void DevicePasswordForm::setPerson(const QString &key)
{
    m_person = key;
    emit changed();
}

// Once the host has told who there is.
void DevicePasswordForm::choose()
{
    if (m_person.isEmpty()) {
        const QVariantList all = people();
        m_person = all.isEmpty() ? QString() : all.first().toMap()[QStringLiteral("value")].toString();
    }
    emit changed();
}

QVariantList DevicePasswordForm::people() const
{
    QVariantList people;
    if (!m_source)
        return people;
    for (const Principal &user : m_source->principals(Principal::DevicePassword)) {
        if (!user.isGlobal() && !user.isGuest)
            people.append(QVariantMap{{QStringLiteral("text"), user.name},
                                      {QStringLiteral("value"), user.key},
                                      {QStringLiteral("key"), QStringLiteral("authDialogChildrenDropDownOptions")}});
    }
    return people;
}

bool DevicePasswordForm::canEdit() const
{
    if (m_index >= 0)
        return true;
    const Principal *person = m_source ? m_source->find(m_person) : nullptr;
    return person && person->canEditPassword;
}

QString DevicePasswordForm::error() const
{
    if (m_isShort)
        return AppLocalizations::current().sign_in_joiner_password_length_error(ShortestPassword);
    return m_source ? m_source->passwordError() : QString();
}

void DevicePasswordForm::edit()
{
    m_isShort = false;
    m_source->clearPasswordError();
}

void DevicePasswordForm::send()
{
    if (!canSend())
        return;
    m_isShort = m_password.size() < ShortestPassword;
    if (!m_isShort) {
        m_isWaiting = true;
        const auto answered = [this](bool stored) { finish(stored); };
        if (m_index >= 0)
            m_source->setPassword(m_index, m_password, m_repeated, this, answered);
        else
            m_source->setPassword(m_person, m_password, m_repeated, this, answered);
    }
    emit changed();
}

void DevicePasswordForm::finish(bool stored)
{
    m_isWaiting = false;
    emit changed();
    if (stored)
        emit done();
}
