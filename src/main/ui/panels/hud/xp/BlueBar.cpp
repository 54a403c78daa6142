/*
 * Draws the blue bar from a fill picture, three particle effects inside the fill and twinkles on
 * the star. gotoPercentage moves the mask and the surface stars together, while tick drives the
 * effects. An increase and the panel's glow share one sparkle, which startIncrease and
 * stopIncrease switch on and off.
 */
#include "main/ui/panels/hud/xp/BlueBar.h"

namespace client::ui::panels::hud::xp {

namespace {

constexpr double FILL_WIDTH = 20;
constexpr double FILL_HEIGHT = 88;

}  // namespace

BlueBar::BlueBar(std::shared_ptr<TextureGroup> textureGroup)
    : XpBarSkin(std::move(textureGroup), "blue", 0x0F3568),
      _stars(*_textureGroup, {.width = FILL_WIDTH, .height = FILL_HEIGHT, .scaleIndex = 0.25}),
      _risingStars(*_textureGroup,
                   {.width = FILL_WIDTH, .height = FILL_HEIGHT - 170, .scaleIndex = 0.5, .gravityY = -1.5}),
      _movingStars(*_textureGroup, {.width = FILL_WIDTH, .height = 3, .scaleIndex = 0.35}),
      _starArray(*_textureGroup) {}

void BlueBar::setUp() {
    XpBarSkin::setUp();
    _fill->addChild(createQuad("XPFillA"));
    for (const auto* effect : {&_stars, &_risingStars, &_movingStars}) {
        // The rising stars are placed at y 44, the other two at -44. gotoPercentage later gives
        // _movingStars its own y.
        effect->getDisplay()->setPosition(-FILL_WIDTH / 2, (effect == &_risingStars ? 1 : -1) * FILL_HEIGHT / 2);
        _fill->addChild(effect->getDisplay());
    }
    _starArray.getDisplay()->setY(STAR_Y);
    getContainer()->addChild(_starArray.getDisplay());
}

void BlueBar::gotoPercentage(double fraction) {
    // The mask moves down as the fraction falls: 1 gives 0 and 0.25 gives 66, with the surface
    // stars 47 above that.
    const double y = FILL_HEIGHT * (1 - fraction);
    _mask->setY(y);
    _movingStars.getDisplay()->setY(y - 47);
    _movingStars.getDisplay()->setVisible(fraction > 0.03);
}

void BlueBar::startIncrease() {
    // A call during a running sparkle changes nothing; the effects start again only after
    // stopIncrease.
    if (std::exchange(_isSparkling, true)) return;
    _stars.start(150);
    _risingStars.start(25, 0.1);
    _movingStars.start(25, 0.1);
    _starArray.start();
}

void BlueBar::stopIncrease() {
    _isSparkling = false;
    for (auto* effect : {&_stars, &_risingStars, &_movingStars}) effect->finish();
    _starArray.finish();
}

void BlueBar::toggleXpPanelView(bool on) {
    XpBarSkin::toggleXpPanelView(on);
    on ? startIncrease() : stopIncrease();
}

void BlueBar::tick(double dt) {
    XpBarSkin::tick(dt);
    for (auto* effect : {&_stars, &_risingStars, &_movingStars}) effect->tick(dt);
    _starArray.tick(dt);
}

}  // namespace client::ui::panels::hud::xp
