#pragma once

// Has `import QtQuick.Templates` bring only the templates that this program is made of. Qt registers seventy, most of them
// several times, and until that is done no window can make anything. Whatever is missing here isn't a type in QML.
// Called before the first view is loaded.
void registerUsedTemplates();
