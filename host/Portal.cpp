/*
 * Opens a page for a window, asked for by a name from the portal data or by its address. Both ways
 * end in open(), which checks the scheme and hands the address to xdg-open, or prints it when
 * there is no real display or the program doesn't start.
 */
#include "Portal.h"

#include "HostDisplay.h"
#include "TypedJson.h"

#include "platform/messages/MessageError.h"

#include <QProcess>
#include <QUrl>
#include <QUrlQuery>

#include <cstdio>

namespace {

QUrl namedPage(const QVariantList &arguments)
{
    // Read at the first call and kept for the whole run.
    static const QVariantMap pages = readData("portal").toMap();
    const QString name = arguments.value(0).toString();
    if (!pages.contains(name))
        throw MessageError(QStringLiteral("There is no web page of that name"));
    QUrl address(pages.value(name).toString());
    // Endpoint and parameters may be left out, as value() then gives an empty one. A page with the
    // path "/a" and the endpoint "b" becomes "/a/b".
    if (const QString endpoint = arguments.value(1).toString(); !endpoint.isEmpty())
        address.setPath(address.path() + u'/' + endpoint);
    const QVariantMap parameters = arguments.value(2).toMap();
    if (!parameters.isEmpty()) {
        QUrlQuery query;
        // Encoded beforehand, so that a "&" in a value goes in as "%26" and doesn't begin another
        // parameter.
        for (auto parameter = parameters.begin(); parameter != parameters.end(); ++parameter)
            query.addQueryItem(parameter.key(), QString::fromLatin1(QUrl::toPercentEncoding(parameter->toString())));
        // Replaces a query that the page's address already had; without parameters that one stays.
        address.setQuery(query);
    }
    return address;
}

} // namespace

Portal::Portal(BinaryMessenger &window) : m_channel(window, QStringLiteral("com.ostrane.viewer/portalUri"))
{
    m_channel.onOther([this](const MethodCall &call) {
        if (call.is("openNamedUrl"))
            open(namedPage(call.argument().toList()));
        else if (call.is("openUrl"))
            open(QUrl(call.argument().toList().value(0).toString()));
        return QVariant();
    });
}

void Portal::open(const QUrl &address) const
{
    // Links come from messages too, and the desktop would also open files and start programs.
    static const QStringList webSchemes{QStringLiteral("https"), QStringLiteral("http"), QStringLiteral("mailto")};
    // QUrl keeps schemes in lower case, so "HTTPS" passes too; an address without a scheme is
    // refused.
    if (!webSchemes.contains(address.scheme()))
        throw MessageError(QStringLiteral("No web address"));
    const QString text = QString::fromLatin1(address.toEncoded());
    if (!HostDisplay::isReal() || !QProcess::startDetached(QStringLiteral("xdg-open"), {text}))
        std::printf("Web page: %s\n", qPrintable(text));
    // Into a pipe or file, the address would otherwise wait in the buffer.
    std::fflush(stdout);
}
