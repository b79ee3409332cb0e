#include "OstrDazozevAppTheme.h"

#include "SystemAppearance.h"
#include "ThemeCubit.h"

#include "lumo_theme/analytics/ThemeAnalyticsService.h"
#include "lumo_theme/buttons/SpokenButton.h"

#include <QFile>
#include <QGuiApplication>
#include <QJSEngine>
#include <QQuickWindow>
#include <QScreen>
#include <QWindow>

// The font library that Qt draws with.
#include <private/qfontengine_ft_p.h>

#include <algorithm>
#include <cmath>

#include FT_MODULE_H

namespace {

constexpr int changeDuration = 200;

bool isAnythingVisible()
{
    const QWindowList windows = QGuiApplication::topLevelWindows();
    return std::any_of(windows.begin(), windows.end(), [](const QWindow *window) { return window->isVisible(); });
}

bool haveWholePixels()
{
    const QList<QScreen *> screens = QGuiApplication::screens();
    return std::all_of(screens.begin(), screens.end(), [](const QScreen *screen) {
        return screen->devicePixelRatio() == std::round(screen->devicePixelRatio());
    });
}

// Qt lets the font library draw the stems of some fonts thicker, the Chinese ones among them, and then blends as if they
// weren't: light letters on a dark background looked bold.
void keepStemsThin()
{
    FT_Bool thin = 1;
    FT_Property_Set(qt_getFreetype(), "cff", "no-stem-darkening", &thin);
}

} // namespace

OstrDazozevAppTheme &OstrDazozevAppTheme::instance()
{
    // Never deleted, since views use it to the end.
    static auto *theme = new OstrDazozevAppTheme;
    return *theme;
}

OstrDazozevAppTheme *OstrDazozevAppTheme::create(QQmlEngine *, QJSEngine *)
{
    OstrDazozevAppTheme *theme = &instance();
    QJSEngine::setObjectOwnership(theme, QJSEngine::CppOwnership);
    return theme;
}

OstrDazozevAppTheme::OstrDazozevAppTheme()
{
    // The same letters with and without a GPU. On a screen with one and a half pixels to each logical one, a GPU would draw
    // single letters too thin or too bold: there Qt's own way is even.
    if (haveWholePixels())
        QQuickWindow::setTextRenderType(QQuickWindow::NativeTextRendering);
    keepStemsThin();
    // A plain text item without a style of its own is drawn in the product's font too.
    QGuiApplication::setFont(m_textStyles.bodyMedium.font());

    SpokenButton::install();

    m_change.setDuration(changeDuration);
    connect(&m_change, &QVariantAnimation::valueChanged, this, [this](const QVariant &value) { mix(value.toReal()); });
    show(false);
    connect(this, &OstrDazozevAppTheme::changed, &m_focusRing, &FocusRing::showOrHide);
}

OstrDazozevAppTheme::~OstrDazozevAppTheme() = default;

void OstrDazozevAppTheme::follow(const ThemeCubit &cubit)
{
    connect(&cubit, &ThemeCubit::stateChanged, this, [this](const ThemeState &state) { setMode(state.themeMode); });
    setMode(cubit.state().themeMode);
}

void OstrDazozevAppTheme::setAnalytics(std::unique_ptr<ThemeAnalyticsService> analytics)
{
    m_analytics = std::move(analytics);
}

void OstrDazozevAppTheme::setMode(ThemeMode mode)
{
    m_mode = mode;
    if (mode == ThemeMode::System && !m_system) {
        m_system = std::make_unique<SystemAppearance>();
        connect(m_system.get(), &SystemAppearance::changed, this, [this] { changeTo(wantsDark()); });
    }
    changeTo(wantsDark());
}

bool OstrDazozevAppTheme::wantsDark() const
{
    return m_mode == ThemeMode::Dark || (m_mode == ThemeMode::System && m_system->isDark());
}

void OstrDazozevAppTheme::changeTo(bool dark)
{
    if (dark == m_dark)
        return;
    if (!isAnythingVisible()) {
        show(dark);
        return;
    }
    m_dark = dark;
    m_change.stop();
    m_change.setStartValue(m_darkness);
    m_change.setEndValue(dark ? 1.0 : 0.0);
    m_change.start();
}

void OstrDazozevAppTheme::show(bool dark)
{
    m_change.stop();
    m_dark = dark;
    mix(dark ? 1 : 0);
}

void OstrDazozevAppTheme::mix(qreal darkness)
{
    m_darkness = darkness;
    m_colors.show(darkness);
    m_colorExt.show(darkness);
    m_data = ThemeData::build(m_colors, m_colorExt, m_textStyles).copyWithTempSizes(m_colors, m_textStyles);
    emit changed();
}

QColor OstrDazozevAppTheme::blend(const QColor &over, const QColor &under) const
{
    const qreal share = over.alphaF();
    const qreal rest = under.alphaF() * (1 - share);
    const qreal alpha = share + rest;
    if (alpha <= 0)
        return Qt::transparent;
    const auto channel = [&](int upper, int lower) { return qRound((upper * share + lower * rest) / alpha); };
    return QColor(channel(over.red(), under.red()), channel(over.green(), under.green()),
                  channel(over.blue(), under.blue()), qRound(alpha * 255));
}

LumoButtonMetrics OstrDazozevAppTheme::buttonMetrics(LumoButtonSize::Size size) const
{
    const TextTheme &text = m_textStyles;
    switch (size) {
    case LumoButtonSize::Xs:
        return {32, 12, 6, 4, 1, 4, 20, 2, 32, text.labelLarge};
    case LumoButtonSize::Sm:
        return {40, 16, 10, 4, 1, 8, 20, 3, 40, text.labelLarge};
    case LumoButtonSize::Md:
        return {56, 24, 16, 4, 1, 8, 24, 4, 40, text.titleMedium};
    case LumoButtonSize::Lg:
        return {96, 48, 32, 8, 2, 12, 32, 4, 40, text.headlineSmall};
    case LumoButtonSize::Xl:
        return {136, 64, 48, 16, 2, 16, 40, 4, 40, text.headlineLarge};
    }
    return {};
}

QString OstrDazozevAppTheme::svg(const QString &name) const
{
    const QString file = QStringLiteral(":/assets/") + name;
    const QString twin = file + QStringLiteral("_dark.svg");
    return m_dark && QFile::exists(twin) ? twin : file + QStringLiteral(".svg");
}

void OstrDazozevAppTheme::trackPress(const QString &eventName, const QString &key) const
{
    const QString &name = eventName.isEmpty() ? key : eventName;
    if (m_analytics && !name.isEmpty())
        m_analytics->trackPress(name);
}
