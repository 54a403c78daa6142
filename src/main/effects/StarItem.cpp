/*
 * Moves one star and fades it out over its second of life, then ends it or places it anew. Speed
 * and sink are drawn only in the constructor, so a star that comes back keeps the motion it has by
 * then.
 */
#include "main/effects/StarItem.h"

#include <numbers>

#include "base/Random.h"

namespace client::effects {

StarItem::StarItem(std::shared_ptr<CoreTexture> texture, const StarField& field)
    : ParticleItem(std::move(texture), {}), _field(field) {
    const double direction = base::random() * 2 * std::numbers::pi;
    _velocity = Point{std::cos(direction), std::sin(direction)} * field.speed;
    _gravityY = base::random() * field.gravityY;
    _linearDamping = 3;
    appear();
}

void StarItem::appear() {
    const double scale = base::random() * _field.scaleIndex;
    getDisplay()->setScale(scale, scale);
    _position = {base::random() * _field.width, base::random() * _field.height};
    _life = 1;
}

void StarItem::tick(double dt) {
    ParticleItem::tick(dt);
    _life -= dt;
    // The last step can take the life below zero, so the alpha is held at 0.
    getDisplay()->setAlpha(std::max(_life, 0.0));
    if (_life > 0) return;
    if (_field.burst) return finish();
    appear();
}

}  // namespace client::effects
