#pragma once
#include "machine/Forward.h"

namespace machine {

// The movies that cover a reel's mystery symbols as they scroll in. Those that were low in the window when the spin
// began leave with their still picture.
class MysteryMovies {
public:
    MysteryMovies(const FrameMovie2d::Record& record, int count, Container2d& parent);

    std::shared_ptr<Quad2d> createStill() const;  // the first frame, placed like a symbol; null without one

    void restart();
    void tick(double dt);
    void finish();  // each plays to its end
    void hide();

    // In every update of the reel: how far it is into a symbol, then its mystery symbols from the top down.
    void follow(double fraction);
    void cover(int cellsToBottom, Point place);

private:
    std::vector<std::shared_ptr<FrameMovie2d>> _movies;
    std::shared_ptr<CoreTexture> _firstFrame;
    std::size_t _next = 0;
    int _symbolsPassed = 0;
    double _lastFraction = 1;
};

}  // namespace machine
