#pragma once
#include "base/Value.h"
#include "server/Spin.h"

namespace server::features {

// The `spinRes` of a reply. What does not apply is left out: to the client even a 0 or an empty list means something.
base::Value spinResultOf(const Spin& spin);

// `bw`, `sbw` and `mbw`, as far as the win has earned them.
void setGrades(base::Value& result, slots::Grade grade);

}  // namespace server::features
