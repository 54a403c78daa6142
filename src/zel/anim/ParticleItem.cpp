/*
 * Moves one particle by simple steps of velocity, damping and spin, and copies the result to its
 * node.
 */
#include "zel/anim/ParticleItem.h"

#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/helper/GpuHelper.h"

namespace zel::anim {

ParticleItem::ParticleItem(std::shared_ptr<gpustage::texture::CoreTexture> texture, const base::geom::Point& position,
                           const base::geom::Point& velocity, double angle, double angularVelocity, double gravityY)
    : _position(position),
      _velocity(velocity),
      _angularVelocity(angularVelocity),
      _angle(angle),
      _gravityY(gravityY),
      _display(helper::GpuHelper::quad2dFromTexture(std::move(texture))) {
    // Puts the new node in its place before the first real tick. The call names the class because
    // a constructor doesn't reach the override of a subclass.
    ParticleItem::tick(0);
}

void ParticleItem::tick(double dt) {
    _position.x += _velocity.x * dt;
    _position.y += _velocity.y * dt + _gravityY;
    // Comes after the move, so damping acts from the next tick on. With a damping of 0.5 and a dt
    // of 0.1 the velocity keeps 0.95 of itself.
    _velocity = _velocity * (1 - _linearDamping * dt);
    _angle += _angularVelocity * dt;
    _display->setAngle(_angle);
    _display->setPosition(_position.x, _position.y);
}

}  // namespace zel::anim
