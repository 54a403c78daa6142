#include "machine/fountain/MachineFountainPrizeSpawnSet.h"

namespace machine::fountain {

void MachineFountainPrizeSpawnSet::setUp() {
    _owesReport = _pace != Pace::AT_ONCE;
    if (_pace == Pace::ONE_BY_ONE) return spawnNext();
    for (const Entry& entry : std::exchange(_waiting, {})) spawn(entry);
}

void MachineFountainPrizeSpawnSet::spawnNext() {
    constexpr double INTERVAL = 0.2;
    if (_waiting.empty()) return;
    const Entry entry = std::move(_waiting.back());
    _waiting.pop_back();
    spawn(entry);
    if (!_waiting.empty()) _spawnTimeOut.add(INTERVAL, this, &MachineFountainPrizeSpawnSet::spawnNext);
}

void MachineFountainPrizeSpawnSet::spawn(const Entry& entry) {
    ++_underWay;
    auto prize = entry.spawn();
    if (!prize) return;
    prize->signalAnimFinished.addOnce(this, &MachineFountainPrizeSpawnSet::arrivedH);
    _thrown.push_back(std::move(prize));
}

void MachineFountainPrizeSpawnSet::arrivedH() {
    if (--_underWay == 0) signalPrizeSwarmFinished.dispatch();
}

void MachineFountainPrizeSpawnSet::tick(double dt) {
    _spawnTimeOut.tick(dt);
    if (_waiting.empty() && std::exchange(_owesReport, false)) signalPrizesSpawned.dispatch();
}

void MachineFountainPrizeSpawnSet::forceClose() {
    for (const Entry& entry : std::vector(_waiting)) {
        if (entry.award) entry.award();
    }
}

bool MachineFountainPrizeSpawnSet::isDone() const {
    return _waiting.empty() && !_owesReport && std::ranges::all_of(_thrown, &HomingItem::isComplete);
}

}  // namespace machine::fountain
