/*
 * Reads one computer from the demo's data and turns it into the record that the window gets. Times
 * arrive as minutes before now, are kept as dates, and go out both as short text and as file
 * times. The record and the picture in it are made when first asked for and then kept, so code
 * that alters a field must call changed() for the window to see it.
 */
#include "Device.h"

#include "host/session/DesktopScene.h"

#include <QLocale>
#include <QPainter>

namespace {

constexpr QSize thumbnailSize(224, 126);

QDateTime minutesAgo(const QVariant &minutes)
{
    // Data without this value gives an invalid date, which record() sends as an empty text and a
    // 0.
    return minutes.isValid() ? QDateTime::currentDateTime().addSecs(-60 * minutes.toLongLong()) : QDateTime();
}

// Without a language there is no order of names but that of the character codes, and no short date.
QLocale language()
{
    return QLocale().language() == QLocale::C ? QLocale(QLocale::English, QLocale::UnitedKingdom) : QLocale();
}

QString asText(const QDateTime &time)
{
    // With a short year, it fits into a column of the window's table.
    const QString format =
        language().dateTimeFormat(QLocale::ShortFormat).replace(QLatin1String("yyyy"), QLatin1String("yy"));
    return time.isValid() ? language().toString(time, format) : QString();
}

QVariantMap drawThumbnail(const Device &device)
{
    QImage image(thumbnailSize, QImage::Format_RGB32);
    const DesktopScene scene(device.name, device.colour);
    QPainter painter(&image);
    // Each side has its own factor, so the whole scene fills the image even if their proportions
    // differ.
    painter.scale(qreal(image.width()) / scene.size().width(), qreal(image.height()) / scene.size().height());
    scene.paint(painter, QRect({}, scene.size()));
    painter.end();
    // QByteArray copies the pixels, since the image is gone once this returns. A pixel takes four
    // bytes, so 224 by 126 make 112896.
    return {{QStringLiteral("thumbnail"),
             QByteArray(reinterpret_cast<const char *>(image.constBits()), image.sizeInBytes())},
            {QStringLiteral("width"), image.width()},
            {QStringLiteral("height"), image.height()}};
}

} // namespace

// An absent preview reads as an empty text and so gives 0, the screen. "phone" gives 2, and an
// unknown word gives -1, for which no thumbnail is drawn.
Device::Device(const QVariantMap &data)
    : uuid(data[QStringLiteral("uuid")].toString()), name(data[QStringLiteral("name")].toString()),
      host(data[QStringLiteral("host")].toString()), os(data[QStringLiteral("os")].toString()),
      serverVersion(data[QStringLiteral("serverVersion")].toString()),
      presence(data[QStringLiteral("onlineStatus")].toString()),
      presenceSince(minutesAgo(data.value(QStringLiteral("sinceMinutes")))),
      lastConnected(minutesAgo(data.value(QStringLiteral("connectedMinutesAgo")))),
      scope(data[QStringLiteral("scope")].toString()), group(data[QStringLiteral("group")].toString()),
      folder(data[QStringLiteral("folder")].toString()),
      preview(
          QStringList{QString(), QStringLiteral("desktop"), QStringLiteral("phone"), QStringLiteral("laptop")}.indexOf(
              data[QStringLiteral("preview")].toString())),
      colour(data[QStringLiteral("colour")].toString()), activeSessions(data[QStringLiteral("sessions")].toInt()),
      monitors(data.value(QStringLiteral("monitors"), 1).toInt()), isOwn(data[QStringLiteral("own")].toBool()),
      session(data[QStringLiteral("session")].toMap())
{
}

const QVariantMap &Device::record() const
{
    if (!m_record.isEmpty())
        return m_record;
    // changed() leaves the thumbnail alone, so a new record doesn't mean drawing the scene again.
    if (preview == 0 && colour.isValid() && m_thumbnail.isEmpty())
        m_thumbnail = drawThumbnail(*this);
    m_record = m_thumbnail;
    m_record.insert({
        {QStringLiteral("name"), name},
        {QStringLiteral("uuid"), uuid},
        {QStringLiteral("onlineStatus"), presence},
        {QStringLiteral("lastSeen"), asText(presenceSince)},
        {QStringLiteral("lastSeenEpoch"), toFileTime(presenceSince)},
        {QStringLiteral("lastConn"), asText(lastConnected)},
        {QStringLiteral("lastConnEpoch"), toFileTime(lastConnected)},
        {QStringLiteral("host"), host},
        {QStringLiteral("os"), os},
        {QStringLiteral("serverVersion"), serverVersion},
        {QStringLiteral("notInTeam"), scope.isEmpty()},
        {QStringLiteral("selectedPreview"), QString::number(preview)},
        {QStringLiteral("activeSessions"), activeSessions},
    });
    return m_record;
}

qint64 toFileTime(const QDateTime &time)
{
    // Milliseconds times 10000 are units of 100 nanoseconds: the start of 1970 in UTC becomes
    // 116444736000000000.
    constexpr qint64 from1601To1970 = Q_INT64_C(11644473600000);
    return time.isValid() ? (time.toMSecsSinceEpoch() + from1601To1970) * 10000 : 0;
}

QCollator nameOrder()
{
    QCollator order(language());
    order.setNumericMode(true);
    order.setCaseSensitivity(Qt::CaseInsensitive);
    return order;
}
