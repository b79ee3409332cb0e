/*
 * Turns the command line into Options, and Options into the arguments for a window. read() and
 * readEarly() share describe() and from(), so both understand the same options; they differ in
 * what they do about errors. Windows get their arguments from commonArguments(), to which
 * mainWindowArguments() adds what only the main window takes.
 */
#include "Options.h"

#include "console/FeatureOption.h"
#include "console/Script.h"

#include <QCommandLineParser>
#include <QRegularExpression>

#include <cstdio>
#include <cstdlib>

namespace {

// The features' own options come from FeatureOption::all(), which from() and mainWindowArguments()
// walk as well, so a new feature needs no change here.
void describe(QCommandLineParser &parser)
{
    parser.setApplicationDescription(
        QStringLiteral("Starts Ostrane Rarirev with demo computers and a demo account.\n\n"
                       "While it runs it takes commands on its standard input, one a line:\n")
        + Script::help());
    parser.addHelpOption();
    parser.addOptions({
        {QStringLiteral("theme"), QStringLiteral("system, light or dark."), QStringLiteral("theme")},
        {QStringLiteral("size"), QStringLiteral("A window's first size, such as 800x500."), QStringLiteral("size")},
        {QStringLiteral("hidden"), QStringLiteral("Start the main window without showing it.")},
        {QStringLiteral("no-inbound"), QStringLiteral("Leave out this computer's own server.")},
        {QStringLiteral("devices"), QStringLiteral("How many computers there are (40)."), QStringLiteral("number")},
        {QStringLiteral("still"), QStringLiteral("No computer comes or goes by itself.")},
        {QStringLiteral("test-features"), QStringLiteral("Show the page of test features.")},
        {QStringLiteral("log"), QStringLiteral("What windows log: error, info (default) or debug."),
         QStringLiteral("level")},
        {QStringLiteral("do"), QStringLiteral("Carry out a command of those above; may be given several times."),
         QStringLiteral("command")},
        {QStringLiteral("press"), QStringLiteral("The same as --do \"press PATH\"."), QStringLiteral("path")},
        {QStringLiteral("picture"),
         QStringLiteral("Save a picture of the window once the commands are done, and end. Needs no display."),
         QStringLiteral("file")},
    });
    for (const FeatureOption *option : FeatureOption::all())
        parser.addOption({option->name, option->help, option->valueName});
}

// Finds the number that belongs to a name. "--log=debug" gives 100; "--log=loud" gives the
// fallback and sets `error` to "--log takes one of: error, info, debug". The names are gathered
// during the search, so the list is complete whenever nothing matched.
template <typename Value>
Value choice(const QCommandLineParser &parser, const QString &option, const QList<std::pair<QString, Value>> &choices,
             Value fallback, QString &error)
{
    if (!parser.isSet(option))
        return fallback;
    QStringList names;
    for (const auto &[name, value] : choices) {
        if (name == parser.value(option))
            return value;
        names.append(name);
    }
    error = QStringLiteral("--%1 takes one of: %2").arg(option, names.join(QStringLiteral(", ")));
    return fallback;
}

// --press and --do count in the order in which they were given.
QStringList commandsOf(const QCommandLineParser &parser)
{
    // values() keeps the order only within one option, while optionNames() repeats a name for each
    // time it was given. Joining the two turns "--do A --press B --do C" into "A", "press B", "C".
    QStringList commands;
    QStringList presses = parser.values(QStringLiteral("press"));
    QStringList lines = parser.values(QStringLiteral("do"));
    for (const QString &option : parser.optionNames()) {
        if (option == u"press")
            commands.append(QStringLiteral("press ") + presses.takeFirst());
        else if (option == u"do")
            commands.append(lines.takeFirst());
    }
    return commands;
}

} // namespace

// Fills in what it can and goes on after a mistake. A later mistake overwrites the message of an
// earlier one, so the caller gets one message at most.
Options Options::from(const QCommandLineParser &parser, QString &error)
{
    const auto isSet = [&](const char *option) { return parser.isSet(QLatin1String(option)); };
    Options options;
    options.logLevel =
        choice<int>(parser, QStringLiteral("log"),
                    {{QStringLiteral("error"), 0}, {QStringLiteral("info"), 30}, {QStringLiteral("debug"), 100}},
                    options.logLevel, error);
    // Only a given theme fills the optional; an empty one keeps "not given" apart from "system",
    // which is 0.
    if (isSet("theme"))
        options.theme = choice<int>(
            parser, QStringLiteral("theme"),
            {{QStringLiteral("system"), 0}, {QStringLiteral("light"), 1}, {QStringLiteral("dark"), 2}}, 0, error);
    options.hidden = isSet("hidden");
    options.inbound = !isSet("no-inbound");
    // A picture must be the same each time.
    options.still = isSet("still") || isSet("picture");
    if (isSet("devices")) {
        bool isNumber = false;
        options.devices = parser.value(QStringLiteral("devices")).toInt(&isNumber);
        // Zero computers are allowed. A number out of range stays in the field, so `error` has to
        // be looked at before the value is used.
        if (!isNumber || options.devices < 0 || options.devices > 1'000'000)
            error = QStringLiteral("--devices takes a number up to 1000000");
    }
    options.testFeatures = isSet("test-features");
    options.picture = parser.value(QStringLiteral("picture"));
    if (isSet("size")) {
        // Two to five digits each, the first not a zero: "10x10" and "99999x500" match, "800x5"
        // and "0800x500" don't.
        static const QRegularExpression size(QStringLiteral("^([1-9]\\d{1,4})x([1-9]\\d{1,4})$"));
        const QRegularExpressionMatch match = size.match(parser.value(QStringLiteral("size")));
        if (match.hasMatch())
            options.size = {match.captured(1).toInt(), match.captured(2).toInt()};
        else
            error = QStringLiteral("--size takes a width and a height, such as 800x500");
    } else if (!options.picture.isEmpty()) {
        // Only for a picture without --size. Otherwise the size stays invalid, by which
        // mainWindowArguments() knows that it may use the last place.
        options.size = {1200, 760};
    }
    options.commands = commandsOf(parser);
    for (const FeatureOption *option : FeatureOption::all()) {
        if (parser.isSet(option->name))
            options.ofFeatures.insert(option->name, parser.value(option->name));
    }
    return options;
}

Options Options::readEarly(const QStringList &arguments)
{
    QCommandLineParser parser;
    describe(parser);
    // parse() neither prints nor ends the program, and the message from from() is dropped:
    // complaints and --help are left to read().
    parser.parse(arguments);
    QString error;
    return from(parser, error);
}

Options Options::read(const QStringList &arguments)
{
    QCommandLineParser parser;
    describe(parser);
    // Ends the program by itself for --help, unknown options and missing values; from() then
    // checks the values.
    parser.process(arguments);
    QString error;
    const Options options = from(parser, error);
    // Commands need --do, so a bare word is a mistake. Its message replaces one from from().
    if (!parser.positionalArguments().isEmpty())
        error = QStringLiteral("There is no \"%1\" to do; see --help").arg(parser.positionalArguments().constFirst());
    if (!error.isEmpty()) {
        std::fprintf(stderr, "%s\n", qPrintable(error));
        std::exit(2);
    }
    return options;
}

QStringList Options::commonArguments(QSize size, std::optional<QPoint> position) const
{
    // Theme 2, size 800x500 and position 10,20 give "--theme=2 --place=10,20 -qwindowgeometry
    // 800x500". A default QSize is -1 by -1, thus invalid, and adds nothing.
    QStringList arguments{QStringLiteral("--theme=%1").arg(theme.value_or(0))};
    if (position)
        arguments += QStringLiteral("--place=%1,%2").arg(position->x()).arg(position->y());
    // Qt's own argument, which it takes out before the window reads the others.
    if (size.isValid())
        arguments += {QStringLiteral("-qwindowgeometry"), QStringLiteral("%1x%2").arg(size.width()).arg(size.height())};
    return arguments;
}

// Flags come first, then the place: a picture stands at 0,0, a given size comes without a
// position, and only when neither applies does the last place count.
QStringList Options::mainWindowArguments(QRect lastPlace) const
{
    QStringList arguments{QStringLiteral("isAb")};
    if (inbound)
        arguments += QStringLiteral("hasInbound");
    if (testFeatures)
        arguments += QStringLiteral("testFeaturesEnabled");
    if (hidden)
        arguments += QStringLiteral("hidden");
    for (const FeatureOption *option : FeatureOption::all()) {
        // Some features are for the host alone: without a windowArgument the window isn't told of
        // them.
        if (!option->windowArgument.isEmpty() && option->isSet(*this))
            arguments += option->windowArgument;
    }
    // A picture's display is as large as the window.
    if (!picture.isEmpty())
        return arguments + commonArguments(size, QPoint(0, 0));
    // A given size sets aside the last position too. With neither a size nor a last place, the
    // invalid size goes through and only the theme is added.
    if (size.isValid() || lastPlace.isNull())
        return arguments + commonArguments(size);
    return arguments + commonArguments(lastPlace.size(), lastPlace.topLeft());
}
