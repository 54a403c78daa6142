#pragma once
#include "base/Random.h"
#include "zel/math/IRandomNumberGenerator.h"

namespace zel::math {

// Chance as the program has it everywhere; a test passes a generator of its own.
class VmRandomNumberGenerator : public IRandomNumberGenerator {
public:
    double next() override { return base::random(); }
};

}  // namespace zel::math
