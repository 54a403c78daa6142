#pragma once
#include "Vocabulary.h"

namespace client::common::bootvars {

// Made-up data in the place of the server's, for a build whose DevConfig::id names it. What ships has no id.
struct Spoof {
    static void overrideBootVars(Value vars);  // in place
};

}  // namespace client::common::bootvars

using client::common::bootvars::Spoof;
