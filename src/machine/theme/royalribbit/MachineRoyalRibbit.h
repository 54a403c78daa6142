#pragma once
#include "machine/MachineBase.h"
#include "machine/theme/TestSpins.h"

namespace machine::theme::royalribbit {

// The frog pond: its frogs turn into princes for the free spins.
class MachineRoyalRibbit : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "royalribbit";

    explicit MachineRoyalRibbit(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    void configureSettingsAfterMachineLoad() override;

private:
    TestSpins _tests;
};

}  // namespace machine::theme::royalribbit
