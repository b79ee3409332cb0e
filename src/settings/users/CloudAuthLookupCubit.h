#pragma once

#include "GroupLookup.h"
#include "InboundUsersAndPermsModel.h"

#include <QPointer>

// Finds a group of the account's directory that is to connect to this computer, by its UUID or by its name. A directory
// that says nothing, or may not be asked, leaves the way over the UUID.
class CloudAuthLookupCubit : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboundUsersAndPermsModel *source READ source WRITE setSource NOTIFY changed REQUIRED)
    Q_PROPERTY(GroupLookup *directory MEMBER m_directory NOTIFY changed REQUIRED)
    Q_PROPERTY(Mode mode READ mode NOTIFY changed)
    Q_PROPERTY(bool nameRadioDisabled READ nameRadioDisabled NOTIFY changed)
    // What is typed: a UUID or a name.
    Q_PROPERTY(QString primaryField READ primaryField NOTIFY changed)
    // What the group is to be called here when the directory told nothing of it.
    Q_PROPERTY(QString displayName READ displayName NOTIFY changed)
    Q_PROPERTY(LookupState lookupState READ lookupState NOTIFY changed)
    Q_PROPERTY(bool asksForName READ asksForName NOTIFY changed)
    Q_PROPERTY(bool canSave READ canSave NOTIFY changed)
    Q_PROPERTY(bool canValidate READ canValidate NOTIFY changed)
    Q_PROPERTY(QString fieldError READ fieldError NOTIFY changed)
    // What came of it, and what that means for people; the second may be empty.
    Q_PROPERTY(QString statusTitle READ statusTitle NOTIFY changed)
    Q_PROPERTY(QString statusText READ statusText NOTIFY changed)
    // What the field holds, in a sentence.
    Q_PROPERTY(QString fieldName READ fieldName NOTIFY changed)
public:
    enum Mode { Uuid, Name };
    Q_ENUM(Mode)
    enum LookupState { Idle, Checking, Found, AlreadyExists, NotFound, ConnectionError, PermissionDenied };
    Q_ENUM(LookupState)

    explicit CloudAuthLookupCubit(QObject *parent = nullptr);

    InboundUsersAndPermsModel *source() const { return m_source; }
    void setSource(InboundUsersAndPermsModel *source);
    Mode mode() const { return m_state.mode; }
    bool nameRadioDisabled() const { return m_state.nameRadioDisabled; }
    const QString &primaryField() const { return m_state.primaryField; }
    const QString &displayName() const { return m_state.displayName; }
    LookupState lookupState() const { return m_state.lookupState; }
    bool asksForName() const;
    bool canSave() const;
    bool canValidate() const;
    QString fieldError() const;
    QString statusTitle() const;
    QString statusText() const;
    QString fieldName() const { return nameOf(m_state.mode); }

    // Begins anew.
    Q_INVOKABLE void switchMode(Mode mode);
    Q_INVOKABLE void updatePrimaryField(const QString &text);
    Q_INVOKABLE void updateDisplayName(const QString &text);
    Q_INVOKABLE void performValidate();
    Q_INVOKABLE void save();

signals:
    void changed();

private:
    struct State
    {
        Mode mode = Uuid;
        bool nameRadioDisabled = false;
        QString primaryField;
        QString displayName;
        // What the last look-up found.
        QString resolvedUuid;
        QString resolvedDisplayName;
        LookupState lookupState = Idle;
        // Of the last look-up.
        Mode validationMode = Uuid;
    };

    QString typed() const { return m_state.primaryField.trimmed(); }
    bool isUuid() const;
    // Of a group that can't connect yet.
    bool isNewUuid() const;
    static QString nameOf(Mode mode);
    void finish(const QString &text, const GroupLookupResult &result);
    void turnToUuid(const QString &text, LookupState state);

    QPointer<InboundUsersAndPermsModel> m_source;
    GroupLookup *m_directory = nullptr;
    State m_state;
};
