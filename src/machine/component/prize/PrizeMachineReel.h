#pragma once
#include "machine/MachineReel.h"

namespace machine::component::prize {

// The reel of a machine's collection. It whirs while it spins, or else ticks and rattles at every symbol.
class PrizeMachineReel : public MachineReel {
public:
    PrizeMachineReel(const MachineSettings& settings, Symbols prizes, bool useStandardSpinSnd = true);

    // Lands it with this prize of its strip in `row`, between its neighbours.
    void applyPrizeResult(const MachineSymbol& prize, int row);
    void stopWhir();

    void init() override;
    void spin(const ReelDynamics& dynamics) override;
    void tick(double dt) override;

private:
    const bool _useStandardSpinSnd;
    std::shared_ptr<SoundItem> _whir;
    double _nextTickPosition = 0;
};

}  // namespace machine::component::prize
