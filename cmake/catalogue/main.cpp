/*
 * Reads the catalogue files named on the command line and writes the C++ headers made from them
 * into the folder named first. Headers are written only if reading gave no errors. Errors that
 * were collected and the one that was thrown end up in the same list, which goes to stderr and
 * makes the exit code 1.
 */
#include "CodeWriter.h"

#include <QDir>
#include <QFile>
#include <QTextStream>

using namespace Qt::StringLiterals;

// A file that stays the same keeps its time, so that a changed text doesn't rebuild what doesn't hold it.
static void write(const QString &path, const QString &code)
{
    QFile file(path);
    const QByteArray bytes = code.toUtf8();
    if (file.open(QIODevice::ReadOnly) && file.readAll() == bytes)
        return;
    // The file may still be open for reading, and an open QFile can't be opened again.
    file.close();
    if (!file.open(QIODevice::WriteOnly) || file.write(bytes) != bytes.size())
        throw CatalogueError(u"%1: error: %2"_s.arg(path, file.errorString()));
}

// catalogue_compiler OUTPUT-FOLDER app_en.arb [OTHER.arb ...]
int main(int argc, char **argv)
{
    const QStringList arguments(argv + 1, argv + argc);
    const QDir folder(arguments.value(0));
    QStringList errors;
    try {
        const Catalogue catalogue(arguments.mid(1), errors);
        if (errors.isEmpty()) {
            const CodeWriter writer(catalogue);
            write(folder.filePath(u"AppLocalizations.h"_s), writer.base());
            write(folder.filePath(u"QmlAppLocalizations.h"_s), writer.qmlType());
            write(folder.filePath(u"AllAppLocalizations.h"_s), writer.languages());
            for (const Language &language : catalogue.languages())
                write(folder.filePath(CodeWriter::className(language) + u".h"_s), writer.language(language));
        }
    } catch (const CatalogueError &error) {
        // CatalogueError keeps its text as UTF-8. A failed write also arrives here and leaves the
        // remaining headers unwritten.
        errors.append(QString::fromUtf8(error.what()));
    }
    for (const QString &error : errors)
        QTextStream(stderr) << error << Qt::endl;
    return errors.isEmpty() ? 0 : 1;
}
