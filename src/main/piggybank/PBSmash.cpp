/*
 * Plays the breaking of a bank: it shivers under the raised hammer, gives way to its pieces at the
 * blow, and shards fly off. setUp() builds the scene at rest and has to run before strike(), which
 * puts the movements on the timeline; the timeline calls breakH() when the hammer lands. Nothing
 * moves unless the owner keeps calling tick().
 */
#include "main/piggybank/PBSmash.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/theming/IThemeHelper.h"
#include "vq/sfx/Sounds.h"

namespace client::piggybank {

namespace {

constexpr double WIDTH = 218;
constexpr Point HANDLE{66, 66};  // about whose end the hammer swings
constexpr double AT_REST = 0.1;  // radians
constexpr double RAISED = 0.45;
// The blow swings from 0.45 to -0.75, which is 1.2 radians or about 69 degrees, within
// HAMMER_TIME.
constexpr double ON_THE_BANK = -0.75;
constexpr double HAMMER_SCALE = 0.85;
constexpr double HAMMER_TIME = 0.12;  // seconds, as all below
constexpr double FALL = 190;          // of a piece within its flight

std::shared_ptr<Quad2d> pictureOf(const std::string& name) {
    return GpuHelper::quad2dFromTexture(IThemeHelper::globalGuiTextureGroup().getTextureId("piggy." + name));
}

}  // namespace

void PBSmash::setUp() {
    setFixedSize(WIDTH, HEIGHT);
    addChild(_pieces);
    _pieces->setVisible(false);
    _bank = pictureOf("fullLarge");
    _hammer = pictureOf("hammer");
    _blow = pictureOf("blow");
    // A picture 400 high is drawn at 200 / 400 = 0.5 of its size.
    const double scale = HEIGHT / _bank->getHeight();
    _bank->setScale(scale, scale);
    // The bank shivers about a point near its foot. That point lies 0.3 * 200 = 60 below the
    // middle, with 160 of the bank above it and 40 below, so the bank reaches from -100 to 100 and
    // fills the height.
    _bank->setPivot(_bank->getWidth() / 2, _bank->getHeight() * 0.8);
    _bank->setPosition(0, HEIGHT * 0.3);
    _hammer->setPosition(HANDLE.x, HANDLE.y);
    _hammer->setAngle(AT_REST);
    _hammer->setScale(HAMMER_SCALE, HAMMER_SCALE);
    _blow->setVisible(false);
    for (const auto& node : {_bank, _blow, _hammer}) _stage->addChild(node);
    _stage->setPosition(WIDTH / 2, HEIGHT / 2);
    getContainer()->addChild(_stage);
}

// The bank sees it coming.
void PBSmash::strike() {
    constexpr double SHIVER = 0.05;
    auto& shivers = _timeline.wait(0.3);
    // Eight turns of 0.05 seconds, to one side and the other, make 0.4 seconds of shivering.
    for (int each = 0; each < 8; ++each) shivers.turn(_bank, each % 2 == 0 ? SHIVER : -SHIVER, 0.05, TweenFcn::linear);
    // In this chain the hammer lands after 0.25 + 0.4 + 0.12 = 0.77 seconds. breakH() stands
    // between the blow and the swing back, so the bank breaks just as it is hit.
    _timeline.wait(0.25)
        .turn(_hammer, RAISED, 0.4)
        .turn(_hammer, ON_THE_BANK, HAMMER_TIME, TweenFcn::inQuad)
        .call(this, &PBSmash::breakH)
        .turn(_hammer, AT_REST, 0.35)
        .fadeOut(_hammer, 0.2);
}

void PBSmash::breakH() {
    Core::sfxEngine->playQuickSfx(vq::sfx::PiggySmashS);
    _bank->setVisible(false);
    _pieces->setVisible(true);
    _blow->setVisible(true);
    _timeline.scale(_blow, 1.5, 0.3);
    _timeline.fadeOut(_blow, 0.3);
    scatterShards();
    // Comes last, so listeners find the bank already broken.
    signalBroken.dispatch();
}

void PBSmash::scatterShards() {
    constexpr int SHARDS = 14;
    constexpr int PICTURES = 5;
    constexpr double FLIGHT = 0.9;
    for (int each = 0; each < SHARDS; ++each) {
        // The five pictures are used in turn: shard 5 looks like shard 0 again.
        const auto shard = pictureOf("shard" + std::to_string(each % PICTURES));
        // Spreads the shards evenly over the upper half circle, from about 0.11 radians on the
        // left to 3.03 on the right.
        const double angle = std::numbers::pi * (each + 0.5) / SHARDS;  // all go up first
        // The remainders mix the distances without chance: 130, 152.5, 175, 141.25, 163.75, and
        // over again. The sizes below vary likewise, between 0.55 and 1.05.
        const double reach = 130 + 45 * (each * 7 % 5) / 4.0;
        const double spin = each % 2 == 0 ? 7 : -9;
        const double size = 0.55 + 0.5 * (each * 3 % 4) / 3.0;
        _stage->addChild(shard);
        shard->setScale(size, size);
        _timeline.add(GameTween::fromTo(0, 1, FLIGHT), [=](double way) {
            // Up is negative. The fall grows with the square of the way, so it overtakes the rise
            // late: shard 7 has gone up by 174 and down by 190 at the end, 16 below its start.
            shard->setPosition(-std::cos(angle) * reach * way, -std::sin(angle) * reach * way + FALL * way * way);
            shard->setAngle(spin * way);
            // Stays opaque for the first two thirds of the flight, then fades to nothing.
            shard->setAlpha(std::min(1.0, 3 * (1 - way)));
        });
    }
}

}  // namespace client::piggybank
