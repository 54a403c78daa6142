/*
 * Queues one whole jump on the timeline: up, a shake, down and a pause. The call at its end queues
 * the next one, so the motion repeats for as long as it is ticked.
 */
#include "main/chests/views/TrayAnimators.h"

namespace client::chests::views {

void ChestSyncAnimator::wobble() {
    constexpr double HEIGHT = 22;
    constexpr double ANGLE = 10;
    constexpr double TURN = 0.03;  // seconds from the middle to a side
    constexpr int SWINGS = 5;
    constexpr double PAUSE = 0.6;
    const auto rise = [this](double way) {
        offsetY = -HEIGHT * way;
        glowAlpha = 0.5 + way / 2;
    };
    const auto turn = [this](double degrees) { rotation = degrees; };
    // Starts where rise ended: at full height, with the glow at 0.5 + 1 / 2 = 1.
    const auto fall = [this](double way) {
        offsetY = -HEIGHT * (1 - way);
        glowAlpha = std::max(1 - way, 0.0);
    };
    auto& row = _motion.add(GameTween::fromTo(0, 1, 0.2, TweenFcn::outSine), rise)
                    .add(GameTween::fromTo(0, -ANGLE, TURN, TweenFcn::outSine), turn);
    // Swing 0 goes from -10 to 10, swing 1 back, and swing 4 ends at 10, where the last turn
    // begins. An even number of SWINGS would end at -10 and make the box jump there.
    for (int swing = 0; swing < SWINGS; ++swing) {
        const double from = swing % 2 == 0 ? -ANGLE : ANGLE;
        row.add(GameTween::fromTo(from, -from, 2 * TURN, TweenFcn::inOutSine), turn);
    }
    row.add(GameTween::fromTo(ANGLE, 0, TURN, TweenFcn::outSine), turn)
        .add(GameTween::fromTo(0, 1, 0.3, TweenFcn::outBounce), fall)
        .wait(PAUSE)
        .call(this, &ChestSyncAnimator::wobble);
}

}  // namespace client::chests::views
