#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::circus {

// The big top, with stacks of horses and a bonus game of three stages.
class MachineCircus : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "circus";

    explicit MachineCircus(std::shared_ptr<PlayableMachineThemeData> themeData);

protected:
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;
};

}  // namespace machine::theme::circus
