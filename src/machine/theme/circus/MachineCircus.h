#pragma once
#include "machine/MachineBase.h"
#include "machine/theme/TestSpins.h"

namespace machine::theme::circus {

// The big top: five reels with stacks of horses, thirty lines, free spins, and a bonus game of three stages.
class MachineCircus : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "circus";

    explicit MachineCircus(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<::bonus::BaseBonusGame> createBonusGame() override;
    void setMachineDebugRequest(Value& request) override { _tests.apply(request); }

protected:
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;

private:
    TestSpins _tests;
};

}  // namespace machine::theme::circus
