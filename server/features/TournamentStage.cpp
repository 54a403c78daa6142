/*
 * Names the steps of the ladder and turns a rank into a movement and a prize, both of which depend
 * on the tier and the stage within it.
 */
#include "server/features/TournamentStage.h"

namespace server::features {

std::string TournamentStage::tierName(const Language& language) const {
    return language.isFrench() ? std::string("Ligue ") + tier().frenchName : tier().name + std::string(" Tier");
}

std::string TournamentStage::name(const Language& language) const {
    std::string text = tierName(language);
    if (step < HIGHEST) text.append(language.choose(", Stage ", ", étape ")).append(std::to_string(inTier()));
    return text;
}

int TournamentStage::movementOf(int rank) const {
    // At step 0, ranks 1 to 3 rise by two and 4 to 10 by one.
    const int risingByTwo = 3 - tierIndex() / 2;
    const int rising = 10 - tierIndex() - (inTier() - 1) / 2;
    const int wanted = rank <= risingByTwo                          ? 2
                       : rank <= rising                             ? 1
                       : rank > economy::TOURNAMENT_GROUP - FALLING ? -1
                                                                    : 0;
    // The ladder's ends limit the movement: falling from step 0 gives 0, and so does rising from
    // HIGHEST.
    return after(wanted).step - step;
}

TournamentPrize TournamentPrize::of(const TournamentStage& stage, int rank, std::int64_t pool) {
    if (rank < 1 || rank > std::ssize(economy::TOURNAMENT_PLACES)) return {};
    const economy::TournamentPlace& place = economy::TOURNAMENT_PLACES[rank - 1];
    // The base doubles with each tier and gains a tenth of itself with each stage; the pool's
    // share ignores both.
    const std::int64_t first = (economy::TOURNAMENT_COINS << stage.tierIndex()) * (9 + stage.inTier()) / 10;
    return {first * place.percent / 100, place.gems, pool * place.poolPercent / 100};
}

}  // namespace server::features
