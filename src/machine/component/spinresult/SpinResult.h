#pragma once
#include "machine/BonusResult.h"
#include "machine/ReelState.h"

namespace machine::component::spinresult {

// What a spin has brought, as its reply tells it: read here alone, whether its machine is still open or not.
struct SpinResult {
    // Without a win, even if it is 0, nothing can be booked.
    static bool hasWin(const Value& spinRes) { return spinRes["p"].whole(-1) >= 0; }
    static SpinResult parse(const Value& spinRes, const Value& udata, int machineId);

    std::int64_t wholeWin() const { return totalWin + bag.winAmount; }

    std::int64_t totalWin = 0;  // without the bag
    BonusResult bag;
    std::int64_t preRespinWin = 0;
    bool isBigWin = false;
    bool isSuperBigWin = false;
    bool isMegaBigWin = false;
    bool hasFiveInARow = false;

    bool isFreeSpin = false;
    int freeSpins = 0;  // won
    std::optional<int> freeSpinMultiplier;
    std::optional<Cells> lockedWilds;  // none: they stay as they were. Whoever knows the grid checks them

    bool hasBonus = false;
    int preMysteryId = -1;
    int collectionPrizeId = -1;
    std::vector<int> stickerIds;
    bool showCrossPromo = false;
};

}  // namespace machine::component::spinresult
