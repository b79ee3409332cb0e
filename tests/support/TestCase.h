#pragma once

#include <QTest>

// The tests of one folder are one program: each class registers itself here, and the shared main() runs them.
using TestFactory = QObject *(*)();
bool registerTestCase(const char *name, TestFactory factory);

#define TEST_CASE(Class) \
    static const bool Class##Registered = registerTestCase(#Class, []() -> QObject * { return new Class; });
