/*
 * Plays the opening of a box on two timelines. _motion carries the box through fall, approach,
 * squeeze and spring, and the calls between those steps add the counter, lift the lid and dispatch
 * the signals. _glow runs the light on its own, so it can start afresh without touching the
 * movement. The owner has to call tick for anything to move, answers openChestSignal with
 * showNextItem, and may call hop only once introAnimationCompleteSignal has come, because hop
 * clears _motion. _itemsLeft decides whether light and sparks go on.
 */
#include "main/chests/views/ChestOpenAnimation.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::views {

using ui::components::Glow, ui::components::ChestGlowParticleEngine2d;

namespace {

constexpr int PARTICLES = 30;  // of each kind
constexpr Glow BOX_SPARKS{.growth = 0.18,
                          .largest = 0.2,
                          .smallest = 0.06,
                          .reach = {15, 17.5},
                          .start = {0, 5},
                          .gravity = -15,
                          .spin = 50,
                          .damping = {1, 1},
                          .push = {0, -7.5}};
constexpr Glow COINS{.growth = 0.55,
                     .largest = 0.4,
                     .smallest = 0.2,
                     .reach = {230, 90},
                     .start = {0, 0},
                     .gravity = 640,
                     .spin = 6,
                     .damping = {1, 1},
                     .push = {0, -340}};
constexpr int COINS_AT_OPENING = 30;
constexpr int COINS_WITH_THING = 8;
constexpr int COINS_WITH_COINS = 40;

constexpr double START_Y = -250;
constexpr double SMALL = 0.3;
// The spring tween runs from 0 to this same value, so that it undoes the squeeze exactly.
constexpr double SQUEEZE = 0.15;
constexpr double HOP = 10;
constexpr double SHADOW_RISE = 12;

// The line on which it comes to stand, below the middle of the screen.
double restingLine() {
    return Core::screenHeight / 2 - 42;
}
double landingLine() {
    return restingLine() - 17;
}

std::shared_ptr<UIQuad> standing(const IThemeHelper& theme, const std::string& picture, std::string_view style) {
    const auto quad = theme.picture(picture, style);
    // Fixed at its foot, the picture keeps standing on the ground while place scales it.
    quad->attachBottom();
    return quad;
}

}  // namespace

ChestOpenAnimation::ChestOpenAnimation(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                       std::string boxType, int items)
    : _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _boxType(std::move(boxType)),
      _itemsLeft(items),
      _closed(standing(theme, "chests." + _boxType, UIObjectIDs::CHEST_OPEN_DIALOG_CHEST_CLOSED_UIQUAD)),
      _opened(standing(theme, "chests." + _boxType + "Opened", UIObjectIDs::CHEST_OPEN_DIALOG_CHEST_OPENED_UIQUAD)),
      _light(standing(theme, "dialogs.chestOpen.chestOpenGlow", UIObjectIDs::CHEST_OPEN_DIALOG_STARBURST_UIQUAD)) {}

void ChestOpenAnimation::setUp() {
    setFixedSize(0, 0);
    _box->setFixedSize(0, 0);
    _shadow->setFixedSize(0, 0);
    // Order of drawing: the shadow lies under the box, and the light behind both pictures of it.
    with(sharedFrom(this),
         {with(_shadow, {_theme.picture("dialogs.chestOpen.shadow")}), with(_box, {_light, _closed, _opened})});
    for (std::size_t kind = 0; kind < _sparks.size(); ++kind) {
        const char* const picture = kind == 0 ? "dialogs.chestOpen.particleSphere" : "dialogs.chestOpen.particleStar";
        _sparks[kind] = create<ChestGlowParticleEngine2d>(BOX_SPARKS, Gui::guiTextureGroup->getTextureId(picture));
        _sparks[kind]->setPosition(0, restingLine() - 110);
        getContainer()->addChild(_sparks[kind]);
    }
    _coins = create<ChestGlowParticleEngine2d>(COINS, Gui::guiTextureGroup->getTextureId("shop.Coin"));
    _coins->setPosition(0, restingLine() - 120);
    getContainer()->addChild(_coins);
    _opened->setVisible(false);
    _light->alpha(0);
    _box->alpha(0);
    _shadow->alpha(0);
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxLandOpenS);

    // Half way down, on a screen 600 high, the box is at -4.5 with a scale of 0.15. It is fully
    // visible by then, and only from there on does the shadow begin to show.
    const auto fall = [this](double way) {
        place(START_Y + (landingLine() - START_Y) * way, SMALL * way, SMALL * way);
        _box->alpha(std::min(2 * way, 1.0));
        _shadow->alpha(std::max(2 * way - 1, 0.0));
    };
    // The box grows from 0.3 to full size while it slides down to the resting line. The 17 has to
    // match the one in landingLine, or the box would jump when the squeeze starts.
    const auto approach = [this](double way) {
        const double size = SMALL + (1 - SMALL) * way;
        place(landingLine() + 17 * way, size, size);
    };
    // It ends 1.15 wide and 0.85 high, which is where spring takes over.
    const auto squeeze = [this](double way) { place(restingLine(), 1 + SQUEEZE * way, 1 - SQUEEZE * way); };
    // way runs from 0 to 0.15. The height climbs to 90 at 0.05 and is back at 0 at 0.15, while
    // both scales return to 1. outBounce falls back before it settles, which gives the smaller
    // hops: at its first dip, to three quarters, way is 0.1125 and the box is 33.75 up.
    const auto spring = [this](double way) {
        constexpr double TOP = SQUEEZE / 3;
        const double height = 90 * (way < TOP ? way / TOP : 1 - (way - TOP) / (SQUEEZE - TOP));
        place(restingLine() - height, 1 + SQUEEZE - way, 1 - SQUEEZE + way);
    };
    // The tweens last 0.3, 0.2, 0.2 and 0.6, so the lid opens 0.7 after the start and the intro is
    // complete after 1.3.
    _motion.add(GameTween::fromTo(0, 1, 0.3), fall)
        .add(GameTween::fromTo(0, 1, 0.2), approach)
        .call(this, &ChestOpenAnimation::squeezeH)
        .add(GameTween::fromTo(0, 1, 0.2, TweenFcn::outSine), squeeze)
        .call(this, &ChestOpenAnimation::openH)
        .add(GameTween::fromTo(0, SQUEEZE, 0.6, TweenFcn::outBounce), spring)
        .call(this, [this] { introAnimationCompleteSignal.dispatch(); });
}

void ChestOpenAnimation::place(double y, double scaleX, double scaleY) {
    // The shadow stays on the ground and shrinks as the box rises. Above the middle y is negative,
    // and the clamp holds the factor at 0.2.
    const double nearness = std::clamp(y / restingLine(), 0.2, 1.0);
    _box->setOffset(0, y);
    _box->setScale(scaleX, scaleY);
    _shadow->setOffset(0, restingLine() - SHADOW_RISE);
    _shadow->setScale(scaleX * nearness, scaleY * nearness);
}

void ChestOpenAnimation::squeezeH() {
    Log::debug(this, "ChestOpenAnimation::createItemCounter amount: ", _itemsLeft);
    // These two kinds go without a counter, so _counter stays null and its users have to test it.
    if (_boxType == ChestTypes::FREE || _boxType == ChestTypes::DAILY) return;
    _counter = _theme.styled(create<ChestLootItemCounter>(_itemsLeft, _textureGroup, _theme),
                             UIObjectIDs::CHEST_OPEN_DIALOG_ITEM_COUNTER_UIBOX);
    addChild(_counter);
}

void ChestOpenAnimation::openH() {
    // Flag, pictures and light are set before the dispatch, because a listener may call
    // showNextItem at once, which starts the light again with the new count.
    _isOpen = true;
    _closed->setVisible(false);
    _opened->setVisible(true);
    for (const auto& sparks : _sparks) sparks->emit(PARTICLES);
    _coins->emit(COINS_AT_OPENING);
    shine();
    openChestSignal.dispatch();
}

// It flares up, and then breathes while there is something in the box.
void ChestOpenAnimation::shine() {
    // Clearing also ends the endless breathing of the round before. With nothing left the light
    // stays dark.
    _glow.clear();
    _light->alpha(0);
    if (_itemsLeft == 0) return;
    _glow.add(GameTween::fromTo(0, 1, 1, TweenFcn::outBounce), [this](double alpha) { _light->alpha(alpha); })
        .call(this, &ChestOpenAnimation::breathe);
}

void ChestOpenAnimation::breathe() {
    const auto show = [this](double alpha) { _light->alpha(alpha); };
    // The last step queues the next round when it is reached, so this goes on until shine clears
    // the row.
    _glow.add(GameTween::fromTo(1, 0.5, 1, TweenFcn::outSine), show)
        .add(GameTween::fromTo(0.5, 1, 1, TweenFcn::inSine), show)
        .call(this, &ChestOpenAnimation::breathe);
}

void ChestOpenAnimation::hop() {
    const auto leap = [this](double height) { place(restingLine() - height, 1, 1); };
    constexpr double LEG = 0.05;
    // A hop that is still running is dropped, and the new one starts from the ground. The legs go
    // 0 to 10, 10 to 0, 0 to 5 and 5 to 0, which takes 0.2 in all.
    _motion.clear();
    auto& row = _motion.add(GameTween::fromTo(0, HOP, LEG, TweenFcn::outSine), leap);
    for (const auto& [from, to] : {std::pair{HOP, 0.0}, {0.0, HOP / 2}, {HOP / 2, 0.0}}) {
        row.add(GameTween::fromTo(from, to, LEG, TweenFcn::outSine), leap);
    }
}

void ChestOpenAnimation::showNextItem(int itemsLeft, bool isCoins) {
    // Set first, since shine reads it: with the last thing out, the light goes off.
    _itemsLeft = itemsLeft;
    _coins->emit(isCoins ? COINS_WITH_COINS : COINS_WITH_THING);
    if (_counter) _counter->pulse();
    shine();
}

void ChestOpenAnimation::tick(double dt) {
    // The timelines below dispatch signals whose listeners may let go of this object; the hold
    // lasts until the tick is over.
    const Hold hold(*this);
    if (_counter) _counter->tick(dt);
    _glow.tick(dt);
    if (_isOpen) tickSparks(dt);
    _motion.tick(dt);
}

void ChestOpenAnimation::tickSparks(double dt) {
    _coins->tick(dt);
    for (const auto& sparks : _sparks) {
        // While things are left, each kind is topped up to 30. After that the living sparks play
        // out and no new ones come.
        if (_itemsLeft > 0 && sparks->size() < PARTICLES) sparks->emit();
        sparks->tick(dt);
    }
}

}  // namespace client::chests::views
