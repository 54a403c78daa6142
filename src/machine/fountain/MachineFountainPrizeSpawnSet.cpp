/*
 * Throws waiting prizes at a steady pace, the first when the set is set up and the others from a
 * timeout that tick() drives. Each throw goes through the overlay and is then counted.
 */
#include "machine/fountain/MachineFountainPrizeSpawnSet.h"

#include "machine/fountain/MachineFountainCollectionPrize.h"
#include "machine/fountain/MachineFountainOverlay.h"

namespace machine::fountain {

void MachineFountainPrizeSpawnSet::spawnNext() {
    constexpr double INTERVAL = 0.2;
    if (_waiting.empty()) return;
    // Copied, because pop_back() destroys the element.
    const MachinePrizeSymbol prize = _waiting.back();
    _waiting.pop_back();
    count(_overlay.spawnPrize(prize));
    // Three prizes start at 0, 0.2 and 0.4 seconds.
    if (!_waiting.empty()) _spawnTimeOut.add(INTERVAL, this, &MachineFountainPrizeSpawnSet::spawnNext);
}

void MachineFountainPrizeSpawnSet::count(const std::shared_ptr<HomingItem>& thrown) {
    ++_spawned;
    if (!thrown) return;
    thrown->signalAnimFinished.addOnce(this, [this] {
        if (++_arrived == _spawned) signalPrizeSwarmFinished.dispatch();
    });
}

void MachineFountainPrizeSpawnSet::tick(double dt) {
    _spawnTimeOut.tick(dt);
    // The flag flips only once nothing waits, so the signal goes out a single time, even for a set
    // made empty.
    if (_waiting.empty() && !std::exchange(_hasReported, true)) signalPrizesSpawned.dispatch();
}

void MachineFountainPrizeSpawnSet::forceClose() {
    for (const MachinePrizeSymbol& prize : std::vector(_waiting)) MachineFountainCollectionPrize::award(prize);
}

}  // namespace machine::fountain
