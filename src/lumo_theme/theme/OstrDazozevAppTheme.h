#pragma once

#include "ColorsSchemeExt.h"
#include "ComponentThemes.h"
#include "OstrDazozevColorScheme.h"
#include "ThemeState.h"

#include "lumo_theme/buttons/LumoButtonSize.h"
#include "lumo_theme/focus/EnterKey.h"
#include "lumo_theme/focus/FocusRing.h"
#include "lumo_theme/text/TextTheme.h"
#include "lumo_theme/text/Typography.h"

#include <QVariantAnimation>

#include <memory>

class QQmlEngine;
class QJSEngine;
class SystemAppearance;
class ThemeAnalyticsService;
class ThemeCubit;

// The theme in force, which everything on screen is drawn in. A change of theme runs through the colours between.
class OstrDazozevAppTheme : public QObject
{
    Q_OBJECT
    QML_NAMED_ELEMENT(Theme)
    QML_SINGLETON
    Q_PROPERTY(bool dark READ isDark NOTIFY changed)
    Q_PROPERTY(OstrDazozevColorScheme *colors READ colors NOTIFY changed)
    Q_PROPERTY(ColorsSchemeExt *colorExt READ colorExt NOTIFY changed)
    // The design system's own components draw in these; everything else says `typography`, where a role has one size.
    Q_PROPERTY(TextTheme *textStyles READ textStyles CONSTANT)
    Q_PROPERTY(TextTheme *emphasizedTextStyles READ emphasizedTextStyles CONSTANT)
    Q_PROPERTY(Typography *typography READ typography CONSTANT)
    Q_PROPERTY(Typography *emphasizedTypography READ emphasizedTypography CONSTANT)

    Q_PROPERTY(ButtonTheme elevatedButton READ elevatedButton NOTIFY changed)
    Q_PROPERTY(ButtonTheme filledButton READ filledButton NOTIFY changed)
    Q_PROPERTY(ButtonTheme outlinedButton READ outlinedButton NOTIFY changed)
    Q_PROPERTY(ButtonTheme textButton READ textButton NOTIFY changed)
    Q_PROPERTY(ButtonTheme menuButton READ menuButton NOTIFY changed)
    Q_PROPERTY(ButtonTheme segmentedButton READ segmentedButton NOTIFY changed)
    Q_PROPERTY(AppBarTheme appBar READ appBar NOTIFY changed)
    Q_PROPERTY(ChipTheme chip READ chip NOTIFY changed)
    Q_PROPERTY(DialogTheme dialog READ dialog NOTIFY changed)
    Q_PROPERTY(ListTileTheme listTile READ listTile NOTIFY changed)
    Q_PROPERTY(SearchBarTheme searchBar READ searchBar NOTIFY changed)
    Q_PROPERTY(TabBarTheme tabBar READ tabBar NOTIFY changed)
    Q_PROPERTY(TooltipTheme tooltip READ tooltip NOTIFY changed)
    Q_PROPERTY(InputTheme input READ input NOTIFY changed)
    Q_PROPERTY(QColor bottomSheetBackground READ bottomSheetBackground NOTIFY changed)
    // For what an empty field says of itself.
    Q_PROPERTY(QColor readableHint READ readableHint NOTIFY changed)
    Q_PROPERTY(QColor dividerColor READ dividerColor NOTIFY changed)
    Q_PROPERTY(QColor hoveredSwitchThumb READ hoveredSwitchThumb NOTIFY changed)
    Q_PROPERTY(qreal checkboxRadius READ checkboxRadius CONSTANT)
    Q_PROPERTY(qreal menuRadius READ menuRadius CONSTANT)
public:
    // A process shows one window, so it has one theme.
    static OstrDazozevAppTheme &instance();
    static OstrDazozevAppTheme *create(QQmlEngine *, QJSEngine *);

    // From now on the cubit's mode decides. Until then the theme is light.
    void follow(const ThemeCubit &cubit);
    void setAnalytics(std::unique_ptr<ThemeAnalyticsService> analytics);

    // Shows one of the two themes without running through the colours between.
    Q_INVOKABLE void show(bool dark);

    bool isDark() const { return m_dark; }
    OstrDazozevColorScheme *colors() { return &m_colors; }
    ColorsSchemeExt *colorExt() { return &m_colorExt; }
    TextTheme *textStyles() { return &m_textStyles; }
    TextTheme *emphasizedTextStyles() { return &m_emphasizedTextStyles; }
    Typography *typography() { return &m_typography; }
    Typography *emphasizedTypography() { return &m_emphasizedTypography; }

    const ThemeData &data() const { return m_data; }
    ButtonTheme elevatedButton() const { return m_data.elevatedButton; }
    ButtonTheme filledButton() const { return m_data.filledButton; }
    ButtonTheme outlinedButton() const { return m_data.outlinedButton; }
    ButtonTheme textButton() const { return m_data.textButton; }
    ButtonTheme menuButton() const { return m_data.menuButton; }
    ButtonTheme segmentedButton() const { return m_data.segmentedButton; }
    AppBarTheme appBar() const { return m_data.appBar; }
    ChipTheme chip() const { return m_data.chip; }
    DialogTheme dialog() const { return m_data.dialog; }
    ListTileTheme listTile() const { return m_data.listTile; }
    SearchBarTheme searchBar() const { return m_data.searchBar; }
    TabBarTheme tabBar() const { return m_data.tabBar; }
    TooltipTheme tooltip() const { return m_data.tooltip; }
    InputTheme input() const { return m_data.input; }
    QColor bottomSheetBackground() const { return m_data.bottomSheetBackground; }
    QColor readableHint() const { return withAlpha(m_colors.onSurfaceVariant, 0xCC); }
    QColor dividerColor() const { return m_data.dividerColor; }
    QColor hoveredSwitchThumb() const { return m_data.hoveredSwitchThumb; }
    qreal checkboxRadius() const { return m_data.checkboxRadius; }
    qreal menuRadius() const { return m_data.menuRadius; }

    // The colour with its alpha byte replaced, not multiplied.
    Q_INVOKABLE QColor alpha(const QColor &color, int alpha) const { return withAlpha(color, alpha); }
    // What is seen when the first colour lies on the second.
    Q_INVOKABLE QColor blend(const QColor &over, const QColor &under) const;
    Q_INVOKABLE LumoButtonMetrics buttonMetrics(LumoButtonSize::Size size) const;

    // The file of a picture for the theme in force. Views use LumoPicture, which follows a change of theme.
    QString svg(const QString &name) const;

    // Records a press of a design-system component under its event name, or else its automation key.
    Q_INVOKABLE void trackPress(const QString &eventName, const QString &key) const;

signals:
    void changed();

private:
    OstrDazozevAppTheme();
    ~OstrDazozevAppTheme() override;

    void setMode(ThemeMode mode);
    bool wantsDark() const;
    void changeTo(bool dark);
    void mix(qreal darkness);

    ThemeMode m_mode = ThemeMode::Light;
    std::unique_ptr<SystemAppearance> m_system; // once it is followed
    bool m_dark = false;
    qreal m_darkness = 0;
    QVariantAnimation m_change;
    OstrDazozevColorScheme m_colors;
    ColorsSchemeExt m_colorExt;
    TextTheme m_textStyles{TextTheme::Regular};
    TextTheme m_emphasizedTextStyles{TextTheme::Emphasized};
    Typography m_typography{m_textStyles};
    Typography m_emphasizedTypography{m_emphasizedTextStyles};
    ThemeData m_data;
    std::unique_ptr<ThemeAnalyticsService> m_analytics;
    FocusRing m_focusRing;
    EnterKey m_enterKey;
};
