/*
 * Moves a particle by its velocity and copies its state to the display object that stands for it.
 */
#include "zel/particle/ParticleItemPrerender.h"

#include <numbers>

#include "platform/drawing/DisplayObject.h"

namespace zel::particle {

ParticleItemPrerender::ParticleItemPrerender(std::shared_ptr<platform::drawing::DisplayObject> display)
    : _display(std::move(display)) {
    // Nothing moves at 0 seconds, but the display gets its first values. A subclass's tick()
    // cannot run from here.
    ParticleItemPrerender::tick(0);
}

void ParticleItemPrerender::tick(double dt) {
    _positionX += _velocityX * dt;
    _positionY += _velocityY * dt;
    _velocityX *= 1 - _linearDamping * dt;
    _velocityY *= 1 - _linearDamping * dt;
    _angle += _angularVelocity * dt;
    _display->x = _positionX;
    _display->y = _positionY;
    // Radians to degrees: half of pi becomes 90.
    _display->rotation = _angle / std::numbers::pi * 180;
    _display->alpha = _alpha;
    _display->scaleX = _display->scaleY = _scale * _size;
}

}  // namespace zel::particle
