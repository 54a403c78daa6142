#pragma once
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::resultdisplay {

// A symbol's still picture, wobbling for as long as it is ticked. It completes with every swing.
class RotatingSymbolMovie : public SymbolAnimation {
public:
    static constexpr double ROTATE_DURATION = 0.44;  // seconds
    static constexpr double ROTATION_DEGREES_MAX = 4;

    RotatingSymbolMovie(int reel, int row, const MachineSymbol& symbol);

    void tick(double dt) override;
    std::shared_ptr<Display2d> getDisplay() const override { return _still; }
    double getDuration() const override { return ROTATE_DURATION; }

private:
    const std::shared_ptr<Quad2d> _still;
    GameTween _swing{0, 1, ROTATE_DURATION};
};

}  // namespace machine::resultdisplay

using machine::resultdisplay::RotatingSymbolMovie;
