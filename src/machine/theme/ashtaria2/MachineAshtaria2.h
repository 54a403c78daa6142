#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::ashtaria2 {

// The cave of the dragon.
class MachineAshtaria2 : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "ashtaria2";

    explicit MachineAshtaria2(std::shared_ptr<PlayableMachineThemeData> themeData);
};

}  // namespace machine::theme::ashtaria2
