/*
 * Gives a particle its start values, drawn at random from its group's settings, and then ages it.
 * A single tween from 0 to 1 serves as its age, and each tick derives scale and alpha from that.
 */
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticle.h"

#include <numbers>

namespace client::ui::externalparticle::types::defaultparticle {

void DefaultParticle::setup(Point position, const DefaultParticleSettings& settings, std::size_t animation,
                            double size) {
    _animation = animation;
    _size = size;
    _positionX = position.x + settings.randomXOffsetRange.draw();
    _positionY = position.y + settings.randomYOffsetRange.draw();
    _velocityX = settings.randomVelocityXRange.draw();
    _velocityY = settings.randomVelocityYRange.draw();
    _linearDamping = settings.linearDamping;
    _angularVelocity = settings.angularVelocityRange.draw();
    _gravity = settings.gravity;
    _pivotX = settings.pivotX;
    _pivotY = settings.pivotY;
    // Degrees become radians here: a draw of 90 gives about 1.571. The angular velocity above is
    // used as drawn.
    _angle = settings.randomAngleRange.draw() * std::numbers::pi / 180;
    _startScale = {settings.randomScaleXMaxStart.draw(), settings.randomScaleYMaxStart.draw()};
    _endScale = {settings.randomScaleXMaxEnd.draw(), settings.randomScaleYMaxEnd.draw()};
    _alphaMax = settings.alphaMax;
    _startFadePercent = settings.startFadePercent;
    _life = GameTween::fromTo(0, 1, settings.tweenTime);
    _life.setDelay(settings.delayTimeRange.draw());
    _alpha = 1;
    _complete = false;
    // Comes last, as it reads the fields set above. A tick of no length gives scale and alpha
    // their values for age 0 before anything is drawn.
    tick(0);
}

void DefaultParticle::tick(double dt) {
    ParticleItem2d::tick(dt);
    _life.tick(dt);
    const double age = _life.getValue();
    _scaleX = std::lerp(_startScale.x, _endScale.x, age);
    _scaleY = std::lerp(_startScale.y, _endScale.y, age);
    // With the defaults 0.2 and 0.8 alpha is 1 at birth, 0.2 at age 0.8 and 0 at the end. A fade
    // point of 1 would divide by zero, so alpha then keeps the 1 from setup().
    if (_startFadePercent < 1) _alpha = _alphaMax * (1 - age) / (1 - _startFadePercent);
    if (_life.isComplete()) finish();
}

}  // namespace client::ui::externalparticle::types::defaultparticle
