/*
 * Draws a sparkle into a small bitmap, and moves, fades and shrinks the particles that show it.
 * rasterise makes the bitmap, the constructor wraps it, setup gives a particle its random start,
 * and tick ages it until it finishes. The tuning registers must be filled before setup reads them,
 * which StarCourse does in its constructor.
 */
#include "machine/component/anticipation/reelview/startracer/StarParticlePrerender.h"

#include <numbers>

#include "main/textures/DrawnAsset.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Picture.h"
#include "zel/debug/Debugger.h"
#include "zel/math/NumberUtils.h"

namespace machine::component::anticipation::reelview::startracer {

using namespace platform::drawing;

namespace {

constexpr int SPARKLE_SIDE = 24;   // what a recorded frame has room for
constexpr double MOST_SPIN = 1.5;  // radians a second

double upTo(double eitherWay) {
    return zel::math::NumberUtils::randDecimalRange(-eitherWay, eitherWay);
}

// Puts the holder's origin on the middle of the bitmap, so that turning and scaling happen about
// the centre: a sparkle of 24 by 24 sits at (-12, -12).
std::shared_ptr<DisplayObject> centred(const std::shared_ptr<Bitmap>& bitmap) {
    const auto picture = create<Picture>(bitmap);
    picture->x = -bitmap->width() / 2.0;
    picture->y = -bitmap->height() / 2.0;
    const auto holder = create<DisplayContainer>();
    holder->addChild(picture);
    return holder;
}

}  // namespace

double tuning(std::string_view debugRegister) {
    return zel::debug::Debugger::instance().getRegister(debugRegister)->get().toNumber();
}

StarParticlePrerender::Pixels StarParticlePrerender::rasterise() {
    const auto drawing = create<client::textures::DrawnAsset>("TestSparkleA");
    const Rectangle sheet = drawing->bounds();
    const auto pixels = std::make_shared<Bitmap>(SPARKLE_SIDE, SPARKLE_SIDE);
    const auto draw = [&](double side, const ColorTransform& tint) {
        const double scale = side / sheet.width;
        pixels->draw(*drawing,
                     {.matrix = {scale, 0, 0, scale, SPARKLE_SIDE / 2.0, SPARKLE_SIDE / 2.0}, .colorTransform = tint});
    };
    draw(SPARKLE_SIDE, {.greenMultiplier = 0.72, .blueMultiplier = 0.1});  // hundreds of white ones make a grey smear
    // An untinted copy, 16.8 wide, goes on top and leaves the tint showing as a rim. Drawn first,
    // it would be covered by the larger one.
    draw(SPARKLE_SIDE * 0.7, {});
    return pixels;
}

StarParticlePrerender::StarParticlePrerender(const Pixels& sparkle) : ParticleItemPrerender(centred(sparkle)) {}

void StarParticlePrerender::setup(Point point) {
    const double spread = tuning("sparkle_spread");
    // Halved because upTo reaches to both sides: 20.93 gives between -10.465 and 10.465 on either
    // axis.
    const double speed = tuning("sparkle_velocity") / 2;
    _positionX = point.x + upTo(spread);
    _positionY = point.y + upTo(spread);
    _velocityX = upTo(speed);
    _velocityY = upTo(speed);
    _angle = upTo(std::numbers::pi);
    _angularVelocity = upTo(MOST_SPIN);
    _size = tuning("sparkle_size");
    _life = tuning("sparkle_life");
    _alpha = _scale = 1;
}

void StarParticlePrerender::tick(double dt) {
    ParticleItemPrerender::tick(dt);
    _life -= dt;
    // The remaining life doubles as opacity and scale. With a life of 0.73 a sparkle drops from
    // the 1 of setup to about 0.71 at the first step of 1/60; a life above 1 would stay full until
    // its last second.
    _alpha = _scale = std::clamp(_life, 0.0, 1.0);
    if (_life <= 0) finish();
}

}  // namespace machine::component::anticipation::reelview::startracer
