/*
 * Moves a particle by its velocity and adds it to a batch as one textured quad.
 */
#include "zel/particle/ParticleItem2d.h"

#include "zel/gpustage/RenderBatch.h"

namespace zel::particle {

void ParticleItem2d::tick(double dt) {
    // Gravity acts before the move and damping after it: from rest, a gravity of 10 and a dt of
    // 0.1 give a velocity of 1 and a move of 0.1 at once.
    _velocityY += _gravity * dt;
    _positionX += _velocityX * dt;
    _positionY += _velocityY * dt;
    _velocityX *= 1 - _linearDamping * dt;
    _velocityY *= 1 - _linearDamping * dt;
    _angle += _angularVelocity * dt;
}

void ParticleItem2d::render(gpustage::RenderBatch& batch) const {
    constexpr std::array<base::geom::Point3, 4> SQUARE{
        {{-0.5F, -0.5F, 0}, {0.5F, -0.5F, 0}, {-0.5F, 0.5F, 0}, {0.5F, 0.5F, 0}}};
    base::geom::Matrix4 transform;
    // Each step is prepended, so the corners meet them in reverse: pivot, size, turn, position.
    transform.prependTranslation(_positionX, _positionY);
    if (_angle != 0) transform.prependRotationZ(_angle);
    transform.prependScale(_size * _scaleX, _size * _scaleY);
    transform.prependTranslation(_pivotX, _pivotY);
    batch.addQuadSpriteSheet(SQUARE, _textureStripCountX, _textureStripCountY, _textureStripIndex, transform, _alpha);
}

}  // namespace zel::particle
