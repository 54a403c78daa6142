#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::floral {

// The rose garden, with the pot game.
class MachineFloral : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "floral";

    explicit MachineFloral(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::floral
