#pragma once

#include <QHash>
#include <QPoint>
#include <QRect>
#include <QSize>
#include <QStringList>

#include <optional>

class QCommandLineParser;

// What the host was told on its command line.
struct Options
{
    // Ends the program for --help and for anything that makes no sense.
    static Options read(const QStringList &arguments);
    // Only whether a picture is wanted, and how large: that is asked before there is an application object.
    static Options readEarly(const QStringList &arguments);

    int logLevel = 30;
    // As it was chosen in the settings, unless it was given.
    std::optional<int> theme = {};
    bool hidden = false;
    bool testFeatures = false;
    bool inbound = true;
    int devices = 40;
    // Whether computers come and go by themselves.
    bool still = false;
    QString picture;
    QSize size;
    // Lines of the console's commands, to be carried out first.
    QStringList commands;
    // Those that were given, by name; see FeatureOption.
    QHash<QString, QString> ofFeatures;

    // `lastPlace` is where it was left the last time, or null.
    QStringList mainWindowArguments(QRect lastPlace) const;
    // What every window gets, and where it stands from the start. Without a size it chooses that itself, without a
    // position it stands in the middle of its screen.
    QStringList commonArguments(QSize size, std::optional<QPoint> position = {}) const;

private:
    static Options from(const QCommandLineParser &parser, QString &error);
};
