/*
 * Shows one achievement as a small sticker with a progress label, and celebrates with rays,
 * sparkles and hops once it is complete. A new record comes in through update, which shows it at
 * once or leaves that to spinFinished, depending on its type. Both end in show, which sets the
 * pictures and the label and starts or stops the celebration when completeness changes. The
 * owner's tick moves the effects and the hop.
 */
#include "main/stickers/views/HUDSticker.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "vq/sfx/Sounds.h"

namespace client::stickers::views {

using stickerapplicator::HighlightEffect;
using stickerapplicator::SunburstEffect;

namespace {

constexpr double SIZE = BaseSticker::SIZE;
constexpr double SCALE = 0.7;

}  // namespace

void HUDSticker::setUp() {
    id = "Achievement_" + _sticker->id;
    // The outer box has the reduced size that the layout around it sees. The body inside is laid
    // out at full size and then scaled down.
    setFixedSize(SIZE * SCALE, SIZE * SCALE);

    _progress =
        create<benefit::ProgressIndicator>(_theme, "stickers.ProgressIndicator", "stickers.ProgressIndicatorOutline");
    _text = _theme.text(_textureGroup, "", TextStyleIDs::STICKER_LABEL_TEXT);
    _label = _theme.styled(with(create<UIBox>(), {_theme.picture("stickers.LabelBg"), _progress, _text}),
                           UIObjectIDs::STICKER_LABEL);
    _label->setVisible(false);
    _shadow = _theme.picture("stickers.OutlineDropshadow");
    _glow = _theme.picture("stickers.stickerGlow");
    for (const auto& halo : {_shadow, _glow}) halo->setIgnoreSize();
    _checkMark = _theme.picture("stickers.AchievementTick");
    _checkMark->attachRight(-4);
    _checkMark->attachBottom(-4);

    _body = with(create<UIBox>(),
                 {_shadow, create<BaseSticker>(_sticker, _textureGroup, _theme), _label, _glow, _checkMark});
    _body->setFixedSize(SIZE, SIZE);
    _body->setScale(SCALE, SCALE);
    _body->attachLeft();
    _body->attachTop();
    addChild(_body);

    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, &HUDSticker::touchH);
    addTip();
    // Needs all the parts made above. A sticker that is already complete starts its celebration
    // here, whatever its type.
    show();
}

void HUDSticker::addTip() {
    using ui::panels::tip::mousetip::MouseTipItem;
    constexpr double WIDTH = 170;
    // The text is put together once, at set-up; a later update does not change it.
    const std::string message =
        base::text::replaceAll(_sticker->infoMessage, "{machine name}", Core::localString->load("this"));
    Gui::mouseTip->addMouseTip(create<MouseTipItem>(message, sharedFrom(this),
                                                    MouseTipItem::Options{.direction = MouseTipItem::TOP,
                                                                          .activateSignal = &_signalTip,
                                                                          .textWidth = WIDTH,
                                                                          .autoDeactivate = true}));
}

void HUDSticker::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    // The tip opens only while there is something left to earn, but listeners hear of the click in
    // either case.
    if (!_sticker->achievementComplete) _signalTip.dispatch();
    signalTouched.dispatch(_sticker);
}

void HUDSticker::update(Sticker sticker) {
    // The record is replaced even if it is not shown yet, so stickerVO() may be ahead of the
    // picture until the spin ends.
    _sticker = std::move(sticker);
    if (_sticker->updateBeforeSpinComplete()) show();
}

void HUDSticker::spinFinished() {
    // The counterpart of update: an "AchievementSpin" was shown there already, an "AchievementWin"
    // has waited for this call.
    if (!_sticker->updateBeforeSpinComplete()) show();
}

void HUDSticker::show() {
    const bool isComplete = _sticker->achievementComplete;
    _shadow->setVisible(!isComplete);
    _glow->setVisible(isComplete);
    _checkMark->setVisible(isComplete);
    showLabel(isComplete ? "" : _sticker->label);
    // Only a change gets past here, so showing the same state again neither repeats the sound nor
    // restarts the hop.
    if (isComplete == _isActive) return;
    isComplete ? activate() : deactivate();
}

// A percentage fills the bar, which comes with the first per cent.
void HUDSticker::showLabel(const std::string& label) {
    // "45%" sets the bar to 45 and empties the text; "3 of 5" hides the bar and is shown as it
    // stands.
    const std::size_t sign = label.find('%');
    const bool isShare = sign != std::string::npos;
    const double percent = isShare ? base::number::fromText(label.substr(0, sign)) : 0;
    // Clamping would let NaN through, so it is replaced by 0 first.
    _progress->update(std::isnan(percent) ? 0 : std::clamp(percent, 0.0, 100.0));
    _progress->setVisible(isShare);
    _text->setText(isShare ? "" : label);
    // "0%" leaves the label as it was: hidden if nothing has shown yet, visible if it already was.
    // Without a percentage, an empty text hides it.
    _label->setVisible(isShare ? percent > 0 || _label->getVisible() : !label.empty());
}

void HUDSticker::activate() {
    constexpr int RAYS = 4;
    constexpr double RAY_SPEED = 6;
    _isActive = true;
    _hopTime = 0;
    if (_isHeard) Core::sfxEngine->playQuickSfx(vq::sfx::AchievementSignalS);
    // The effects are made at the first celebration and kept for later ones. Both are made
    // together, so checking one of them is enough.
    if (_sunburst) {
        _sunburst->start();
        return _sparkles->start();
    }
    TextureGroup& gui = IThemeHelper::globalGuiTextureGroup();
    _sunburst = create<SunburstEffect>(gui.getTextureId("particles.BurstRay"), RAYS, RAY_SPEED);
    _sparkles = create<HighlightEffect>(gui.getTextureId("particles.Sparkle"),
                                        HighlightEffect::Options{.width = SIZE, .height = SIZE});
    // As small as the sticker. The rays grow by themselves.
    const auto rays = create<Container2d>();
    rays->addChild(_sunburst);
    for (const auto& effect : {std::shared_ptr<Display2d>(rays), std::shared_ptr<Display2d>(_sparkles)}) {
        effect->setPosition(getWidth() / 2, getHeight() / 2);
        effect->setScale(SCALE, SCALE);
    }
    // Place 0 puts the rays behind the body, while the sparkles go on top of it.
    getContainer()->addChild(rays, 0);
    getContainer()->addChild(_sparkles);
}

// Called only when an active sticker stops being complete, so activate has run and both effects
// exist. The offset is reset because the sticker may be in the middle of a hop.
void HUDSticker::deactivate() {
    _isActive = false;
    _body->setOffset(0, 0);
    _sunburst->stop();
    _sparkles->stop();
}

void HUDSticker::tick(double dt) {
    // Without a first celebration there is nothing to move. Afterwards the effects get their ticks
    // even when stopped; only the hop ends with the active state.
    if (!_sunburst) return;
    _sunburst->tick(dt);
    _sparkles->tick(dt);
    if (_isActive) tickHop(dt);
}

// Each second it springs up, and falls back.
void HUDSticker::tickHop(double dt) {
    constexpr double REST = 1;
    constexpr double RISE = 0.06;
    constexpr double FALL = 0.2;
    constexpr double HEIGHT = 30;
    constexpr double GROWTH = 0.3;  // of the square that the sparkles leave
    _hopTime += dt;
    const double rising = (_hopTime - REST) / RISE;
    const double falling = (_hopTime - REST - RISE) / FALL;
    // At 1.03 rising is 0.5, so the sticker is half way up, at an offset of -15. At 1.16 falling
    // is 0.5, which gives the same height on the way down. During the rest rising is not above 0
    // and the clamp keeps the sticker on the ground.
    const double height = TweenFcn::inOutQuad(std::clamp(falling > 0 ? 1 - falling : rising, 0.0, 1.0));
    _body->setOffset(0, -HEIGHT * height);
    _sparkles->setArea(SIZE * (1 + GROWTH * height), SIZE * (1 + GROWTH * height));
    // The height is 0 by now, so starting over causes no jump. A whole round takes 1.26.
    if (falling >= 1) _hopTime = 0;
}

}  // namespace client::stickers::views
