/*
 * Shows the player's coins and progress to the next level, and rolls both towards their new values
 * instead of jumping. Updates of the two balances start tweens, and tick advances them. XP that
 * passes a level fills the bar one level at a time: startFill sets a segment, xptick runs it,
 * rollOver takes the filled level off, and settle writes the remainder back to the player's data.
 * Until settle, _xp still holds the XP of the levels already rolled over, and _rolledXp keeps
 * count of it.
 */
#include "main/ui/panels/hud/BalanceXpPanel.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/hud/Experience.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "platform/window/NativeStage.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::panels::hud {

namespace {

constexpr double PANEL_WIDTH = 190;
constexpr double ART_SCALE = PANEL_WIDTH / 703;  // the places below are pixels of the background
constexpr double PANEL_HEIGHT = 197 * ART_SCALE;
constexpr double BAR_WIDTH = 458 * ART_SCALE;

constexpr double COUNT_UP_SECONDS = 0.9;
constexpr double COUNT_DOWN_SECONDS = 0.01;
constexpr double SEGMENT_SECONDS = 1;

std::shared_ptr<UIQuad> createPanelQuad(const std::string& textureId) {
    return create<UIQuad>(GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId(textureId)));
}

std::shared_ptr<UIQuad> createBar(const std::string& textureId) {
    const auto bar = createPanelQuad(textureId);
    bar->setIgnoreSize();
    bar->setFixedSize(BAR_WIDTH, 58 * ART_SCALE);
    bar->attachLeft(219 * ART_SCALE);
    bar->attachTop(118 * ART_SCALE);
    return bar;
}

}  // namespace

BalanceXpPanel::BalanceXpPanel(std::shared_ptr<TextureGroup> textureGroup, const IThemeTextFactory& textFactory,
                               bool enableXpHandler)
    : UIBox(nullptr, "BalanceXpPanel"),
      _textureGroup(std::move(textureGroup)),
      _textFactory(textFactory),
      _enableXpHandler(enableXpHandler),
      _coins(Core::userData->getPlayerData().getCoins()),
      _xp(Core::userData->getPlayerData().getXp()) {}

void BalanceXpPanel::setUp() {
    const auto background = createPanelQuad("panels.hud.BalanceXpElement");
    background->setFixedSize(PANEL_WIDTH, PANEL_HEIGHT);
    _coinsIconBox = create<UIBox>();
    _coinsIconBox->attachLeft(15);  // the middle of the coin
    _coinsIconBox->attachTop(14);
    _coinsText = createText(TextStyleIDs::BALANCE_XP_PANEL_COINS_TEXT);
    _coinsText->id = "Balance";
    _coinsText->attachLeft(106.8 * ART_SCALE);
    _coinsText->attachTop(-2.2 * ART_SCALE);
    _xpLevelText = createText(TextStyleIDs::BALANCE_XP_PANEL_XP_TEXT);
    _xpLevelText->id = "Level";
    _xpLevelText->attachCenterH(-196 * ART_SCALE);
    _xpLevelText->attachCenterV(44.3 * ART_SCALE);
    _ghostXpQuad = createBar("panels.hud.GhostXpBarTexture");
    _xpQuad = createBar("panels.hud.XpBarTexture");

    const auto face =  // pictures first: each text between them would cost a draw call more
        with(create<UIBox>(), {background, _coinsIconBox, _ghostXpQuad, _xpQuad, _coinsText, _xpLevelText});
    face->attachBottom(-1);
    addChild(face);
    createToolTip();
    _levelupDingSfx = create<SoundItem>(*Core::sfxEngine, vq::sfx::LevelUpDingS.create(), 0.9, 1, 0.2);

    showCoins(_coins->get());
    reset();
    // Listening starts after the first display, so that the opening values appear without
    // counting.
    _coins->signalUpdated().add(this, &BalanceXpPanel::coinsH);
    // Without the handler the XP part changes only through reset.
    if (_enableXpHandler) _xp->signalUpdated().add(this, &BalanceXpPanel::xpH);
}

IThemeTextFactory::Text BalanceXpPanel::createText(std::string_view id) const {
    const auto text = _textFactory.produceText(
        _textureGroup, "0",
        {.mode = TextMode::UNDEFINED, .contexts = {StyleContextTypes::BALANCEXP}, .id = id, .dynamic = true});
    text->setIgnoreSize();
    return text;
}

void BalanceXpPanel::createToolTip() {
    using tip::mousetip::MouseTipItem;
    const auto anchor = create<UIBox>();
    anchor->attachCenterH();
    anchor->attachCenterV(-30);
    addChild(anchor);
    const MouseTipItem::Options options{.direction = MouseTipItem::TOP,
                                        .hitDisplay = getContainer(),
                                        .activateSignal = &_signalActivateBubble,
                                        .deactivateSignal = &_signalDeactivateBubble,
                                        .textWidth = 340,
                                        .autoDeactivate = true};
    _xpToolTip = Gui::mouseTip->addMouseTip(create<MouseTipItem>("", anchor, options));
    getContainer()->signalTouch.add(this, &BalanceXpPanel::touchH);
    // Ahead of the layer of the tooltips, which closes the bubble at any press.
    Core::stage->signalEveryPointer.add(this,
                                        [this](const platform::window::PointerEvent& event) {
                                            // What counts is whether the bubble was open at the
                                            // press: by the time of the click in touchH the
                                            // tooltip layer has closed it. A quick second click
                                            // after opening is not taken as a wish to close.
                                            if (event.kind == platform::window::PointerEvent::DOWN) {
                                                _toolTipVisible =
                                                    _xpToolTip->isOpen() && !event.isSecondClickSince(_toolTipOpenedAt);
                                            }
                                        },
                                        {.top = true});
}

void BalanceXpPanel::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    if (_toolTipVisible) {
        Core::gpuStage->ignoreSecondClick();  // it would open it again
        return _signalDeactivateBubble.dispatch();
    }
    _toolTipOpenedAt = platform::Clock::now();
    _signalActivateBubble.dispatch();
}

void BalanceXpPanel::tick(double dt) {
    if (_coinsFillTween) {
        _coinsFillTween->tick(dt);
        const bool isComplete = _coinsFillTween->isComplete();
        showCoins(isComplete ? _coins->get() : _coinsFillTween->getValue());
        if (isComplete) _coinsFillTween.reset();
    }
    xptick(dt);
}

void BalanceXpPanel::coinsH() {
    const double balance = _coins->get();
    // A count under way goes on from the number it has reached. Losses take 0.01 s, which is as
    // good as at once.
    const double start = _coinsFillTween ? _coinsFillTween->getValue() : _shownCoins;
    _coinsFillTween = GameTween::fromTo(start, balance, balance > start ? COUNT_UP_SECONDS : COUNT_DOWN_SECONDS);
}

void BalanceXpPanel::showCoins(double coins) {
    const double whole = std::round(coins);
    // Fractions of a coin don't redraw the text: 10.2 and 10.4 both round to 10.
    if (whole == std::exchange(_shownCoins, whole)) return;
    _coinsText->setText(Core::localString->calculateCurrency(whole, false, true));
}

void BalanceXpPanel::reset() {
    _xpFillTween.reset();
    _pendingXp = _rolledXp = 0;
    Experience::catchUp();
    _level = Experience::level();
    _levelXpRequired = Experience::span(_level);
    _oldXp = _newXp = _xp->get();
    _xpLevelText->setText(std::to_string(_level));
    showXp(*_xpQuad, _newXp);
    _ghostXpQuad->alpha(0);
    updateToolTip();
}

void BalanceXpPanel::xpH() {
    // The write-back in settle may change _xp and so call this again.
    if (_isWritingBack) return;
    // With 1000 XP to the level, a rise from 900 to 1200 gives 1200 pending. The bar fills to 1000
    // and rolls over, which leaves 200 pending and 1000 in _rolledXp; if _xp then grows to 1250,
    // this line gives 250.
    _pendingXp = _xp->get() - _rolledXp;
    Log::debug(this, "_pendingXp", _pendingXp);
    startFill();
    xptick(0);
}

void BalanceXpPanel::startFill() {
    // A segment stops at the end of the level. The ghost bar jumps to that goal while the real one
    // catches up.
    _newXp = std::min(_pendingXp, _levelXpRequired);
    showXp(*_ghostXpQuad, _newXp);
    _ghostXpQuad->alpha(1);
    _xpFillTween = GameTween::fromTo(_oldXp, _newXp, SEGMENT_SECONDS);
}

void BalanceXpPanel::xptick(double dt) {
    if (!_xpFillTween) return;
    _xpFillTween->tick(dt);
    showXp(*_xpQuad, _xpFillTween->getValue());
    if (!_xpFillTween->isComplete()) return;
    if (_newXp >= _levelXpRequired) {
        // The finished tween stays, so each tick asks again; nothing is written back meanwhile.
        if (!Experience::canPass(_level)) return;  // full, until the reply has come
        rollOver();
        _levelupDingSfx->play();
        // With nothing pending, the new level starts empty and settles at once.
        if (_pendingXp > 0) return startFill();
    }
    settle();
}

// Ends the XP animation at once: later updates are no longer heard, and a fill under way is
// resolved without further ticks. If a level may not be passed yet, its surplus stays in _newXp
// and is written back with it.
void BalanceXpPanel::finishXp() {
    _xp->signalUpdated().remove(this, &BalanceXpPanel::xpH);
    if (!_xpFillTween) return;
    while (_pendingXp >= _levelXpRequired && Experience::canPass(_level)) rollOver();
    _newXp = _pendingXp;
    settle();
}

void BalanceXpPanel::rollOver() {
    _level = std::min(_level + 1, PlayerData::MAX_XP_LEVEL);
    // This line and the next need the span of the level just filled, so they come before
    // _levelXpRequired is replaced.
    _pendingXp -= _levelXpRequired;
    _rolledXp += _levelXpRequired;
    _oldXp = _newXp = 0;
    _levelXpRequired = Experience::span(_level);
    _xpLevelText->setText(std::to_string(_level));
}

void BalanceXpPanel::settle() {
    _xpFillTween.reset();
    // Cleared before the write-back, after which _xp is to hold just the progress within the
    // level.
    _pendingXp = _rolledXp = 0;
    _oldXp = _newXp;
    _ghostXpQuad->alpha(0);
    showXp(*_xpQuad, _newXp);
    updateToolTip();

    // Listeners to the write-back may let go of the panel, and the flag is still to be reset after
    // it.
    const Hold hold(*this);
    _isWritingBack = true;
    Experience::writeBack(_newXp, _levelXpRequired);
    _isWritingBack = false;
}

// The quad alone: a bar takes no room, so there is nothing to lay out.
void BalanceXpPanel::showXp(UIQuad& bar, double xp) const {
    // 250 of 1000 XP gives a quarter of the bar, about 31 units. The width stays at 1 or more even
    // at 0 XP, and a surplus does not widen the bar past its end.
    const double fraction = std::clamp(xp / _levelXpRequired, 0.0, 1.0);
    bar.getQuad().setDimensions(std::max(BAR_WIDTH * fraction, 1.0), bar.getHeight());
}

void BalanceXpPanel::updateToolTip() {
    _xpToolTip->setMessage(Experience::describeNextLevel(
        "{xp} XP required\nto reach level {level}\n\nRewards: {coins} coins  +{vip} VIP", _level, _newXp));
}

}  // namespace client::ui::panels::hud
