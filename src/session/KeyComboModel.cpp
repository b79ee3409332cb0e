/*
 * Gives QML the shared model instead of one of its own.
 */
#include "KeyComboModel.h"

#include "shell/Registry.h"

KeyComboModel *KeyComboModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<KeyComboModel>();
}
