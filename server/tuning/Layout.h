#pragma once
#include <map>

#include "server/tuning/Design.h"

namespace server::tuning {

// The stacks of each symbol whose number on a reel is settled.
using Counts = std::map<slots::Symbol, int>;

// One strip: these counts, and the other symbols by their ranks, in an order that only `seed` decides. No window shows
// two symbols that trigger, unless they come in stacks or runs.
slots::Strip layOut(const Design& design, int reel, Counts counts, std::uint64_t seed);

}  // namespace server::tuning
