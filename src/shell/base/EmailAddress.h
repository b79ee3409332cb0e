#pragma once

#include <QStringView>

// Whether this can be somebody's e-mail address, as far as its form tells. Nothing is trimmed.
bool isEmailAddress(QStringView text);
