/*
 * Throws all stickers at once when the set is set up, handing each to count().
 */
#include "machine/fountain/MachineFountainNewPrizeSpawnSet.h"

#include "machine/fountain/MachineFountainOverlay.h"

namespace machine::fountain {

void MachineFountainNewPrizeSpawnSet::setUp() {
    for (const PrizeSymbolVO& sticker : _stickers) count(_overlay.spawnNewPrize(sticker));
}

}  // namespace machine::fountain
