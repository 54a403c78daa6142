#pragma once
#include <string>

namespace zel::referrer {

// Where the player came from when he installed the game; empty if nobody knows.
class ReferrerManager {
public:
    static std::string getReferrer();
};

}  // namespace zel::referrer
