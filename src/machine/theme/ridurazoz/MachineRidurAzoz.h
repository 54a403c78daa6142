#pragma once
#include "machine/theme/TestSpins.h"
#include "machine/theme/ThemedRoundsMachine.h"

namespace machine::theme::ridurazoz {

class RidurAzozSpinMusicComponent;

// The roof terrace: four rows, a scatter that is larger than its cell, and free spins that it calls bonus spins. Its
// configuration must choose its music. Another theme with such rounds derives from it.
class MachineRidurAzoz : public ThemedRoundsMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "ridurazoz";

    explicit MachineRidurAzoz(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    MachineRidurAzoz(std::shared_ptr<PlayableMachineThemeData> themeData, MachineSettings settings,
                     std::string dialogStyles);

    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;

private:
    RidurAzozSpinMusicComponent& music() const;
    void awardClosedH(int won, bool isFirst);

    TestSpins _tests;
    const std::string _dialogStyles;  // the name of its dialogs' style sheet
};

}  // namespace machine::theme::ridurazoz
