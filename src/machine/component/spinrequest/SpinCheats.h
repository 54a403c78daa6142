#pragma once
#include "Vocabulary.h"

namespace machine::component::spinrequest {

// Writes into a spin request what the staff's tools wish of its result. The server obeys staff only.
struct SpinCheats {
    static void applyRegisters(Value& request);
    // From the start-up configuration, for one spin; or from the sliders of the debug menu.
    static void applyForcedStops(Value& request, int reelCount);
};

}  // namespace machine::component::spinrequest
