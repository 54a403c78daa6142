#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::olympus {

// The house of the gods.
class MachineOlympus : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "olympus";

    explicit MachineOlympus(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::olympus
