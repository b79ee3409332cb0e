#include "KeyComboModel.h"
