#include "MasterPasswordPrompts.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/NamedArguments.h"
#include "shell/host_services/GetMasterPassword.h"

void MasterPasswordPrompt::enter(const QString &password)
{
    if (m_isBusy || password.isEmpty())
        return;
    m_isBusy = true;
    m_errorText.clear();
    emit changed();
    m_request.result(password, this, [this](const MethodReply &reply) {
        m_isBusy = false;
        const QVariantMap answer = reply.result().toMap();
        if (answer.value(QStringLiteral("success")) == QVariant(true)) {
            emit finished();
            return;
        }
        m_errorText = reply.isSuccess() ? answer.value(QStringLiteral("error")).toString() : reply.errorMessage();
        if (m_errorText.isEmpty())
            m_errorText = AppLocalizations::current().master_password_unchecked();
        emit changed();
        emit refused();
    });
}

void MasterPasswordPrompt::cancel()
{
    m_request.result({}, nullptr, {});
    emit finished();
}

MasterPasswordPrompts::MasterPasswordPrompts(GetMasterPassword &request)
{
    connect(&request, &GetMasterPassword::requested, this, [this, &request](const QString &text) {
        auto *prompt = new MasterPasswordPrompt(request, text, this);
        connect(prompt, &MasterPasswordPrompt::finished, this, [this, prompt] { remove(prompt); });
        const int end = rowCount();
        beginInsertRows({}, end, end);
        m_open.append(prompt);
        endInsertRows();
    });
}

void MasterPasswordPrompts::remove(MasterPasswordPrompt *prompt)
{
    const int row = int(m_open.indexOf(prompt));
    if (row < 0)
        return;
    beginRemoveRows({}, row, row);
    m_open.removeAt(row);
    endRemoveRows();
    prompt->deleteLater();
}

QVariant MasterPasswordPrompts::data(const QModelIndex &index, int) const
{
    return checkIndex(index, CheckIndexOption::IndexIsValid) ? QVariant::fromValue(m_open.at(index.row())) : QVariant();
}
