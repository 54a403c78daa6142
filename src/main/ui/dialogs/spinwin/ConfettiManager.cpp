/*
 * Drops confetti from above the screen and ends each piece once it has fallen past the bottom. The
 * base class paces the pieces and asks for one at a time; each draws its own texture, start and
 * turning at random and then moves by itself.
 */
#include "main/ui/dialogs/spinwin/ConfettiManager.h"

#include <numbers>

#include "base/Random.h"
#include "main/Core.h"
#include "main/textures/DrawnAsset.h"
#include "zel/anim/ParticleItem.h"

namespace client::ui::dialogs::spinwin {

namespace {

constexpr double CONFETTI_INTERVAL = 0.03;  // seconds

// Evenly around zero: a width of 600 gives -300 to 300.
double spread(double width) {
    return (base::random() - 0.5) * width;
}

class ConfettiItem : public zel::anim::ParticleItem {
public:
    // Starts up to 300 beside the middle and 20 to 170 above the top, so that the pieces come into
    // view at different times.
    ConfettiItem(std::shared_ptr<CoreTexture> texture, const Rectangle& bounds)
        : ParticleItem(std::move(texture),
                       {bounds.x + bounds.width / 2 + spread(600), bounds.y - 20 - base::random() * 150}, {0, 200},
                       base::random() * 2 * std::numbers::pi, spread(4)),
          _lowestY(bounds.y + bounds.height + 50) {
        // Turning about a point beside it makes it swing.
        Quad2d& quad = *getDisplay();
        quad.setPivot(quad.getPivotX() + spread(50), quad.getPivotY() + spread(50));
    }

    void tick(double dt) override {
        ParticleItem::tick(dt);
        if (_position.y > _lowestY) finish();
    }

private:
    const double _lowestY;
};

}  // namespace

ConfettiManager::ConfettiManager(TextureGroup& textureGroup, Point origin)
    : PacedEmitter(CONFETTI_INTERVAL), _origin(origin) {
    for (std::size_t i = 0; i < _textures.size(); ++i) {
        _textures[i] = textures::DrawnAsset::texture("WinConfetti" + std::to_string(i) + "A", textureGroup);
    }
}

std::shared_ptr<zel::anim::ParticleItem> ConfettiManager::createItem() const {
    // The screen's size is read for each piece, so a resize counts for those still to come.
    return std::make_shared<ConfettiItem>(base::randomOf(_textures),
                                          Rectangle{_origin.x, _origin.y, Core::screenWidth, Core::screenHeight});
}

}  // namespace client::ui::dialogs::spinwin
