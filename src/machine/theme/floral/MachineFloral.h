#pragma once
#include "machine/MachineBase.h"

namespace machine::theme::floral {

// The rose garden: five reels, thirty lines, free spins for three scatters, and the pot game.
class MachineFloral : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "floral";

    explicit MachineFloral(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<::bonus::BaseBonusGame> createBonusGame() override;

protected:
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;
};

}  // namespace machine::theme::floral
