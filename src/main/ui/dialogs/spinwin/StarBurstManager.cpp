/*
 * Throws stars out of one point in random directions and ends each after two seconds. The base
 * class paces them and calls createItem, which works out the point; after that a star slows, fades
 * and finishes by itself.
 */
#include "main/ui/dialogs/spinwin/StarBurstManager.h"

#include <numbers>

#include "base/Random.h"
#include "main/Core.h"
#include "main/textures/DrawnAsset.h"
#include "zel/anim/ParticleItem.h"

namespace client::ui::dialogs::spinwin {

namespace {

constexpr double STAR_INTERVAL = 0.02;  // seconds

class StarBurstItem : public zel::anim::ParticleItem {
public:
    StarBurstItem(std::shared_ptr<CoreTexture> texture, Point position) : ParticleItem(std::move(texture), position) {
        const double direction = base::random() * 2 * std::numbers::pi;
        const double speed = 300 + base::random() * 400;
        // Direction and speed are drawn apart, so each star gets 300 to 700 whichever way it
        // flies: a quarter turn at 500 gives {0, 500}, straight down.
        _velocity = {speed * std::cos(direction), speed * std::sin(direction)};
        setLinearDamping(3);
        const double scale = 0.5 + base::random();
        getDisplay()->setScale(scale, scale);
    }

    void tick(double dt) override {
        ParticleItem::tick(dt);
        _life -= dt;
        // More than a second left is clamped to full alpha, so it fades only in its last second:
        // after 1.5 seconds it is at 0.5.
        getDisplay()->setAlpha(std::clamp(_life, 0.0, 1.0));
        if (_life <= 0) finish();
    }

private:
    double _life = 2;  // seconds left
};

}  // namespace

StarBurstManager::StarBurstManager(TextureGroup& textureGroup, Point position, bool absolute)
    : PacedEmitter(STAR_INTERVAL),
      _texture(textures::DrawnAsset::texture("AnnounceStarA", textureGroup)),
      _position(position),
      _absolute(absolute) {}

std::shared_ptr<zel::anim::ParticleItem> StarBurstManager::createItem() const {
    // Read for each star, so after a resize new ones come from the new middle.
    const Point origin = _absolute ? Point{} : Point{Core::screenWidth / 2, Core::screenHeight / 2};
    return std::make_shared<StarBurstItem>(_texture, Point{origin.x + _position.x, origin.y + _position.y});
}

}  // namespace client::ui::dialogs::spinwin
