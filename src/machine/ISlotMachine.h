#pragma once
#include "machine/Forward.h"
#include "main/data/LevelData.h"

namespace machine {

// What a machine tells the screen around it.
class ISlotMachine {
public:
    // Whether they are a gift, how many are left, their total bet, their lines.
    using FreeSpinSignal = Signal<bool, int, std::int64_t, int>;

    // A spin
    Signal<> signalTurnStarted;       // by a bet, or by free spins or a bonus that were waiting
    Signal<> signalStartSpinRequest;  // a listener may still hold it back: setDelaySpinRequest()
    Signal<> signalStopEnable;        // not in a free spin
    Signal<> signalSpinStarted;       // the request is out
    Signal<> signalResultProcessed;
    Signal<> signalStopDisable;
    Signal<> signalReelSpinComplete;  // all reels; the win is not credited yet

    // What it brings
    Signal<LevelData> signalLevelup;  // for each level gained
    Signal<> signalGotBonusGame;      // with the reply, while the reels still turn
    Signal<> signalStartBonusGame;
    Signal<int> signalGotFreeSpins;    // how many were won, once their symbols were shown
    FreeSpinSignal signalGotFreeSpin;  // with every reply
    FreeSpinSignal signalUseFreeSpin;
    Signal<const MachineSymbol*, int> signalFiveInARow;  // and its id; answered by fiveInARowShareShownH()
    Signal<> signalTakeWinStarted;

    // Between turns
    Signal<> signalTurnCycleComplete;  // the turn has ended, and its lines have all been shown
    Signal<> signalPending;            // a spin was asked for while the screen has something to show first
    Signal<> signalUpdateBet;
    Signal<> signalDestroyComplete;  // inside destroy(), or when the reply to the last spin has been booked

    // For themes: no machine of today sends them.
    Signal<> signalUpdateLines;
    Signal<> signalPayTableOpened;
    Signal<> signalStopPowerDown;
    Signal<> signalForceNormalDisplayState;
};

}  // namespace machine
