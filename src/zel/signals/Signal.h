/*
 * Gives the base library's signal a name in this namespace.
 */
#pragma once
#include "base/Signal.h"

namespace zel::signals {

template <class... Args>
using Signal = base::Signal<Args...>;

}  // namespace zel::signals
