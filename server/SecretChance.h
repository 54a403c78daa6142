#pragma once
#include <cstdint>

#include "server/Chance.h"

namespace server {

// What players get: nobody can tell the next draw, however many he has seen. A test may seed it.
Chance secretChance();
Chance secretChance(std::uint64_t seed);

}  // namespace server
