/*
 * Animates a symbol with its movie, or by blinking its still picture where the movie has no more
 * than one frame. Exactly one of the two is kept, and both ways end in complete().
 */
#include "machine/resultdisplay/BlinkAbleSymbolMovie.h"

#include "machine/MachineSymbol.h"
#include "machine/resultdisplay/SymbolMovie.h"

namespace machine::resultdisplay {

namespace {

constexpr int BLINKS = 4;

}  // namespace

BlinkAbleSymbolMovie::BlinkAbleSymbolMovie(int reel, int row, const MachineSymbol& symbol)
    : SymbolAnimation(reel, row),
      _movie(SymbolMovie::createMovie(symbol, symbol)),
      _blink(0, 2 * BLINKS, BLINK_DURATION) {
    if (_movie->getFrameCount() > 1) return;
    _movie.reset();
    _still = symbol.getStaticQuad();
}

void BlinkAbleSymbolMovie::setUp() {
    if (_movie) _movie->signalComplete.add(this, [this] { complete(); });
}

std::shared_ptr<Display2d> BlinkAbleSymbolMovie::getDisplay() const {
    if (_movie) return _movie;
    return _still;
}

void BlinkAbleSymbolMovie::tick(double dt) {
    if (_movie) return _movie->tick(dt);
    if (_blink.isComplete()) return;
    _blink.tick(dt);
    // The value runs from 0 to 8 and hides the picture while it rounds to 1, 3, 5 or 7: four
    // blinks, ending visible.
    _still->setVisible(std::lround(_blink.getValue()) % 2 == 0);
    if (_blink.isComplete()) complete();
}

}  // namespace machine::resultdisplay
