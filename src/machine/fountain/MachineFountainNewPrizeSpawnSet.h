/*
 * A spawn set that leaves its base's waiting list empty and keeps its stickers itself, so the
 * base's tick() has nothing to wait for and reports on its first call.
 */
#pragma once
#include "machine/fountain/MachineFountainPrizeSpawnSet.h"
#include "machine/fountain/PrizeSymbolVO.h"

namespace machine::fountain {

// Stickers that are thrown together.
class MachineFountainNewPrizeSpawnSet : public MachineFountainPrizeSpawnSet {
public:
    MachineFountainNewPrizeSpawnSet(MachineFountainOverlay& overlay, std::vector<PrizeSymbolVO> stickers)
        : MachineFountainPrizeSpawnSet(overlay, {}), _stickers(std::move(stickers)) {}

protected:
    void setUp() override;

private:
    const std::vector<PrizeSymbolVO> _stickers;
};

}  // namespace machine::fountain
