#pragma once

#include <QtGlobal>

// The first byte of each value in a message. Bytes from 128 on belong to the types of the NativeMessageCodec.
enum class ValueType : quint8 {
    Null = 0,
    True = 1,
    False = 2,
    Int32 = 3,
    Int64 = 4,
    LargeInt = 5,
    Double = 6,
    String = 7,
    ByteArray = 8,
    Int32Array = 9,
    Int64Array = 10,
    DoubleArray = 11,
    List = 12,
    Map = 13,
    FloatArray = 14,
};
