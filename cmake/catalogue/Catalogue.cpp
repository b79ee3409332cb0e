/*
 * Reads the translation files and checks each against the first, which sets the keys and their
 * parameters. ArbFile parses one file as JSON and also scans its text line by line, because the
 * parsed object keeps neither line numbers nor the order of members. The Catalogue's constructor
 * then parses every message and stores it by language. Faults in the texts are collected as lines
 * with path and line number, while an unreadable file throws and ends the whole reading.
 */
#include "Catalogue.h"

#include <QFile>
#include <QJsonDocument>
#include <QJsonObject>
#include <QRegularExpression>

#include <algorithm>

using namespace Qt::StringLiterals;

namespace {

// One language's file: `"key": "text"` a line, and for a message with arguments `"@key": {"placeholders": {...}}`.
class ArbFile
{
public:
    ArbFile(const QString &path, QStringList &errors) : m_path(path), m_errors(errors)
    {
        QFile file(path);
        if (!file.open(QIODevice::ReadOnly))
            throw CatalogueError(u"%1: error: %2"_s.arg(path, file.errorString()));
        const QByteArray bytes = file.readAll();
        QJsonParseError error;
        m_entries = QJsonDocument::fromJson(bytes, &error).object();
        if (error.error != QJsonParseError::NoError) {
            const qsizetype line = bytes.left(error.offset).count('\n') + 1;
            throw CatalogueError(u"%1:%2: error: %3"_s.arg(path).arg(line).arg(error.errorString()));
        }

        m_source = QString::fromUtf8(bytes);
        int line = 0;
        QString previous;
        for (const QString &text : m_source.split(u'\n')) {
            ++line;
            // Finds a key only at the start of a line and skips those with "@", such as "@@locale"
            // and the metadata. The metadata of a message must therefore stay on one line:
            // "placeholders" on a line of its own would pass for a key.
            static const QRegularExpression entry(uR"/(^\s*"([^"@]+)":)/"_s);
            const QString key = entry.match(text).captured(1);
            if (key.isEmpty())
                continue;
            m_lines.insert(key, line);
            // After "close", both "close" and "cancel" are reported. Since previous moves on
            // regardless, one misplaced key doesn't make all that follow it look wrong.
            if (key <= previous)
                report(key, u"stands twice or isn't in alphabetical order"_s);
            previous = key;
        }
    }

    QString languageCode() const { return m_entries.value(u"@@locale").toString(); }
    QStringList keys() const { return m_lines.keys(); }
    QString text(const QString &key) const { return m_entries.value(key).toString(); }

    QList<Parameter> parameters(const QString &key) const
    {
        const QString name = u'@' + key;
        const QJsonObject placeholders = m_entries.value(name).toObject().value(u"placeholders").toObject();
        QList<Parameter> parameters;
        for (auto placeholder = placeholders.begin(); placeholder != placeholders.end(); ++placeholder) {
            const QJsonObject form = placeholder.value().toObject();
            const bool compact = form.value(u"format").toString() == u"compact";
            const bool integer = form.value(u"type").toString() == u"int";
            // The compact format wins over the type, and whatever is neither compact nor "int" is
            // passed as text.
            parameters.append({placeholder.key(),
                               compact       ? Parameter::CompactInteger
                                   : integer ? Parameter::Integer
                                             : Parameter::Text});
        }
        // Qt sorts the members of a JSON object, but callers pass the arguments in the order of the file.
        const qsizetype from = m_source.indexOf(u'"' + name + u'"');
        // The search starts at the message's own metadata, as other messages may use the same
        // names. If the file has "total" before "count", Qt hands them over as count, total, and
        // this turns them round again.
        std::sort(parameters.begin(), parameters.end(), [&](const Parameter &one, const Parameter &other) {
            return m_source.indexOf(u'"' + one.name + u'"', from) < m_source.indexOf(u'"' + other.name + u'"', from);
        });
        return parameters;
    }

    void report(const QString &key, const QString &what) const
    {
        // A key that this file lacks has no line, so only the path is given.
        const QString line = m_lines.contains(key) ? u':' + QString::number(m_lines.value(key)) : QString();
        m_errors.append(u"%1%2: error: %3 %4"_s.arg(m_path, line, key, what));
    }

private:
    QString m_path;
    QString m_source;
    QStringList &m_errors;
    QJsonObject m_entries;
    QMap<QString, int> m_lines;
};

// What the screens rely on in a text whatever its language: they split it there or draw a part of it in bold.
bool hasShapeOf(const QString &text, const QString &original)
{
    const QStringList marks{u"\n"_s, u"|"_s, u"<b>"_s, u"</b>"_s};
    // Only the numbers of marks are compared, not their order.
    return std::all_of(marks.begin(), marks.end(),
                       [&](const QString &mark) { return text.count(mark) == original.count(mark); });
}

} // namespace

Catalogue::Catalogue(const QStringList &files, QStringList &errors)
{
    const ArbFile original(files.first(), errors);
    for (const QString &key : original.keys())
        m_keys.insert(key, original.parameters(key));

    // The first file goes through here too, so it becomes the first language, which CodeWriter
    // makes the default.
    for (const QString &path : files) {
        const ArbFile file(path, errors);
        for (const QString &key : file.keys()) {
            if (!m_keys.contains(key))
                file.report(key, u"isn't in %1"_s.arg(files.first()));
        }

        Language language{file.languageCode(), {}};
        for (auto key = m_keys.cbegin(); key != m_keys.cend(); ++key) {
            const QString text = file.text(key.key());
            if (text.isEmpty()) {
                file.report(key.key(), u"is missing or empty"_s);
                continue;
            }
            if (!hasShapeOf(text, original.text(key.key())))
                file.report(key.key(), u"has other line breaks, bold marks or \"|\" than the original"_s);

            // Sets, so a translation may use an argument repeatedly or in another order.
            QSet<QString> expected;
            for (const Parameter &parameter : key.value())
                expected.insert(parameter.name);
            // A text that can't be parsed is caught here, so that the remaining keys still get
            // checked. One with the wrong arguments is reported but stored all the same.
            try {
                const Message message = parseMessage(text);
                if (argumentsOf(message) != expected)
                    file.report(key.key(), u"doesn't have the arguments of its placeholders"_s);
                language.messages.insert(key.key(), message);
            } catch (const CatalogueError &error) {
                file.report(key.key(), QString::fromUtf8(error.what()));
            }
        }
        m_languages.push_back(language);
    }
}
