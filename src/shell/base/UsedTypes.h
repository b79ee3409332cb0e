#pragma once

// Has `import QtQuick` and `import QtQuick.Templates` bring only the types that this program is made of. Qt registers two
// hundred, most of them several times, and until that is done no window can make anything. Whatever is missing here isn't a
// type in QML. Called before the first view is loaded.
void registerUsedTypes();
