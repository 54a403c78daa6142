/*
 * Builds a prize from two pictures and throws it into the fountain's world as a spinning square.
 * The scale of the open machine, read once in the constructor, sizes both the symbol and the body,
 * so toss() must come after it.
 */
#include "machine/fountain/MachineFountainPrize.h"

#include <box2d/box2d.h>

#include "base/Random.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace machine::fountain {

namespace {

constexpr double PRIZE_FLIGHT_SECONDS = 0.5;

}  // namespace

MachineFountainPrize::MachineFountainPrize(MachineFountainOverlay& overlay, std::shared_ptr<CoreTexture> background,
                                           std::shared_ptr<CoreTexture> symbol)
    : HomingItem(overlay, PRIZE_FLIGHT_SECONDS) {
    // With no screen in front the scale stays 1.
    if (const auto screen = overlay.prizeScreen()) _scale = screen->getMachineScale();
    addPicture(std::move(background));
    addPicture(std::move(symbol), _scale);
}

void MachineFountainPrize::toss(FountainWorld& world, Point position, double halfSideMetres) {
    const Point centre = FountainWorld::screenCentre();
    // A half side of 1.7 metres on a machine at scale 0.5 becomes 0.85.
    const auto halfSide = static_cast<float>(halfSideMetres * _scale);
    b2PolygonShape square;
    square.SetAsBox(halfSide, halfSide);
    // Each coordinate falls back on its own: (0, 200) is centred across the screen at height 200.
    throwInto(world, square,
              {.position = {position.x != 0 ? position.x : centre.x, position.y != 0 ? position.y : centre.y},
               .velocity = FountainWorld::randomVelocity(),
               .spin = std::lerp(-1.0, 1.0, base::random())});
}

void MachineFountainPrize::arrive() {
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
    HomingItem::arrive();
}

}  // namespace machine::fountain
