#pragma once
#include "server/slots/Outcome.h"
#include "server/slots/Tables.h"

namespace server::tuning {

// The first thing about a spin that the client relies on and that isn't so; null if all is well.
const char* brokenPromise(const slots::Tables& tables, const slots::FreeSpins& before, const slots::Outcome& outcome);

}  // namespace server::tuning
