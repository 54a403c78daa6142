/*
 * Keeps the experience bar in step with the player's experience. A change reaches xpH, which
 * starts a fill; tickFill moves the bar and passes levels one at a time, and settle ends the run
 * and writes the remainder back. _rolledXp holds the experience of the levels passed in this run,
 * and is subtracted from _xp until settle clears it. Both skins get the same progress and level,
 * so the booster's signals can fade from one to the other during a fill.
 */
#include "main/ui/panels/hud/xp/XpBarComponent.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/hud/Experience.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "vq/sfx/Sounds.h"
#include "zel/convert/TimeConvert.h"

namespace client::ui::panels::hud::xp {

namespace {

constexpr double FILL_SECONDS = 0.9;
constexpr double LEAST_AUDIBLE_RISE = 0.1;  // of a level
constexpr double SKIN_FADE_SECONDS = 0.5;
constexpr double BLINK_SECONDS = 0.5;
constexpr double BAR_PAN = -0.5;

}  // namespace

XpBarComponent::XpBarComponent(std::shared_ptr<TextureGroup> textureGroup, MultiXpManager& booster)
    : UIBox(nullptr, "XpBar"),
      _booster(booster),
      _xp(Core::userData->getPlayerData().getXp()),
      _level(Experience::level()),
      _levelXpMax(Experience::span(_level)),
      _blueBar(create<BlueBar>(textureGroup)),
      _redBar(create<RedBar>(textureGroup)) {}

void XpBarComponent::setUp() {
    _levelupDingSfx = create<SoundItem>(*Core::sfxEngine, vq::sfx::LevelUpDingS.create(), 0.9, 1, BAR_PAN);
    _riseSfx = create<SoundItem>(*Core::sfxEngine, vq::sfx::RiseS.create(), 5, 1, BAR_PAN);
    _fireExplodeAtlas =
        create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("panels.hud.xp.DXPFireExplodeA"), false);
    _fireExplodeAtlas->setVisible(false);
    _fireExplodeAtlas->setFrameCallback(_fireExplodeAtlas->getFrameCount() - 1, this,
                                        [this] { _fireExplodeAtlas->setVisible(false); });
    addChild(with(_scaledBox, {_blueBar, _redBar, create<UIBox>(_fireExplodeAtlas)}));
    showSkin(_booster.isMultiXpActive());
    // Creates the red bar's time text, which tickBoosterTime writes to, as createToolTip creates
    // the tip that showLevel writes to. Both must come before those uses.
    setXPScaleFactor(1);
    createToolTip();
    showXp(_xp->get());
    showLevel();

    _xp->signalUpdated().add(this, &XpBarComponent::xpH);
    Gui::iconSwarm->signalCloseToBar.add(this, [this] { _redBar->startStarGlow(); });
    _booster.signalMultiXpIncreased.add(this, [this] { setStateAnim(true); });
    _booster.signalMultiXpExpired.add(this, [this] { setStateAnim(false); });
}

void XpBarComponent::createToolTip() {
    using tip::mousetip::MouseTipItem;
    const auto anchor = create<UIBox>();
    anchor->attachCenterH(60);
    anchor->attachCenterV(-63);
    addChild(anchor);
    const MouseTipItem::Options options{.direction = MouseTipItem::RIGHT,
                                        .hitDisplay = getContainer(),
                                        .activateSignal = &_signalActivateBubble,
                                        .textWidth = 250,
                                        .autoDeactivate = true};
    _xpToolTip = Gui::mouseTip->addMouseTip(create<MouseTipItem>("", anchor, options));
    getContainer()->signalTouch.add(this, &XpBarComponent::touchH);
}

void XpBarComponent::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    _signalActivateBubble.dispatch();
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMenuSlideOpen);
    // Both skins are told, also the hidden one, so that no glow is left on it for the next switch.
    for (XpBarSkin* skin : skins()) skin->toggleXpPanelView(false);
}

void XpBarComponent::doubleButtonClickedH() {
    Dialog::openMultiXpBuyDialog();
}

void XpBarComponent::setXPScaleFactor(double value) {
    _xpScaleFactor = value;
    getContainer()->setTounchBounds(Rectangle{0, -100 * value, 70 * value, 150 * value});
    _scaledBox->setScale(value, value);
    // 35 is half the touch width of 70: at a value of 2 the touch area spans 0 to 140 and the box
    // is offset by 70.
    _scaledBox->setOffset(35 * value, 0);
    for (XpBarSkin* skin : skins()) skin->setTextScale(value);
}

void XpBarComponent::tick(double dt) {
    if (_fillTween) tickFill(dt);
    if (_barAlphaTween) tickSkinSwitch(dt);
    tickBoosterTime(dt);
    if (_fireExplodeAtlas->getVisible()) _fireExplodeAtlas->tick(dt);
    for (XpBarSkin* skin : skins()) skin->tick(dt);
}

void XpBarComponent::xpH() {
    const double xp = _xp->get() - _rolledXp;
    // With 30 shown and no fill running, a change to 30 is only redrawn, while 50 starts a fill.
    // During a fill each change starts a new tween from the value now shown.
    if (xp <= _displayXp && xp < _levelXpMax && !_fillTween) return showXp(xp);  // as after its own write-back
    for (XpBarSkin* skin : skins()) skin->startIncrease();
    fillNextSegment();
}

void XpBarComponent::fillNextSegment() {
    // One tween covers at most the rest of one level. With 80 shown of 100 and _xp at 130 it runs
    // to 100; tickFill then starts another from 0 to the remaining 30.
    const double target = std::min(_xp->get() - _rolledXp, _levelXpMax);
    _fillTween = GameTween::fromTo(_displayXp, target, FILL_SECONDS);
    // Measured as a share of the level: from 80 to 88 of 100 is 0.08 and stays silent.
    if ((target - _displayXp) / _levelXpMax > LEAST_AUDIBLE_RISE) _riseSfx->play();
}

void XpBarComponent::tickFill(double dt) {
    _fillTween->tick(dt);
    showXp(_fillTween->getValue());
    if (!_fillTween->isComplete()) return;
    if (_xp->get() - _rolledXp >= _levelXpMax) {
        // The completed tween is kept, so this test runs again on each tick. Nothing is settled or
        // written back until the level can be passed.
        if (!Experience::canPass(_level)) return;  // full, until the reply has come
        // The old level's span is added before _levelXpMax is replaced by that of the next level;
        // the other way round, the remainder would be wrong.
        _rolledXp += _levelXpMax;
        _level = std::min(_level + 1, PlayerData::MAX_XP_LEVEL);
        _levelXpMax = Experience::span(_level);
        showXp(0);
        for (XpBarSkin* skin : skins()) skin->doLevelupAnim();
        showLevel();
        _levelupDingSfx->play();
        // Experience beyond the passed level fills the next one. At exactly 100 of 100 nothing is
        // left, and the run settles with an empty bar.
        if (_xp->get() > _rolledXp) return fillNextSegment();
    }
    settle();
}

void XpBarComponent::settle() {
    // The tween and _rolledXp are both cleared before writeBack. An update signal from it then
    // finds no fill running and nothing to subtract, and xpH merely redraws.
    _fillTween.reset();
    _riseSfx->stop();
    for (XpBarSkin* skin : skins()) skin->stopIncrease();
    showXp(_xp->get() - std::exchange(_rolledXp, 0));
    showLevel();
    Experience::writeBack(_displayXp, _levelXpMax);
}

void XpBarComponent::showXp(double xp) {
    _displayXp = xp;
    for (XpBarSkin* skin : skins()) skin->gotoPercentage(std::clamp(xp / _levelXpMax, 0.0, 1.0));
}

void XpBarComponent::showLevel() {
    for (XpBarSkin* skin : skins()) skin->setLevelText(_level);
    _xpToolTip->setMessage(Experience::describeNextLevel(
        "{xp} XP required for level {level}\nRewards: {coins} coins  +{vip} VIP", _level, _displayXp));
}

void XpBarComponent::setStateAnim(bool toRed) {
    // During a fade both skins are visible, so the fade's end value tells which one is on its way
    // in. A call for that same skin leaves the fade alone, but still plays the sound and ends the
    // glow.
    const bool isRed = _barAlphaTween ? _barAlphaTween->getEndValue() == 1 : _redBar->getVisible();
    if (toRed != isRed) {
        _barAlphaTween = GameTween::fromTo(isRed, toRed, SKIN_FADE_SECONDS);
        for (XpBarSkin* skin : skins()) skin->setVisible(true);
        _redBar->alpha(isRed);
        _fireExplodeAtlas->setVisible(toRed);
        _fireExplodeAtlas->gotoAndPlay(0);
        if (toRed) _redBar->animateXPText();
    }
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMenuSlideClose);
    for (XpBarSkin* skin : skins()) skin->toggleXpPanelView(false);
}

void XpBarComponent::tickSkinSwitch(double dt) {
    _barAlphaTween->tick(dt);
    _redBar->alpha(_barAlphaTween->getValue());
    // The tween is emptied as its end value is read, so the fade is over by the time one skin is
    // hidden.
    if (_barAlphaTween->isComplete()) showSkin(std::exchange(_barAlphaTween, std::nullopt)->getEndValue() == 1);
}

void XpBarComponent::showSkin(bool red) {
    _redBar->setVisible(red);
    _blueBar->setVisible(!red);
}

// Works once every half second, flipping _collon for the formatter each time. Time that has run
// out is tested before the pause, so the text is cleared even then; a paused booster with time
// left keeps the text it last showed.
void XpBarComponent::tickBoosterTime(double dt) {
    _blink.tick(dt);
    if (!_blink.isComplete()) return;
    _blink = TickDelay(BLINK_SECONDS);
    _collon = !_collon;
    const double seconds = _booster.getSecondsRemaining();
    if (seconds <= 0) return _redBar->SetMultiXpText("");
    if (!_booster.isPaused()) _redBar->SetMultiXpText(zel::convert::TimeConvert::formatTimeXpBar(seconds, _collon));
}

}  // namespace client::ui::panels::hud::xp
