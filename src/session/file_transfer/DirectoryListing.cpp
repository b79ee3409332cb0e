/*
 * Reads a folder from one flat list: seven values for the folder, then four for each entry. Values
 * must be read in just this order, since the reader only moves forward. A size, sort key or count
 * that doesn't fit throws a MessageError, so that nobody gets half a listing.
 */
#include "DirectoryListing.h"

#include "platform/messages/ReadAs.h"
#include "shell/base/EnumName.h"

namespace {

constexpr qsizetype headSize = 7;
constexpr qsizetype entrySize = 4;

} // namespace

FileData FileData::read(MessageReader &reader)
{
    // One after the other, as they come.
    FileData file;
    file.name = reader.readString();
    file.isDirectory = reader.readBool();
    file.size = reader.readInt();
    file.modified = reader.readInt();
    return file;
}

DirectoryListing DirectoryListing::read(MessageReader &reader)
{
    const qsizetype size = reader.beginList();
    if (size < headSize)
        throw MessageError(QStringLiteral("Expected a list of at least %1 values").arg(headSize));
    DirectoryListing listing;
    listing.isLocal = reader.readBool();
    listing.showLeadingSlash = reader.readBool();
    listing.path = reader.readString();
    listing.accessDenied = readAs<std::optional<QString>>(reader) == QStringLiteral("AccessDenied");
    listing.sort.key = enumNamed<FileViewSortKeys::Key>(reader.readString());
    if (!listing.sort.key)
        throw MessageError(QStringLiteral("Expected what the folder is sorted by"));
    listing.sort.flag = reader.readBool();

    const qint64 count = reader.readInt();
    // Checked before anything is reserved, and by division, as a huge count times four could
    // overflow. A list of 15 values has room for (15 - 7) / 4 = 2 entries.
    if (count < 0 || count > (size - headSize) / entrySize)
        throw MessageError(QStringLiteral("Expected %1 entries").arg(count));
    listing.entries.reserve(count);
    for (qint64 i = 0; i < count; ++i)
        listing.entries.append(FileData::read(reader));
    // A longer list is accepted and its remainder passed over: with 17 values and two entries,
    // those at 15 and 16 are skipped.
    for (qsizetype i = headSize + count * entrySize; i < size; ++i)
        reader.skip();
    reader.end();
    return listing;
}
