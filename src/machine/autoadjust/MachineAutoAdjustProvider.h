#pragma once
#include "Vocabulary.h"
#include "machine/autoadjust/IMachineAutoAdjust.h"

namespace machine::autoadjust {

// Finds the machine that is open at the moment of asking.
class MachineAutoAdjustProvider {
public:
    std::shared_ptr<IMachineAutoAdjust> machineAutoAdjuster() const;  // none in the lobby
};

}  // namespace machine::autoadjust
