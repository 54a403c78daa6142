/*
 * Fills the red bar with fire from two flame animations that take turns. burn shows one and hides
 * the other: startIncrease plays _grow, whose last frame hands back to _loop. setTextScale creates
 * the time text, so it must run before SetMultiXpText.
 */
#include "main/ui/panels/hud/xp/RedBar.h"

namespace client::ui::panels::hud::xp {

void RedBar::setUp() {
    XpBarSkin::setUp();
    _fill->addChild(_loop = createAnimation("XpLoopA", true));
    _fill->addChild(_grow = createAnimation("XpGrowA", true));
    _grow->setFrameCallback(_grow->getFrameCount() - 1, this, [this] { burn(_loop); });
    burn(_loop);

    _explosion = createAnimation("XpStarExplodeA", false);
    _explosion->setVisible(false);
    _explosion->setFrameCallback(_explosion->getFrameCount() - 1, this, [this] { _explosion->setVisible(false); });
    const auto explosionBox = create<UIBox>(_explosion);
    explosionBox->attachCenterV(STAR_Y);
    addChild(explosionBox, 1);  // under the level
    _timeBox = addTextBox(60);
}

void RedBar::burn(const std::shared_ptr<AtlasAnimation2d>& flame) {
    _loop->setVisible(flame == _loop);
    _grow->setVisible(flame == _grow);
    flame->gotoAndPlay(0);
}

void RedBar::gotoPercentage(double fraction) {
    // A fuller bar means a smaller y: 0 gives 101, 0.5 gives 52.425 and 1 gives 3.85. Both flames
    // are moved, so that a change between them keeps the height.
    const double y = std::lerp(101, 3.85, fraction);
    _loop->setY(y);
    _grow->setY(y);
}

void RedBar::doLevelupAnim() {
    XpBarSkin::doLevelupAnim();
    _explosion->setVisible(true);
    _explosion->gotoAndPlay(0);
}

void RedBar::setTextScale(double scale) {
    XpBarSkin::setTextScale(scale);
    _timeText = drawText(*_timeBox, 20, scale);
}

void RedBar::tick(double dt) {
    XpBarSkin::tick(dt);
    for (AtlasAnimation2d* animation : {_loop.get(), _grow.get(), _explosion.get()}) {
        if (animation->getVisible()) animation->tick(dt);
    }
    if (!_textGrowth) return;
    _textGrowth->tick(dt);
    // The scale is applied before the finished tween is dropped, so that its end value still
    // reaches the box.
    _timeBox->setScale(_textGrowth->getValue(), _textGrowth->getValue());
    if (_textGrowth->isComplete()) _textGrowth.reset();
}

}  // namespace client::ui::panels::hud::xp
