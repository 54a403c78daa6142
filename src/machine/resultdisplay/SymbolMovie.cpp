/*
 * Builds a frame movie from one symbol's pictures and the playback options of the same or another
 * symbol, and passes the movie's completion on as the animation's own. One constructor builds its
 * movie through createMovie(), the other takes a ready one, and from there on both behave alike.
 */
#include "machine/resultdisplay/SymbolMovie.h"

#include "machine/MachineSymbol.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine::resultdisplay {

namespace {

// A symbol without a movie has its still picture for one.
MachineSymbol::Movie winMovieOf(const MachineSymbol& symbol) {
    if (symbol.getMovie()) return symbol.getMovie();
    const auto still = std::make_shared<zel::gpustage::texture::allocator::atlas::animation::FrameMovie>();
    still->frames = {symbol.getStatic()};
    return still;
}

}  // namespace

SymbolMovie::SymbolMovie(int reel, int row, const MachineSymbol& symbol)
    : SymbolMovie(reel, row, createMovie(symbol, symbol)) {}

SymbolMovie::SymbolMovie(int reel, int row, std::shared_ptr<FrameMovie2d> movie)
    : SymbolAnimation(reel, row), _movie(std::move(movie)) {}

void SymbolMovie::setUp() {
    _movie->signalComplete.add(this, [this] { complete(); });
}

std::shared_ptr<FrameMovie2d> SymbolMovie::createMovie(const MachineSymbol& pictures, const MachineSymbol& options,
                                                       bool mayStartLate) {
    auto movie = create<FrameMovie2d>(winMovieOf(pictures), options.doesLoop(), options.lastFramePauseSeconds(),
                                      options.fpsOverride(), options.resetNonLoopingAnimationBackToFirstFrame());
    // A single frame leaves nothing to skip or advance to.
    if (movie->getFrameCount() < 2) return movie;

    if (mayStartLate && options.skipFirstFrame()) movie->gotoAndPlay(1);
    if (options.loopSkipFirstFrame()) {
        skipFirstFrameOnEveryPass(*movie);
    } else {
        movie->nextFrame();
    }
    return movie;
}

// Whenever frame 0 comes up, the callback jumps on to frame 1. It is stored in the movie itself,
// so it captures a plain reference; a shared pointer would make the movie keep itself alive.
void SymbolMovie::skipFirstFrameOnEveryPass(FrameMovie2d& movie) {
    if (movie.getFrameCount() > 1) movie.setFrameCallback(0, &movie, [&movie] { movie.gotoFrame(1); });
}

}  // namespace machine::resultdisplay
