#include "SystemFileDialog.h"

#include <QDBusArgument>
#include <QDBusMessage>
#include <QDBusMetaType>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QFile>
#include <QGuiApplication>
#include <QUrl>
#include <QUuid>
#include <QWindow>

namespace {

// A choice of files, as the service takes it.
struct Pattern
{
    uint kind = 0; // by name
    QString glob;
};
struct Filter
{
    QString name;
    QList<Pattern> patterns;
};

QDBusArgument &operator<<(QDBusArgument &out, const Pattern &pattern)
{
    out.beginStructure();
    out << pattern.kind << pattern.glob;
    out.endStructure();
    return out;
}

const QDBusArgument &operator>>(const QDBusArgument &in, Pattern &pattern)
{
    in.beginStructure();
    in >> pattern.kind >> pattern.glob;
    in.endStructure();
    return in;
}

QDBusArgument &operator<<(QDBusArgument &out, const Filter &filter)
{
    out.beginStructure();
    out << filter.name << filter.patterns;
    out.endStructure();
    return out;
}

const QDBusArgument &operator>>(const QDBusArgument &in, Filter &filter)
{
    in.beginStructure();
    in >> filter.name >> filter.patterns;
    in.endStructure();
    return in;
}

// The service tells small letters from capitals, people and cameras don't.
QString globFor(const QString &extension)
{
    QString glob = QStringLiteral("*.");
    for (const QChar c : extension)
        glob += c.isLetter() ? QStringLiteral("[%1%2]").arg(c.toLower()).arg(c.toUpper()) : QString(c);
    return glob;
}

QList<Filter> filtersFor(const QStringList &extensions)
{
    Filter filter;
    for (const QString &extension : extensions)
        filter.patterns.append({0, globFor(extension)});
    filter.name = QStringLiteral("*.") + extensions.join(QStringLiteral(", *."));
    return {filter};
}

QVariantMap optionsFor(const FileRequest &request)
{
    QVariantMap options;
    if (request.kind == FileRequest::OpenFolder)
        options.insert(QStringLiteral("directory"), true);
    if (!request.extensions.isEmpty())
        options.insert(QStringLiteral("filters"), QVariant::fromValue(filtersFor(request.extensions)));
    if (!request.folder.isEmpty()) {
        // With the zero byte at the end.
        const QByteArray path = QFile::encodeName(request.folder);
        options.insert(QStringLiteral("current_folder"), QByteArray(path.constData(), path.size() + 1));
    }
    if (!request.fileName.isEmpty())
        options.insert(QStringLiteral("current_name"), request.fileName);
    return options;
}

QString handleOf(const QWindow *window)
{
    return window && QGuiApplication::platformName() == u"xcb"
        ? QStringLiteral("x11:") + QString::number(window->winId(), 16)
        : QString();
}

} // namespace

Q_DECLARE_METATYPE(Pattern)
Q_DECLARE_METATYPE(Filter)

SystemFileDialog::SystemFileDialog(const QDBusConnection &bus, QObject *parent) : QObject(parent), m_bus(bus)
{
    qDBusRegisterMetaType<Pattern>();
    qDBusRegisterMetaType<QList<Pattern>>();
    qDBusRegisterMetaType<Filter>();
    qDBusRegisterMetaType<QList<Filter>>();
}

void SystemFileDialog::open(const FileRequest &request, const QWindow *above)
{
    // A call without a bus would never be answered.
    if (!m_bus.isConnected()) {
        emit unavailable();
        deleteLater();
        return;
    }
    // The answer comes as a signal from an object whose path is agreed on beforehand, or it could be missed. Nobody else
    // can guess the path and answer in the user's place.
    const QString token = QStringLiteral("ostrane_") + QUuid::createUuid().toString(QUuid::Id128);
    const QString sender = m_bus.baseService().mid(1).replace(u'.', u'_');
    const QString expected = QStringLiteral("/org/freedesktop/portal/desktop/request/%1/%2").arg(sender, token);
    listenTo(expected);

    QVariantMap options = optionsFor(request);
    options.insert(QStringLiteral("handle_token"), token);
    QDBusMessage call = QDBusMessage::createMethodCall(
        QStringLiteral("org.freedesktop.portal.Desktop"), QStringLiteral("/org/freedesktop/portal/desktop"),
        QStringLiteral("org.freedesktop.portal.FileChooser"),
        request.kind == FileRequest::SaveFile ? QStringLiteral("SaveFile") : QStringLiteral("OpenFile"));
    call << handleOf(above) << request.title << options;
    auto *watcher = new QDBusPendingCallWatcher(m_bus.asyncCall(call), this);
    connect(watcher, &QDBusPendingCallWatcher::finished, this, [this, watcher, expected] {
        const QDBusPendingReply<QDBusObjectPath> reply = *watcher;
        if (reply.isError()) {
            emit unavailable();
            deleteLater();
        } else if (const QString path = reply.value().path(); path != expected) {
            listenTo(path);
        }
    });
}

void SystemFileDialog::listenTo(const QString &request)
{
    m_bus.connect({}, request, QStringLiteral("org.freedesktop.portal.Request"), QStringLiteral("Response"), this,
                  SLOT(finish(uint, QVariantMap)));
}

void SystemFileDialog::finish(uint outcome, const QVariantMap &results)
{
    const QStringList uris = results.value(QStringLiteral("uris")).toStringList();
    if (outcome == 0 && !uris.isEmpty())
        emit chosen(QUrl(uris.first()).toLocalFile());
    deleteLater();
}
