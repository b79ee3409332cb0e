/*
 * Checks a typed password, has the model send it, and waits for the host's answer. Whose password
 * it is comes from a new user's kind, from a fixed index, or else from a person chosen by key.
 * Each change of the model runs follow(), which picks a first person if there is none and keeps
 * the last known name. send() sets the waiting state, and finish() ends it with an error or with
 * done().
 */
#include "DevicePasswordForm.h"

#include "l10n/LocalizationContext.h"

DevicePasswordForm::DevicePasswordForm(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DevicePasswordForm::changed);
}

void DevicePasswordForm::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &DevicePasswordForm::follow);
    follow();
}

void DevicePasswordForm::setPerson(const QString &key)
{
    m_person = key;
    m_error.clear();
    follow();
}

const Principal *DevicePasswordForm::user() const
{
    // An index finds users who have no password yet as well, while a person chosen by key must be
    // active.
    if (!m_source || m_index >= 0)
        return m_source ? m_source->passwordUser(m_index) : nullptr;
    const Principal *user = m_source->find(m_person);
    return user && user->isActive ? user : nullptr;
}

void DevicePasswordForm::follow()
{
    // Only an empty choice is filled. A chosen person who disappears stays chosen, so that the
    // password can't end up with somebody else.
    if (m_person.isEmpty()) {
        const QVariantList all = people();
        m_person = all.isEmpty() ? QString() : all.first().toMap()[QStringLiteral("value")].toString();
    }
    if (const Principal *user = this->user())
        m_name = user->name;
    else if (m_newUser == Nobody && m_index < 0)
        m_isWaiting = false;
    emit changed();
}

QVariantList DevicePasswordForm::people() const
{
    QVariantList people;
    if (!m_source)
        return people;
    for (const Principal &user : m_source->principals(Principal::DevicePassword)) {
        // Entries for everybody and for guests have no password of their own to choose here.
        if (!user.isGlobal() && !user.isGuest)
            people.append(QVariantMap{{QStringLiteral("text"), user.name},
                                      {QStringLiteral("value"), user.key},
                                      {QStringLiteral("key"), QStringLiteral("authDialogChildrenDropDownOptions")}});
    }
    return people;
}

bool DevicePasswordForm::canEdit() const
{
    if (!m_source)
        return false;
    if (m_newUser != Nobody)
        return m_newUser == Viewer ? m_source->canAddViewer() : m_source->canAddAdministrator();
    const Principal *user = this->user();
    // A given index is enough, even if the model lists nobody under it yet.
    return m_index >= 0 || (user && user->canEditPassword);
}

QString DevicePasswordForm::error() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    if (canEdit() || m_isWaiting)
        return m_error;
    if (m_newUser != Nobody)
        return texts.inbound_settings_not_added(m_newUser == Viewer ? texts.lumo_auth_view_only_user()
                                                                    : texts.lumo_auth_administrator_user());
    // If "Anna" was chosen and then removed, m_name still says "Anna" while user() finds nobody,
    // and this tells that she is no longer listed.
    return m_name.isEmpty() || user() ? m_error : texts.inbound_settings_not_listed(m_name);
}

void DevicePasswordForm::edit()
{
    m_error.clear();
    emit changed();
}

void DevicePasswordForm::send()
{
    if (!canSend())
        return;
    // Five characters are refused here without asking the host; six go through.
    if (m_password.size() < ShortestPassword) {
        m_error = AppLocalizations::current().sign_in_joiner_password_length_error(ShortestPassword);
        return emit changed();
    }
    m_error.clear();
    // Set before the model is called, because canSend() then keeps a second password from being
    // sent before the answer.
    m_isWaiting = true;
    emit changed();
    const auto answered = [this](const std::optional<QString> &error) { finish(error); };
    // A new user's kind serves as the index: 1 for Viewer, 2 for Administrator.
    if (m_newUser != Nobody || m_index >= 0)
        m_source->setPassword(m_newUser != Nobody ? int(m_newUser) : m_index, m_password, m_repeated, this, answered);
    else
        m_source->setPassword(m_person, m_password, m_repeated, this, answered);
}

void DevicePasswordForm::finish(const std::optional<QString> &error)
{
    m_isWaiting = false;
    if (error) {
        const AppLocalizations &texts = AppLocalizations::current();
        // The host may refuse without a reason, which arrives as an empty text and gets a general
        // sentence.
        m_error = error->isEmpty() ? texts.da_change_refused(texts.sign_in_password()) : *error;
    }
    // Listeners to done() find a form that has stopped waiting.
    emit changed();
    if (!error)
        emit done();
}
