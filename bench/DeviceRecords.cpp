/*
 * Compares decoding 10,000 device records from the program's own message format with Qt decoding
 * the same maps from CBOR.
 */
#include "Figure.h"

#include "devices/list/DeviceListReader.h"
#include "platform/messages/MessageWriter.h"
#include "support/DeviceMaps.h"

#include <QCborValue>

namespace {

void readRecords(benchmark::State &state)
{
    MessageWriter message;
    message.writeValue(deviceMaps(10000));
    // Both readers are made anew each round, so their construction counts; DoNotOptimize keeps the
    // unused result from being dropped.
    for (auto _ : state)
        benchmark::DoNotOptimize(DeviceListReader().read(MessageReader(message.bytes())));
}

void readCbor(benchmark::State &state)
{
    const QByteArray message = QCborValue::fromVariant(deviceMaps(10000)).toCbor();
    for (auto _ : state)
        benchmark::DoNotOptimize(QCborValue::fromCbor(message));
}

const bool registered = registerFigure(
    {"reading 10,000 device records", 0.6, readRecords, {"Qt's CBOR reader on the same data", readCbor}});

} // namespace
