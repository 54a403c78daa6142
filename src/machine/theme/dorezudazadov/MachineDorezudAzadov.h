#pragma once
#include "machine/theme/TestSpins.h"
#include "machine/theme/ThemedRoundsMachine.h"

namespace machine::theme::dorezudazadov {

// The temple in the jungle: free spins for three scatters, with leaves that sweep over their start and their end.
class MachineDorezudAzadov : public ThemedRoundsMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "dorezudazadov";

    explicit MachineDorezudAzadov(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;

private:
    TestSpins _tests{
        "untamed_test_feature",
        {
            {"fs_true", "FREE SPINS ANT", {"[[7, 1, 3], [5, 6, 1], [1, 8, 5], [3, 6, 9], [5, 6, 9]]"}},
            {"fs_false", "FREE SPINS NO ANT", {"[[7, 1, 3], [5, 6, 15], [15, 8, 5], [3, 6, 9], [5, 6, 9]]"}},
        }};
};

}  // namespace machine::theme::dorezudazadov
