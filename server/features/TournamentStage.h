#pragma once
#include <algorithm>
#include <cstdint>
#include <string>

#include "server/Economy.h"
#include "server/features/Language.h"

namespace server::features {

// A step of the tournament's ladder, from the first stage of Bronze up to Diamond.
struct TournamentStage {
    static constexpr int HIGHEST = int(std::size(economy::TOURNAMENT_TIERS) - 1) * economy::TOURNAMENT_STAGES;
    static constexpr int FALLING = 10;  // places at the end of a group

    int step = 0;

    int tierIndex() const { return step / economy::TOURNAMENT_STAGES; }
    int inTier() const { return step % economy::TOURNAMENT_STAGES + 1; }
    int countInTier() const { return step == HIGHEST ? 1 : economy::TOURNAMENT_STAGES; }
    const economy::TournamentTier& tier() const { return economy::TOURNAMENT_TIERS[tierIndex()]; }
    std::string tierId() const { return std::to_string(tierIndex() + 1); }
    std::string tierName(const Language& language) const;
    std::string name(const Language& language) const;  // of tier and stage

    // By how many steps a rank, from 1, moves a player at the end of the day. Higher up, fewer rise.
    int movementOf(int rank) const;
    TournamentStage after(int movement) const { return {std::clamp(step + movement, 0, HIGHEST)}; }
};

struct TournamentPrize {
    std::int64_t coins = 0;
    int gems = 0;
    std::int64_t poolCoins = 0;

    static TournamentPrize of(const TournamentStage& stage, int rank, std::int64_t pool);

    void fields(auto&& field) {
        field("coins", coins);
        field("gems", gems);
        field("poolCoins", poolCoins);
    }
};

}  // namespace server::features
