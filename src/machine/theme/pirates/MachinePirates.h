#pragma once
#include "machine/theme/TestSpins.h"
#include "machine/theme/ThemedRoundsMachine.h"

namespace machine::theme::pirates {

// The lagoon: five reels of four rows, mystery symbols, and free spins with locked wilds for a run of trigger symbols
// from the first reel. Other themes with these rules derive from it.
class MachinePirates : public ThemedRoundsMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "pirates";

    explicit MachinePirates(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;
    void setMachineDebugRequest(Value& requestData) override { _testSpins.apply(requestData); }

protected:
    MachinePirates(std::shared_ptr<PlayableMachineThemeData> themeData, TestSpins testSpins);

    // Its measures come from a layout file of a slightly larger scale.
    static constexpr double converted(double filePoint) { return filePoint * 0.9765625; }

    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;

    void beginRound(AnnounceBaseDialog& award);

private:
    TestSpins _testSpins;
};

}  // namespace machine::theme::pirates
