#include "Portal.h"

#include "host/HostDisplay.h"
#include "host/data/TypedJson.h"

#include "platform/messages/MessageError.h"

#include <QProcess>
#include <QUrl>
#include <QUrlQuery>

#include <cstdio>

namespace {

QUrl namedPage(const QString &name, const QString &endpoint, const QVariantMap &parameters)
{
    static const QVariantMap pages = readData("portal").toMap();
    if (!pages.contains(name))
        throw MessageError(QStringLiteral("There is no web page of that name"));
    QUrl address(pages.value(name).toString());
    if (!endpoint.isEmpty())
        address.setPath(address.path() + u'/' + endpoint);
    if (!parameters.isEmpty()) {
        QUrlQuery query;
        for (auto parameter = parameters.begin(); parameter != parameters.end(); ++parameter)
            query.addQueryItem(parameter.key(), QString::fromLatin1(QUrl::toPercentEncoding(parameter->toString())));
        address.setQuery(query);
    }
    return address;
}

} // namespace

Portal::Portal(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/portalUri"))
{
    // The last value is whether the page should show inside the program, for which there is no place here.
    m_channel.on("openUrl", [this](const QString &address, bool) { open(QUrl(address)); });
    m_channel.on("openNamedUrl",
                 [this](const QString &name, const QString &endpoint, const QVariant &parameters, bool) {
                     open(namedPage(name, endpoint, parameters.toMap()));
                 });
}

void Portal::open(const QUrl &address) const
{
    // Links come from messages too, and the desktop would also open files and start programs.
    static const QStringList webSchemes{QStringLiteral("https"), QStringLiteral("http"), QStringLiteral("mailto")};
    if (!webSchemes.contains(address.scheme()))
        throw MessageError(QStringLiteral("No web address"));
    const QString text = QString::fromLatin1(address.toEncoded());
    if (!HostDisplay::isReal() || !QProcess::startDetached(QStringLiteral("xdg-open"), {text}))
        std::printf("Web page: %s\n", qPrintable(text));
    std::fflush(stdout);
}
