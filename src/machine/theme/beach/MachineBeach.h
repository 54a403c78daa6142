#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::beach {

// The cove of the crabs, with the metal detectors.
class MachineBeach : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "beach";

    explicit MachineBeach(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::beach
