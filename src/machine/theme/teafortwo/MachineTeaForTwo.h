#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::teafortwo {

// The tea room: no free spins, and a bonus game often.
class MachineTeaForTwo : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "teafortwo";

    explicit MachineTeaForTwo(std::shared_ptr<PlayableMachineThemeData> themeData);

    BonusGame createBonusGame() override;
    std::shared_ptr<DisplayDialog> getPayTableDialog() override;

protected:
    void configureSettingsAfterMachineLoad() override;
};

}  // namespace machine::theme::teafortwo
