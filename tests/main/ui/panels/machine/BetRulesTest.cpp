/*
 * Checks the bet and level rules as plain calculations, with no client launched and no server.
 * Each test feeds a table of cases, or a few made-up level-ups, to one function and compares what
 * comes back with fixed numbers.
 */
#include <gtest/gtest.h>

#include <numeric>

#include "main/ui/panels/machine/InitialBet.h"
#include "main/ui/panels/machine/MachinePanelState.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPopout.h"
#include "support/Backstage.h"

namespace {

using namespace client::ui::panels::machine;

// From ten million on, an amount is cut to one decimal and not rounded: 999,990,000 reads 999.9M,
// not 1,000M.
TEST(BetRulesTest, LargeBetsAreShortened) {
    const std::pair<std::int64_t, const char*> cases[] = {
        {0, "0"},
        {500, "500"},
        {1000, "1,000"},
        {9'999'999, "9,999,999"},
        {10'000'000, "10M"},
        {12'500'000, "12.5M"},
        {999'990'000, "999.9M"},
        {1'000'000'000, "1B"},
        {4'500'000'000, "4.5B"},
    };
    XMLLocalString texts;
    // The global points at a local object here, so it must be put back before `texts` goes out of
    // scope.
    const auto before = std::exchange(Core::localString, &texts);
    for (const auto& [bet, text] : cases) EXPECT_EQ(BetSelectorPanel::formatBetAmount(bet), text);
    Core::localString = before;
}

// The results are indices, twelve at most. Option i has level i + 1, so with 20 unlocked the list
// ends in 19, the last open option, and 20, the first locked one.
TEST(BetRulesTest, TheGridSpreadsTheBetsAndShowsNoneTwice) {
    const struct {
        int options;
        int unlocked;
        std::vector<int> shown;
    } cases[] = {
        {30, 30, {0, 1, 3, 6, 9, 12, 15, 17, 20, 23, 26, 29}},
        {30, 20, {0, 1, 2, 4, 6, 8, 10, 12, 14, 16, 19, 20}},
        {30, 12, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12}},
        {30, 11, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}},
        {12, 12, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}},
        {5, 5, {0, 1, 2, 3, 4}},
        {4, 0, {0, 1, 2, 3}},
    };
    for (const auto& [options, unlocked, shown] : cases) {
        std::vector<int> levels(options);
        std::iota(levels.begin(), levels.end(), 1);
        EXPECT_EQ(hud::betselector::BetSelectorPopout::chooseOptions(levels, unlocked), shown) << unlocked;
    }
}

// A tie goes to the lower option: 750 lies 250 from both 500 and 1000 and gives 500. A saved bet
// beats the configured amount, and a forced spin counts for an admin only: 2000 over 20 lines is
// 100.
TEST(BetRulesTest, TheFirstBetIsTheOptionNearestToWhatIsAskedFirst) {
    const std::vector<std::int64_t> options{50, 100, 500, 1000, 100'000, 250'000};
    const struct {
        InitialBet player;
        const char* configuration;
        std::int64_t bet;
    } cases[] = {
        {{}, "{}", 1000},
        {{}, R"({"initial_bet_amount": 0})", 1000},
        {{}, R"({"initial_bet_amount": "750"})", 500},
        {{.savedBet = 180'000}, R"({"initial_bet_amount": 50})", 250'000},
        {{.balance = 10'000, .lines = 20, .followsBalance = true}, R"({"balance_to_bet_factor": -1})", 50},
        {{.balance = 10'000, .lines = 20, .followsBalance = true}, R"({"balance_to_bet_factor": 1})", 500},
        {{.savedBet = 50, .lines = 20}, R"({"forcedSpin": {"tbet": 2000}})", 50},
        {{.savedBet = 50, .lines = 20, .isAdmin = true}, R"({"forcedSpin": {"tbet": 2000}})", 100},
    };
    for (const auto& [player, configuration, bet] : cases) {
        EXPECT_EQ(player.determine(options, support::json(configuration)), bet) << configuration;
    }
}

// Coins, gems, vip and keys are summed, while level and tier come from the last entry. Level 5
// opens the bet of 20, which needs level 3.
TEST(BetRulesTest, LevelUpsAreShownAsOne) {
    MachinePanelState state;
    for (const int level : {3, 4, 5}) {
        state.levelUpList.emplace_back(
            Value::object({{"level", level},
                           {"vip", 2},
                           {"vipTierId", std::to_string(level)},
                           {"unlockKeys", 1},
                           {"prize", Value::object({{"cr", 1'000'000'000}, {"gems", level}})}}));
    }
    const LevelData merged = state.mergeLevelUps({10, 20, 30}, {1, 3, 6});
    EXPECT_EQ(std::tuple(merged.getLevel(), merged.getCoins(), merged.getGems(), merged.getVip(),
                         merged.getUnlockKeys(), merged.getVipTierId(), merged.getMaxBetUnlocked()),
              std::tuple(5, 3'000'000'000, 12, 6, 3, "5", 20));
    EXPECT_TRUE(merged.getHasMaxBetIncreased());
    // With 20 open from level 2 already, the levels 3 to 5 bring no higher bet.
    EXPECT_FALSE(state.mergeLevelUps({10, 20, 30}, {1, 2, 6}).getHasMaxBetIncreased());
}

}  // namespace
