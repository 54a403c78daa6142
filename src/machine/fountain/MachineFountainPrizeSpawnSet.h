#pragma once
#include "machine/fountain/MachinePrizeSymbol.h"

namespace machine::fountain {

class MachineFountainOverlay;

// Collection prizes that the fountain throws one after the other, the last one first.
class MachineFountainPrizeSpawnSet : public Object {
public:
    MachineFountainPrizeSpawnSet(MachineFountainOverlay& overlay, std::vector<MachinePrizeSymbol> prizes)
        : _overlay(overlay), _waiting(std::move(prizes)) {}

    Signal<> signalPrizesSpawned;  // never while the set is made, so that its maker can listen first

    void tick(double dt);
    void forceClose();  // awards those that have yet to be thrown; they are thrown all the same
    bool isDone() const { return _hasReported; }

protected:
    void setUp() override { spawnNext(); }

private:
    void spawnNext();

    MachineFountainOverlay& _overlay;
    std::vector<MachinePrizeSymbol> _waiting;
    TickTimeout _spawnTimeOut;
    bool _hasReported = false;
};

}  // namespace machine::fountain
