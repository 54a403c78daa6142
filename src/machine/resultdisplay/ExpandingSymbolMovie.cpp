/*
 * Ticks the growing movie until it completes, then swaps the holding movie into the same container
 * and drives that one.
 */
#include "machine/resultdisplay/ExpandingSymbolMovie.h"

namespace machine::resultdisplay {

ExpandingSymbolMovie::ExpandingSymbolMovie(int reel, int row, std::shared_ptr<FrameMovie2d> expand,
                                           std::shared_ptr<FrameMovie2d> hold)
    : SymbolAnimation(reel, row), _expand(std::move(expand)), _hold(std::move(hold)) {}

void ExpandingSymbolMovie::setUp() {
    _container->addChild(_expand);
    _expand->signalComplete.addOnce(this, &ExpandingSymbolMovie::expandCompleteH);
}

void ExpandingSymbolMovie::tick(double dt) {
    // Nobody listens to the holding movie's own completion, so its end is not signalled.
    if (_isExpanded) return _hold->tick(dt);
    if (_expand->getFrameCount() < 2) return expandCompleteH();  // one picture never ends by itself
    _expand->tick(dt);
}

void ExpandingSymbolMovie::expandCompleteH() {
    _isExpanded = true;
    _container->removeChild(*_expand);
    _container->addChild(_hold);
    // Comes last so that listeners already find the holding movie in the container.
    complete();
}

}  // namespace machine::resultdisplay
