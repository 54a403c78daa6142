/*
 * Rocks a still picture along a sine wave and starts a new tween whenever one ends.
 */
#include "machine/resultdisplay/RotatingSymbolMovie.h"

#include <numbers>

#include "machine/MachineSymbol.h"

namespace machine::resultdisplay {

RotatingSymbolMovie::RotatingSymbolMovie(int reel, int row, const MachineSymbol& symbol)
    : SymbolAnimation(reel, row), _still(symbol.getStaticQuad()) {}

void RotatingSymbolMovie::tick(double dt) {
    _swing.tick(dt);
    // A quarter of the way through the swing this gives 4 degrees, at three quarters -4, and at
    // either end 0.
    _still->setRotation(ROTATION_DEGREES_MAX * std::sin(2 * std::numbers::pi * _swing.getValue()));
    if (!_swing.isComplete()) return;
    _swing = {0, 1, ROTATE_DURATION};
    complete();
}

}  // namespace machine::resultdisplay
