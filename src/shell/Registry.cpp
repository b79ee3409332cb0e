#include "Registry.h"

Registry &services()
{
    static Registry registry;
    return registry;
}

Registry &models()
{
    static Registry registry;
    return registry;
}
