#pragma once
#include "machine/BonusResult.h"
#include "machine/ResultStages.h"

namespace machine {

// Where the open machine stands between a bet and the next.
struct Turn {
    // What the server has paid, and neither the balance nor the fountain has got yet.
    struct Owed {
        std::int64_t lines = 0;
        std::int64_t bag = 0;
        std::int64_t bonus = 0;
    };

    bool isComplete = true;
    bool isSpinning = false;  // until the reels first stand
    double spinTime = 0;      // seconds
    bool isSpinCancelled = false;
    bool wasSpinStopped = false;  // by the player, who then gets a rapid one
    bool isPostTurnPending = false;
    bool wasPostTurnPending = false;  // since the player's last wish to spin

    // Free spins and auto spins
    bool isAutoSpinMode = false;
    std::optional<double> selfSpinDelay;  // seconds
    bool areSelfSpinsPaused = false;
    bool isSelfSpinHeld = false;  // it came due during the pause

    // The result
    ResultStages stages;
    Owed owed;
    bool isPositiveWin = false;  // above the bet, and not large
    bool isNegativeWin = false;
    bool isTakeWinEnabled = false;
    bool wasFiveInARowTold = false;
    bool awaitsEndFreeSpinsDialog = false;
    std::optional<BonusResult> bonusResult;
    std::shared_ptr<SoundItem> activeWinSound;
};

}  // namespace machine
