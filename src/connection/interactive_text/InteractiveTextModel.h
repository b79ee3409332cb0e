#pragma once

#include "UiElement.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

class AllowDazozevionErrorBloc;
class DazozevionPromptBloc;

// The questions that a server asks before it lets people in, in as many rounds as it likes. After each change of an answer
// the host says what may be filled in now, and whether that is enough.
class InteractiveTextModel : public QObject, public Shared<InteractiveTextModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Those of the round that is on show.
    Q_PROPERTY(QVariantList elements READ elements NOTIFY roundChanged)
    // What the rounds before it have left to read, line by line.
    Q_PROPERTY(QStringList retained READ retained NOTIFY roundChanged)
    // Where the typing begins; -1 for the button.
    Q_PROPERTY(int firstToFill READ firstToFill NOTIFY roundChanged)
    Q_PROPERTY(bool okEnabled READ okEnabled NOTIFY okEnabledChanged)
    // There is a round that wants its window.
    Q_PROPERTY(bool isOpen READ isOpen NOTIFY isOpenChanged)
    // The same, once no other prompt has the window.
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
public:
    InteractiveTextModel(BinaryMessenger &host, const AllowDazozevionErrorBloc &errors,
                         const DazozevionPromptBloc &prompts);

    QVariantList elements() const;
    const QStringList &retained() const { return m_retained; }
    int firstToFill() const;
    bool okEnabled() const { return m_okEnabled; }
    bool isOpen() const { return m_isOpen; }
    bool isShown() const;

    // Nothing as long as the host finds that something is missing.
    Q_INVOKABLE void confirm();
    Q_INVOKABLE void cancel() { answer(false); }

signals:
    void roundChanged();
    void okEnabledChanged();
    void isOpenChanged();
    void isShownChanged();

private:
    struct Round;
    struct Switch;

    void show(Round round);
    void update(const QList<Switch> &switches);
    void end();
    void answer(bool ok);
    void evaluate();
    void retain();
    void replaceElements(const QList<UiElement *> &elements);
    void setOpen(bool open);
    QVariantList responses() const;

    const AllowDazozevionErrorBloc &m_errors;
    const DazozevionPromptBloc &m_prompts;
    MethodChannel m_channel;
    QList<UiElement *> m_elements;
    QStringList m_retained;
    // There is nothing to answer, or no longer.
    bool m_responded = true;
    bool m_isOpen = false;
    Q_OBJECT_BINDABLE_PROPERTY_WITH_ARGS(InteractiveTextModel, bool, m_okEnabled, true,
                                         &InteractiveTextModel::okEnabledChanged)
};
