#pragma once
#include "machine/MachineBase.h"
#include "machine/theme/TestSpins.h"

namespace machine::theme::wildcometstar {

// Outer space on three wide reels, with counters in its console, respins, and a 2x wild in the free spins.
class MachineWildCometStar : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "wildcometstar";

    explicit MachineWildCometStar(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    void configureSettingsAfterMachineLoad() override;

private:
    TestSpins _tests;
};

}  // namespace machine::theme::wildcometstar
