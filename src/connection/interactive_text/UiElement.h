#pragma once

#include <QObject>
#include <QStringList>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

class MessageReader;

// One line of a round of questions: something to fill in, or to read. What is typed into it may be a secret.
class UiElement : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The host's")
    Q_PROPERTY(Kind kind MEMBER m_kind CONSTANT)
    Q_PROPERTY(QString name MEMBER m_name CONSTANT)
    // Of a message, all that it says.
    Q_PROPERTY(QString label MEMBER m_label CONSTANT)
    Q_PROPERTY(QStringList options MEMBER m_options CONSTANT)
    // Whether what is typed may be seen.
    Q_PROPERTY(bool plainText MEMBER m_plainText CONSTANT)
    // Of a choice: it may be none of the options.
    Q_PROPERTY(int index READ index NOTIFY edited)
    Q_PROPERTY(bool checked READ isChecked NOTIFY edited)
    Q_PROPERTY(bool enabled READ isEnabled NOTIFY switched)
    Q_PROPERTY(bool visible READ isVisible NOTIFY switched)
public:
    // As the host numbers them.
    enum Kind { Edit = 1, Choice, List, Check, Message };
    Q_ENUM(Kind)

    // The host's record of it: a list that begins with the kind.
    explicit UiElement(MessageReader &record);

    Kind kind() const { return m_kind; }
    const QString &name() const { return m_name; }
    int index() const { return m_index; }
    bool isChecked() const { return m_checked; }
    bool isEnabled() const { return m_enabled; }
    bool isVisible() const { return m_visible; }
    void setSwitches(bool enabled, bool visible);

    Q_INVOKABLE void setText(const QString &text);
    Q_INVOKABLE void choose(int index);
    Q_INVOKABLE void check(bool checked);

    // Empty for what only informs.
    QVariantList response() const;
    // What remains to be read of it once it was answered.
    QStringList record() const;
    // The answer has gone out.
    void forget() { m_text.clear(); }

signals:
    // By the user.
    void edited();
    void switched();

private:
    Kind m_kind;
    QString m_name;
    QString m_label;
    QStringList m_options;
    bool m_plainText = true;
    QString m_text;
    int m_index = -1;
    bool m_checked = false;
    bool m_enabled = true;
    bool m_visible = true;
};
