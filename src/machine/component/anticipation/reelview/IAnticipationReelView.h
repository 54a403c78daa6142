#pragma once
#include <set>

#include "machine/Forward.h"
#include "machine/component/anticipation/AnticipationReel.h"

namespace machine::component::anticipation::reelview {

// Draws the suspense of whole reels: a tracer on each that may still complete a feature, and a flash over the symbols
// that did. Its controller decides on all of that.
class IAnticipationReelView : public Object {
public:
    Signal<> signalLastReelAnimationComplete;    // the tracer that is last in its sequence has ended
    Signal<> signalReelGroupAnimationCompleted;  // the flash has

    virtual void initialise() = 0;
    virtual bool canRunView() const { return true; }  // without its pictures it shows no tracers

    virtual void setTracerAnticipationDisplay(const AnticipationReel& reel) = 0;
    virtual void finishTracer(int reelId) = 0;  // that reel stands
    virtual void destroyTracers() = 0;          // at once, and unreported
    virtual bool hasTracers() const = 0;

    virtual void setActivateReelSymbolIDs(std::set<int> symbolIds) = 0;  // those that flash
    virtual void setActiveFlashReels(std::set<int> reelIds) = 0;         // for a flash of the consecutive pattern
    virtual void reelGroupAnimationOnComponentFinish() = 0;

    virtual void tick(double dt) = 0;
    virtual void clearResult() = 0;  // nothing is reported
};

}  // namespace machine::component::anticipation::reelview
