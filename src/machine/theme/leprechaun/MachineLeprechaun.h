#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::leprechaun {

// The rainbow's glen, and a bonus game that is played over its own reels.
class MachineLeprechaun : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "leprechaun";

    explicit MachineLeprechaun(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;

protected:
    void configureSettingsAfterMachineLoad() override;
};

}  // namespace machine::theme::leprechaun
