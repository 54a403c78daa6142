/*
 * Moves one glow along a closed path of lamps and blinks it at each stop. tick() counts the time
 * at the current lamp, derives the alpha from it and, when the step is over, lets moveToLamp() set
 * the box on the next point. The owner has to call tick().
 */
#include "main/ui/dialogs/levelup/components/MovingLight.h"

#include "main/Gui.h"

namespace client::ui::dialogs::levelup::components {

namespace {

// Seconds: it fades in, stays on, fades out, and stays off.
constexpr double FADE_DURATION = 0.025;
constexpr double IDLE_DURATION = 0.1;
// 2 * (0.025 + 0.1) = 0.25 seconds for a lamp, so a round of 82 lamps takes 20.5 seconds.
constexpr double STEP_DURATION = 2 * (FADE_DURATION + IDLE_DURATION);

// The frame's picture has its lamps here: content/gui/level_up.py.
const std::vector<Point>& lamps() {
    static const std::vector<Point> path = [] {
        std::vector<Point> points;
        // Adds count lamps at even steps, then the corner, which lies off that line. The four
        // sides give 27 + 14 + 27 + 14 = 82 points.
        const auto side = [&](Point from, Point step, int count, Point corner) {
            for (int i = 0; i < count; ++i) points.push_back({from.x + step.x * i, from.y + step.y * i});
            points.push_back(corner);
        };
        side({-237, -172}, {19, 0}, 26, {257, -162});
        side({267, -142}, {0, 24}, 13, {258, 164});
        side({238, 174}, {-19, 0}, 26, {-256, 163});
        side({-267, 144}, {0, -24}, 13, {-256, -162});
        return points;
    }();
    return path;
}

}  // namespace

void MovingLight::setUp() {
    UIBox::setUp();
    getContainer()->addChild(
        GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("dialogs.levelupwithgems.lightBulbGlow")));
    // The fade-in is skipped at the first lamp, so the light starts at full alpha.
    _time = FADE_DURATION;
    moveToLamp();
}

void MovingLight::tick(double dt) {
    _time += dt;
    // However long dt is, one tick moves the light by one lamp at most.
    if (_time >= STEP_DURATION) {
        _time = 0;
        ++_lamp;
        moveToLamp();
    }
    // Negative in the dark part, where the clamp makes it 0. At 0.01 and at 0.14 seconds the alpha
    // is 0.4, between 0.025 and 0.125 it is 1.
    const double untilDark = 2 * FADE_DURATION + IDLE_DURATION - _time;
    alpha(std::clamp(std::min(_time, untilDark) / FADE_DURATION, 0.0, 1.0));
}

void MovingLight::moveToLamp() {
    // _lamp just counts up; the remainder leads from the last lamp back to the first.
    const Point& lamp = lamps()[_lamp % lamps().size()];
    setOffset(lamp.x, lamp.y);
}

}  // namespace client::ui::dialogs::levelup::components
