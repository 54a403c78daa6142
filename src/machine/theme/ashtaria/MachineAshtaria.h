#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::ashtaria {

// The market by night, with its five merchants.
class MachineAshtaria : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "ashtaria";

    explicit MachineAshtaria(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::ashtaria
