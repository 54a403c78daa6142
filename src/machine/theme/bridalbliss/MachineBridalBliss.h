#pragma once
#include "machine/theme/ClassicMachine.h"

namespace machine::theme::bridalbliss {

// The wedding in the garden: free spins at twice the win, and a heap of presents.
class MachineBridalBliss : public ClassicMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "bridalbliss";

    explicit MachineBridalBliss(std::shared_ptr<PlayableMachineThemeData> themeData);

protected:
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;
};

}  // namespace machine::theme::bridalbliss
