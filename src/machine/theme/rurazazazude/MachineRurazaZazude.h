/*
 * Declares a machine that overrides the points where a theme can step in: settings after loading,
 * the pay table, the bonus game and the dialogs at both ends of a free spin round.
 */
#pragma once
#include "machine/theme/TestSpins.h"
#include "machine/theme/ThemedRoundsMachine.h"

namespace machine::theme::rurazazazude {

// The liner's pool deck: free spins for a run of symbols, and ducks that race.
class MachineRurazaZazude : public ThemedRoundsMachine {
public:
    static constexpr const char* TEMPLATE_NAME = "rurazazazude";

    explicit MachineRurazaZazude(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<::bonus::BaseBonusGame> createBonusGame() override;
    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) override;
    // The request is passed on by reference, so a chosen test can write its data straight into it.
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    // Runs after the constructor's settings are in place and adds to them.
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;

private:
    // Filled in the constructor and used for debug requests only.
    TestSpins _tests;
};

}  // namespace machine::theme::rurazazazude
