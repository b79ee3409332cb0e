/*
 * Measures the raw list of 400 parameters in the settings for outgoing connections: opening it and
 * filtering it. Page fills the store, loads the QML over it, and draws after each open() and
 * type(), so a round ends with a frame.
 */
#include "DrawnWindow.h"
#include "Figure.h"

#include "settings/SettingsWindow.h"

namespace {

constexpr int many = 400;

// The settings for connecting outwards, over a store with many parameters.
class Page : public DrawnWindow
{
public:
    Page()
    {
        window.start();
        const char *const types[] = {"string", "int", "bool", "enum"};
        // The value is "1" throughout while the default is i % 3, so about a third equal their
        // default: for Parameter004 it is 4 % 3 = 1. The four types take turns.
        for (int i = 0; i < many; ++i)
            window.outbound.add(QStringLiteral("Parameter%1").arg(i, 3, 10, QLatin1Char('0')), QStringLiteral("1"),
                                {.type = types[i % 4],
                                 .defaultValue = QString::number(i % 3),
                                 .allowedValues = {"1", "2"},
                                 .description = "What it is for"});
        load(R"(
            import QtQuick
            import QtQuick.Templates as T
            import Ostrane.LumoTheme
            import Ostrane.Settings
            T.ApplicationWindow {
                width: 1200; height: 760
                color: Theme.colors.surface
                OutboundSettings { anchors.fill: parent }
            })");
    }

    void open(SettingsCategories::Category category)
    {
        window.pages.outbound.open(category);
        draw();
    }
    void type(const QString &text)
    {
        // Reaches the field by its object name and skips the keyboard; the name and an `edited`
        // that takes one string have to stay.
        QMetaObject::invokeMethod(view().findChild<QObject *>("settingsAdvancedSearchBar"), "edited",
                                  Q_ARG(QString, text));
        draw();
    }
    SettingsWindow &window = settingsWindow();
};

void openAdvanced(benchmark::State &state)
{
    Page page;
    page.open(SettingsCategories::OutAdvanced);
    for (auto _ : state) {
        // Leaving for another category is off the clock, so each timed open() has to bring the
        // list back.
        state.PauseTiming();
        page.open(SettingsCategories::OutPrivacy);
        QCoreApplication::processEvents();
        state.ResumeTiming();
        page.open(SettingsCategories::OutAdvanced);
    }
}

void typeLetter(benchmark::State &state)
{
    Page page;
    page.open(SettingsCategories::OutAdvanced);
    bool isNarrow = false;
    for (auto _ : state) {
        isNarrow = !isNarrow;
        // By name alone, "12" fits 14 parameters (012, 112, 120 to 129, 212 and 312) and "1" fits
        // 157, so many rows go and return.
        page.type(isNarrow ? QStringLiteral("12") : QStringLiteral("1"));
    }
}

// Unlike a chain of &&, the array registers the second figure whatever the first returns.
const bool figures[] = {
    registerFigure({"settings: 400 raw parameters, opened again", 4, openAdvanced, oneFrame}),
    registerFigure({"settings: a letter in the filter of 400 parameters", 2, typeLetter, oneFrame}),
};

} // namespace
