/*
 * Turns what is typed into a group that may connect, by asking the directory and then comparing
 * the answer with the groups already in the source. Everything shown is computed from m_state and
 * the source on reading, so a change of text, mode, language or list needs no more than changed().
 * A look-up runs from performValidate() through the directory to finish(), and save() adds the
 * result. When the directory refuses or can't be reached, turnToUuid() leads to the other way,
 * where people enter both the UUID and a name.
 */
#include "CloudAuthLookupCubit.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

#include <QRegularExpression>

namespace {

// The host adds to a group's name, in brackets, where it comes from.
QString plainName(const Principal &group)
{
    // The last bracket counts, so "Sales [East] [Cloud]" becomes "Sales [East]". A name that
    // begins with the bracket is kept whole, as nothing would be left of it.
    const qsizetype suffix = group.name.lastIndexOf(QStringLiteral(" ["));
    return suffix > 0 ? group.name.first(suffix) : group.name;
}

} // namespace

CloudAuthLookupCubit::CloudAuthLookupCubit(QObject *parent) : QObject(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            &CloudAuthLookupCubit::changed);
}

void CloudAuthLookupCubit::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &CloudAuthLookupCubit::changed);
    emit changed();
}

bool CloudAuthLookupCubit::isUuid() const
{
    // The anchors demand that the whole trimmed text is a UUID of 8-4-4-4-12 hexadecimal digits;
    // braces or a missing hyphen make it invalid.
    static const QRegularExpression uuid(
        QStringLiteral("\\A[0-9a-fA-F]{8}-[0-9a-fA-F]{4}-[0-9a-fA-F]{4}-[0-9a-fA-F]{4}-[0-9a-fA-F]{12}\\z"));
    return uuid.match(typed()).hasMatch();
}

bool CloudAuthLookupCubit::isNewUuid() const
{
    // Without a source nobody can tell whether the group is new, so the answer is no.
    return isUuid() && m_source && !m_source->cloudGroup(typed());
}

QString CloudAuthLookupCubit::nameOf(Mode mode)
{
    const AppLocalizations &texts = AppLocalizations::current();
    return mode == Uuid ? texts.cloudauth_group_uuid() : texts.cloudauth_group_name();
}

bool CloudAuthLookupCubit::asksForName() const
{
    // The mode matters because a look-up by name that ran out of time also ends in
    // ConnectionError, but stays in Name mode, where the typed text is no UUID.
    return m_state.mode == Uuid && (m_state.lookupState == PermissionDenied || m_state.lookupState == ConnectionError);
}

bool CloudAuthLookupCubit::canSave() const
{
    // A look-up by name can succeed without telling a UUID, and then there is nothing to save. The
    // second way needs no successful look-up, but a valid UUID that isn't listed yet.
    return (m_state.lookupState == Found && !m_state.resolvedUuid.isEmpty()) || (asksForName() && isNewUuid());
}

bool CloudAuthLookupCubit::canValidate() const
{
    if (m_state.lookupState == Checking || !m_source)
        return false;
    // A name can't be checked against the list beforehand, so any text will do; a UUID that is
    // already listed isn't worth a question.
    return m_state.mode == Name ? !typed().isEmpty() : isNewUuid();
}

QString CloudAuthLookupCubit::fieldError() const
{
    if (m_state.mode == Name || typed().isEmpty() || !m_source)
        return {};
    const AppLocalizations &texts = AppLocalizations::current();
    if (!isUuid())
        return texts.cloudauth_invalid_uuid();
    // A group that is listed already is reported while typing, before any look-up.
    const Principal *group = m_source->cloudGroup(typed());
    return group ? texts.cloudauth_already_exists_title(plainName(*group)) : QString();
}

QString CloudAuthLookupCubit::statusTitle() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    switch (m_state.lookupState) {
    case Idle:
        return texts.cloudauth_hint_validate(nameOf(m_state.mode));
    case Checking:
        return {};
    case Found:
        // Tells the half that wasn't typed: the name for a UUID, the UUID for a name.
        return m_state.mode == Uuid ? texts.cloudauth_found_name(m_state.resolvedDisplayName)
                                    : texts.cloudauth_found_id(m_state.resolvedUuid);
    case AlreadyExists:
        return texts.cloudauth_already_exists_title(m_state.validationMode == Uuid ? m_state.resolvedDisplayName
                                                                                   : m_state.resolvedUuid);
    case NotFound:
        return texts.cloudauth_not_found_title(typed());
    case ConnectionError:
        return texts.cloudauth_connection_error_title();
    case PermissionDenied:
        // The mode of the look-up is named, not the present one: after a refused look-up by name,
        // turnToUuid() has already set the mode to Uuid.
        return texts.cloudauth_permission_denied_hint_title(nameOf(m_state.validationMode));
    }
    return {};
}

QString CloudAuthLookupCubit::statusText() const
{
    const AppLocalizations &texts = AppLocalizations::current();
    if (m_state.lookupState != PermissionDenied)
        return {};
    return m_state.validationMode == Uuid ? texts.cloudauth_permission_denied_hint_text_uuid()
                                          : texts.cloudauth_permission_denied_hint_text_name();
}

void CloudAuthLookupCubit::switchMode(Mode mode)
{
    if (mode == m_state.mode || m_state.lookupState == Checking)
        return;
    // Both texts, the result and nameRadioDisabled go back to their defaults with this.
    m_state = {.mode = mode};
    emit changed();
}

void CloudAuthLookupCubit::updatePrimaryField(const QString &text)
{
    if (text == m_state.primaryField)
        return;
    // After PermissionDenied or ConnectionError the state outlives typing, since asksForName() and
    // so canSave() depend on it while the UUID is being entered.
    m_state.primaryField = text;
    // What was found was another text's.
    if (m_state.lookupState != PermissionDenied && m_state.lookupState != ConnectionError) {
        m_state.lookupState = Idle;
        m_state.resolvedUuid.clear();
        m_state.resolvedDisplayName.clear();
    }
    emit changed();
}

void CloudAuthLookupCubit::updateDisplayName(const QString &text)
{
    m_state.displayName = text;
    emit changed();
}

void CloudAuthLookupCubit::performValidate()
{
    if (!canValidate())
        return;
    const QString text = typed();
    m_state.lookupState = Checking;
    m_state.resolvedUuid.clear();
    m_state.resolvedDisplayName.clear();
    // Kept apart from the mode, which finish() may change before the status is put into words.
    m_state.validationMode = m_state.mode;
    emit changed();
    m_directory->lookUp(m_state.mode == Uuid ? GroupLookup::By::Uuid : GroupLookup::By::Name, text, this,
                        [this, text](const GroupLookupResult &result) { finish(text, result); });
}

void CloudAuthLookupCubit::finish(const QString &text, const GroupLookupResult &result)
{
    if (result.success) {
        // The directory supplies only what wasn't typed; the other half is the text as it was when
        // the look-up began, not what the field holds by now.
        m_state.resolvedUuid = m_state.mode == Uuid ? text : result.uuid;
        m_state.resolvedDisplayName = m_state.mode == Uuid ? result.displayName : text;
        m_state.lookupState = m_source && m_source->cloudGroup(m_state.resolvedUuid) ? AlreadyExists : Found;
    } else if (result.error == u"notFound") {
        m_state.lookupState = NotFound;
    } else if (result.error == u"permissionDenied") {
        turnToUuid(text, PermissionDenied);
    } else if (result.error == u"connectionError") {
        // Only a reported connectionError turns to the UUID. Other errors, such as the "timeout"
        // of GroupLookup, get the same state below but keep the mode, so that a name can be tried
        // again.
        turnToUuid(text, ConnectionError);
    } else {
        // Too late for now, which may be otherwise the next time.
        m_state.lookupState = ConnectionError;
    }
    emit changed();
}

void CloudAuthLookupCubit::turnToUuid(const QString &text, LookupState state)
{
    m_state.lookupState = state;
    m_state.nameRadioDisabled = true;
    // A UUID that was typed stays in the field, ready to be saved with a name.
    if (m_state.mode == Uuid)
        return;
    m_state.mode = Uuid;
    // The typed name isn't lost: "Sales" moves to the display name, and the emptied field waits
    // for the UUID.
    m_state.displayName = text;
    m_state.primaryField.clear();
}

void CloudAuthLookupCubit::save()
{
    if (!canSave())
        return;
    // Trimmed only here, so that spaces can be typed between words. A blank name falls back to the
    // UUID below.
    const QString name = m_state.displayName.trimmed();
    if (m_state.lookupState == Found)
        m_source->addCloudGroup(m_state.resolvedUuid, m_state.resolvedDisplayName);
    else
        m_source->addCloudGroup(typed(), name.isEmpty() ? typed() : name);
}
