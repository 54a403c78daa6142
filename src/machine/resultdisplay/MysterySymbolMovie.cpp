/*
 * Works in one of two ways, chosen in the constructor and told apart afterwards by whether
 * _revealed is set. In a transition the revealed still lies beneath the opening movie and may fade
 * in. Otherwise a single movie plays, and its end is passed on as completion.
 */
#include "machine/resultdisplay/MysterySymbolMovie.h"

#include "machine/MachineSymbol.h"
#include "machine/resultdisplay/SymbolMovie.h"

namespace machine::resultdisplay {

MysterySymbolMovie::MysterySymbolMovie(int reel, int row, const MachineSymbol& revealed, const MachineSymbol& mystery,
                                       bool transition, const MysterySymbolMovieData& data)
    : SymbolAnimation(reel, row) {
    if (!transition) {
        // False means that the skipFirstFrame option of `revealed` is not applied.
        _movie = SymbolMovie::createMovie(mystery, revealed, false);
        return;
    }
    if (mystery.getMovie()) {
        _movie = create<FrameMovie2d>(mystery.getMovie());
        _movie->nextFrame();  // the first looks like the symbol that stood there
    }
    _revealed = revealed.getStaticQuad();
    if (data.BackgroundFadeTime > 0) {
        // Hidden at once, since the fade's value is first applied in tick().
        _revealed->setAlpha(0);
        _fade.emplace(0, 1, data.BackgroundFadeTime);
        _fade->setDelay(std::max(data.BackgroundFadeDelay, 0));
    }
}

void MysterySymbolMovie::setUp() {
    if (_revealed) {
        // Added first so that it lies beneath the movie.
        _container->addChild(_revealed);
    } else {
        _movie->signalComplete.add(this, [this] { complete(); });
    }
    if (_movie) _container->addChild(_movie);
}

std::shared_ptr<Container2d> MysterySymbolMovie::getReelDisplay(const MachineSymbol& revealed,
                                                                const MachineSymbol& mystery) {
    auto display = create<Container2d>();
    // The mystery's last frame goes in first, as the backdrop of the revealed picture.
    display->addChild(mystery.getLastFrameQuad());
    display->addChild(revealed.getStaticQuad());
    return display;
}

void MysterySymbolMovie::tick(double dt) {
    if (_fade) {
        _fade->tick(dt);
        _revealed->setAlpha(_fade->getValue());
    }
    if (_movie) _movie->tick(dt);
}

}  // namespace machine::resultdisplay
