#pragma once
#include "machine/theme/pirates/MachinePirates.h"

namespace machine::theme::goldheist {

// The strongroom: the pirates' rules, with the house's own dialogs of free spins. Its configuration clears the locked
// wilds after a round.
class MachineGoldHeist : public pirates::MachinePirates {
public:
    static constexpr const char* TEMPLATE_NAME = "goldheist";

    explicit MachineGoldHeist(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override {
        return MachineBase::openEndFreeSpinsDialog(freeSpinCount, turnFreeSpinPayout);
    }

protected:
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override {
        return MachineBase::getAnnounceFreeSpinsDialog();
    }
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override {
        return MachineBase::createLineButtonState(id, color, leftSide, active);
    }
};

}  // namespace machine::theme::goldheist
