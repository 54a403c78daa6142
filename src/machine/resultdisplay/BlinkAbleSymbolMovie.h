#pragma once
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// A symbol's win movie; a symbol that has only one picture blinks instead.
class BlinkAbleSymbolMovie : public SymbolAnimation {
public:
    static constexpr double BLINK_DURATION = 2;  // seconds

    BlinkAbleSymbolMovie(int reel, int row, const MachineSymbol& symbol);

    void tick(double dt) override;
    std::shared_ptr<Display2d> getDisplay() const override;
    double getDuration() const override { return _movie ? _movie->getDuration() : BLINK_DURATION; }

protected:
    void setUp() override;

private:
    std::shared_ptr<FrameMovie2d> _movie;  // or
    std::shared_ptr<Quad2d> _still;
    GameTween _blink;
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::BlinkAbleSymbolMovie;
