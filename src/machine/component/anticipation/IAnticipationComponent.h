#pragma once
#include "machine/Forward.h"

namespace machine::component::anticipation {

// A controller of suspense: it reads a result before the reels do, and acts as they land. The machine's injector makes
// it, with what its constructor declares.
class IAnticipationComponent : public Object {
public:
    // The reel on which a symbol has landed, and that symbol; or -1, the symbol, and true when the sequence is over.
    using ReelCompleteSignal = Signal<int, int, bool, IAnticipationComponent*>;

    ReelCompleteSignal signalAntcipationReelComplete;

    // Once each, in this order
    virtual void createSubComponents() {}
    virtual void loadResources(MachineResources& /*resources*/) {}
    virtual void initialise() = 0;  // adds its modifier to the reels

    // In every spin
    virtual void clearResult() {}                   // it starts
    virtual void calculateAnticipationSymbols() {}  // before the stops are planned
    virtual void reelSpinComplete(MachineReel& reel) = 0;
    virtual void quickStop() = 0;  // before the reels hear of it: its delays end
    virtual void allReelsCompleted() {}

    virtual void tick(double /*dt*/) {}
    virtual void destroy() {}  // the player has left: its sounds end
};

}  // namespace machine::component::anticipation
