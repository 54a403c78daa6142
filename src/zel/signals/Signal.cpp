#include "zel/signals/Signal.h"
