#pragma once
#include "machine/MachineBase.h"

namespace machine::theme::floral {

// The rose garden: five reels, thirty lines, and free spins for three scatters.
class MachineFloral : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "floral";

    explicit MachineFloral(std::shared_ptr<PlayableMachineThemeData> themeData);

protected:
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;
};

}  // namespace machine::theme::floral
