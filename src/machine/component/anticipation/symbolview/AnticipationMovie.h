/*
 * Plays a symbol's movie as a symbol animation and reports its end as its own.
 */
#pragma once
#include "machine/MachineSymbol.h"
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::component::anticipation::symbolview {

// A symbol's own movie of suspense, once through.
class AnticipationMovie : public SymbolAnimation {
public:
    // The symbol must have such a movie; the pop view checks that, and takes the bounce for one of
    // a single frame.
    AnticipationMovie(int reel, int row, const MachineSymbol& symbol)
        : SymbolAnimation(reel, row), _movie(create<FrameMovie2d>(symbol.getAntMovie())) {}

    void tick(double dt) override { _movie->tick(dt); }
    std::shared_ptr<Display2d> getDisplay() const override { return _movie; }

protected:
    void setUp() override {
        _movie->signalComplete.add(this, [this] { complete(); });
    }

private:
    const std::shared_ptr<FrameMovie2d> _movie;
};

}  // namespace machine::component::anticipation::symbolview
