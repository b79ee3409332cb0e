/*
 * Matches whole launch arguments by exact spelling; kelSignInEnabled wins over hasInbound, so both
 * are never true.
 */
#include "FeatureFlags.h"

void FeatureFlags::init(const QStringList &arguments)
{
    s_kelSignInEnabled = arguments.contains(QLatin1StringView("kelSignInEnabled"));
    s_hasInbound = !s_kelSignInEnabled && arguments.contains(QLatin1StringView("hasInbound"));
    s_testFeaturesEnabled = arguments.contains(QLatin1StringView("testFeaturesEnabled"));
}
