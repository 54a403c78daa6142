#pragma once
#include "machine/fountain/HomingItem.h"
#include "machine/fountain/MachinePrizeSymbol.h"

namespace machine::fountain {

// Collection prizes that the fountain throws one after the other, the last one first.
class MachineFountainPrizeSpawnSet : public Object {
public:
    MachineFountainPrizeSpawnSet(MachineFountainOverlay& overlay, std::vector<MachinePrizeSymbol> prizes)
        : _overlay(overlay), _waiting(std::move(prizes)) {}

    Signal<> signalPrizesSpawned;       // never while the set is made, so that its maker can listen first
    Signal<> signalPrizeSwarmFinished;  // all that were thrown have arrived; only for who holds the set until then

    void tick(double dt);
    void forceClose();  // awards those that have yet to be thrown; they are thrown all the same
    bool isDone() const { return _hasReported; }

protected:
    void setUp() override { spawnNext(); }
    void count(const std::shared_ptr<HomingItem>& thrown);  // null if it had no picture

    MachineFountainOverlay& _overlay;

private:
    void spawnNext();

    std::vector<MachinePrizeSymbol> _waiting;
    TickTimeout _spawnTimeOut;
    bool _hasReported = false;
    int _spawned = 0;
    int _arrived = 0;
};

}  // namespace machine::fountain
