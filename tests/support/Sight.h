#pragma once
#include "debug/Sight.h"

namespace support {

using ::debug::Query;
using ::debug::Thing;

// What a test's player sees, with an eye for what is wrong there.
class Sight : public ::debug::Sight {
public:
    // Texts that are unstyled, unfilled or cut off by the screen, buttons outside it, pictures whose pixels have gone.
    std::vector<std::string> flaws() const;
    std::string describe() const;

private:
    bool isOutside(const Thing& thing, double tolerance) const;
};

}  // namespace support
