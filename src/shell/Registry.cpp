#include "Registry.h"

// Neither ever ends, as little as what they hold. A leak check then sees that nothing of it is lost.
Registry &services()
{
    static Registry *const registry = new Registry;
    return *registry;
}

Registry &models()
{
    static Registry *const registry = new Registry;
    return *registry;
}
