#include "MessageBus.h"
