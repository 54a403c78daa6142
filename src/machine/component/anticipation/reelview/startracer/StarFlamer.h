/*
 * Steps through a list of recorded textures by counting ticks, so its pace hangs on how often tick
 * is called and not on elapsed time. A looping flame wraps round, while the other kind holds its
 * last picture until restart.
 */
#pragma once
#include "machine/component/anticipation/reelview/startracer/StarCourse.h"

namespace machine::component::anticipation::reelview::startracer {

// Plays recorded frames at the pace at which they were taken. It is hidden at first.
class StarFlamer : public Quad2d {
public:
    StarFlamer(StarCourse::Frames frames, double overflow, bool loops)
        : Quad2d(std::floor(frames->renderBounds.width + 2 * overflow),
                 std::floor(frames->renderBounds.height + 2 * overflow)),
          _frames(std::move(frames)),
          _loops(loops) {
        setVisible(false);
    }

    void restart() {
        setVisible(true);
        _ticks = 0;
    }
    void tick() {
        const int count = static_cast<int>(_frames->textureList.size());
        // Leaves before the modulo and the count - 1 below, neither of which works on an empty
        // list.
        if (count == 0) return setVisible(false);
        const int step = static_cast<int>(_frames->skipFrame);
        // With a step of 3 the counter rises first: ticks 1 and 2 show picture 0, and tick 3 shows
        // picture 1.
        const int frame = step == 1 ? _ticks++ : ++_ticks / step;
        setTexture(_frames->textureList[_loops ? frame % count : std::min(frame, count - 1)]);
    }

private:
    const StarCourse::Frames _frames;
    const bool _loops;
    int _ticks = 0;
};

}  // namespace machine::component::anticipation::reelview::startracer
