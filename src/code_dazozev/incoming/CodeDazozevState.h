#pragma once

#include "code_dazozev/code_entry/CodeDigits.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// How it stands with this computer's own code at one moment.
class CodeDazozevState
{
    Q_GADGET
    QML_VALUE_TYPE(codeDazozevState)
    Q_PROPERTY(bool isOn READ isOn CONSTANT)
    Q_PROPERTY(bool hasCode READ hasCode CONSTANT)
    Q_PROPERTY(bool hasError READ hasError CONSTANT)
    Q_PROPERTY(bool awaitsFocus MEMBER awaitsFocus CONSTANT)
    Q_PROPERTY(QString formattedCode READ formattedCode CONSTANT)
    Q_PROPERTY(int secondsRemaining MEMBER secondsRemaining CONSTANT)
public:
    enum class Kind { Disabled, Error, RequiresServerStarted, Enabled, HasCode };
    Kind kind = Kind::Disabled;
    // Somebody or something has turned it on since it was last off, whether or not it could begin.
    bool turnedOn = false;
    // No codes are made until the window has the focus again.
    bool awaitsFocus = false;
    QString code;
    int secondsRemaining = 0;

    // A code is shown or on its way.
    bool isOn() const { return kind == Kind::Enabled || kind == Kind::HasCode; }
    bool hasCode() const { return kind == Kind::HasCode; }
    bool hasError() const { return kind == Kind::Error; }
    // As people read it out. A code of another length stays as it is.
    QString formattedCode() const { return code.size() < CodeDigits::count ? code : CodeDigits::grouped(code); }

    friend bool operator==(const CodeDazozevState &, const CodeDazozevState &) = default;
};
