#pragma once

#include "host/windows/Feature.h"

#include <functional>

// A command that a feature adds to the host's console. A constant of this type in the feature's .cpp is all it takes:
// it is listed by --help, and goes to that feature of the chosen window, or of the first one that has it.
//
//     const Command lose("lose", "break the session's connection",
//                        [](SignOn &signOn, const QString &) { signOn.lose(); });
//
// The function gets what follows the command's name. A text that it returns is printed; a MessageError that it throws
// says what was wrong.
class Command
{
public:
    template <typename Function>
    Command(const char *usage, const char *help, Function function)
        : Command(usage, help, on(std::function(std::move(function))))
    {
    }
    Q_DISABLE_COPY_MOVE(Command)

    // By name.
    static const Command *find(const QString &name);
    // A line for each, as --help shows them.
    static QString help();

    // Nothing when the window has no such feature.
    std::optional<QString> run(const FeatureWindow &window, const QString &rest) const { return m_run(window, rest); }

private:
    using Run = std::function<std::optional<QString>(const FeatureWindow &, const QString &)>;
    Command(const char *usage, const char *help, Run run);

    template <typename Result, typename Owner> static Run on(std::function<Result(Owner &, const QString &)> function)
    {
        return [function = std::move(function)](const FeatureWindow &window,
                                                const QString &rest) -> std::optional<QString> {
            Owner *const owner = window.find<Owner>();
            if (!owner)
                return {};
            if constexpr (std::is_void_v<Result>)
                return function(*owner, rest), QString();
            else
                return function(*owner, rest);
        };
    }

    QString m_usage;
    QString m_help;
    Run m_run;
};
