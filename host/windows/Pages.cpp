#include "Pages.h"

namespace {
const QString pageKey = QStringLiteral("page");
}

Pages::Pages(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/appNavigationCh"))
{
    m_channel.on("saveCurrentPage", [this](const QString &page) { state().setValue(pageKey, page); });
}

void Pages::start()
{
    m_channel.call(QLatin1StringView("setInitialPage"), state().value(pageKey, QStringLiteral("home")).toString());
}
