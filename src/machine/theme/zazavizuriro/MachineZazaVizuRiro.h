/*
 * Declares the theme's machine class, which customises MachineBase through overrides, and the
 * table of test spins that goes with it. When a debug request is being built, the table is applied
 * to it, so a chosen test can ask for a fixed grid and a fixed award.
 */
#pragma once
#include "machine/MachineBase.h"
#include "machine/theme/TestSpins.h"

namespace machine::theme::zazavizuriro {

// The saloon in the canyon: stacks grow into tall figures, and one of three sacks holds coins, free spins or the card
// game.
class MachineZazaVizuRiro : public MachineBase {
public:
    static constexpr const char* TEMPLATE_NAME = "zazavizuriro";

    explicit MachineZazaVizuRiro(std::shared_ptr<PlayableMachineThemeData> themeData);

    std::shared_ptr<::bonus::BaseBonusGame> createBonusGame() override;
    std::shared_ptr<DisplayDialog> getPayTableDialog() override;
    // Passes the request on to the test table, which edits it in place.
    void setMachineDebugRequest(Value& requestData) override { _tests.apply(requestData); }

protected:
    void configureSettingsAfterMachineLoad() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog() override;
    std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active) override;

private:
    // One inner array for each reel, counted from 0. Reels 1 and 2 hold symbol 0 and reel 3 holds
    // symbol 2, just what WildWestSelectComponent::TRIGGERS looks for.
    static constexpr const char* SACKS = R"({"symbols": [[5, 4, 7], [8, 0, 8], [5, 0, 9], [8, 2, 7], [4, 4, 4]]})";

    // The first three tests share the SACKS grid and differ only in the second JSON text, which
    // picks the award: "fs" is 10 for free spins, "bgw" is 1 for the card game, and both are 0 for
    // coins.
    TestSpins _tests{
        "zazavizuriro_test_feature",
        {
            {"bag", "Cash Bag", {SACKS}, R"({"fs": 0, "bgw": 0})"},
            {"bonus", "Card Shoot", {SACKS}, R"({"fs": 0, "bgw": 1})"},
            {"freespins", "Free Spins", {SACKS}, R"({"fs": 10, "bgw": 0})"},
            {"manstack", "Man Stack", {R"({"symbols": [[5, 3, 7], [8, 3, 4], [5, 3, 9], [3, 3, 7], [3, 3, 3]]})"}},
            {"girlstack", "Girl Stack", {R"({"symbols": [[5, 4, 7], [8, 4, 3], [5, 4, 9], [4, 4, 7], [4, 4, 4]]})"}},
            {"mixed", "5 Mixed", {R"({"symbols": [[11, 7, 9], [0, 8, 9], [9, 6, 8], [6, 6, 11], [10, 6, 11]]})"}},
            {"test",
             "Test",
             {R"({"symbols": [[10, 11, 11], [8, 0, 6], [5, 0, 5], [3, 9, 10], [5, 6, 7]]})"},
             R"({"allowPrizes": 0})"},
        }};
};

}  // namespace machine::theme::zazavizuriro
