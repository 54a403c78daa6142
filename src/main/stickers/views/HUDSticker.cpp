#include "main/stickers/views/HUDSticker.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::stickers::views {

using stickerapplicator::HighlightEffect;
using stickerapplicator::SunburstEffect;

namespace {

constexpr double FULL = 100;

}  // namespace

void HUDSticker::setUp() {
    constexpr double SIZE = BaseSticker::SIZE;
    constexpr double SCALE = 0.7;
    id = "Achievement_" + _sticker->id;
    setFixedSize(SIZE * SCALE, SIZE * SCALE);
    _fill = _theme.picture("stickers.ProgressIndicator");
    _fill->getQuad().setPivot(0, _fill->getQuad().getPivotY());
    const auto outline = _theme.picture("stickers.ProgressIndicatorOutline");
    const auto track = with(create<UIBox>(), {_fill});
    track->setFixedSize(0, 0);
    track->setOffset(-_fill->getWidth() / 2, 0);
    _progress = with(create<UIBox>(), {_theme.picture("stickers.LabelBg"), track, outline});
    _progress->attachBottom(-6);
    _glow = _theme.picture("stickers.stickerGlow");
    _glow->setIgnoreSize(true, true);
    _checkMark = _theme.picture("stickers.AchievementTick");
    _checkMark->attachRight(-4);
    _checkMark->attachBottom(-4);
    _body = with(create<UIBox>(), {create<BaseSticker>(_sticker, _textureGroup, _theme), _progress, _glow, _checkMark});
    _body->setFixedSize(SIZE, SIZE);
    _body->setScale(SCALE, SCALE);
    _body->attachLeft();
    _body->attachTop();
    addChild(_body);
    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalTouched.dispatch(_sticker);
    });
    show();
}

void HUDSticker::update(Sticker sticker) {
    _sticker = std::move(sticker);
    if (_sticker->updateBeforeSpinComplete()) show();
}

void HUDSticker::spinFinished() {
    if (!_sticker->updateBeforeSpinComplete()) show();
}

void HUDSticker::show() {
    const bool isComplete = _sticker->achievementComplete;
    _progress->setVisible(!isComplete);
    _glow->setVisible(isComplete);
    _checkMark->setVisible(isComplete);
    showProgress(base::number::fromText(_sticker->label.substr(0, _sticker->label.find('%'))));
    if (isComplete && !_sunburst) activate();
}

void HUDSticker::showProgress(double percent) {
    const double share = std::isnan(percent) ? 0 : std::clamp(percent / FULL, 0.0, 1.0);
    _fill->scaleX(std::max(share, 0.01));
}

void HUDSticker::activate() {
    constexpr int RAYS = 4;
    constexpr double RAY_SPEED = 6;
    Core::sfxEngine->playQuickSfx(vq::sfx::AchievementSignalS);
    TextureGroup& gui = IThemeHelper::globalGuiTextureGroup();
    _sunburst = create<SunburstEffect>(gui.getTextureId("particles.BurstRay"), RAYS, RAY_SPEED);
    _sparkles = create<HighlightEffect>(gui.getTextureId("particles.Sparkle"),
                                        HighlightEffect::Options{.width = getWidth(), .height = getHeight()});
    _sunburst->setPosition(getWidth() / 2, getHeight() / 2);
    _sparkles->setPosition(getWidth() / 2, getHeight() / 2);
    getContainer()->addChild(_sunburst, 0);
    getContainer()->addChild(_sparkles);
}

void HUDSticker::tick(double dt) {
    if (!_sunburst) return;
    _sunburst->tick(dt);
    _sparkles->tick(dt);
    tickHop(dt);
}

// Each second it springs up, and falls back.
void HUDSticker::tickHop(double dt) {
    constexpr double REST = 1;
    constexpr double RISE = 0.06;
    constexpr double FALL = 0.2;
    constexpr double HEIGHT = 30;
    _hopTime += dt;
    const double rising = (_hopTime - REST) / RISE;
    const double falling = (_hopTime - REST - RISE) / FALL;
    const double height = falling > 0 ? 1 - falling : std::max(0.0, rising);
    _body->setOffset(0, -HEIGHT * std::clamp(height, 0.0, 1.0));
    if (falling >= 1) _hopTime = 0;
}

}  // namespace client::stickers::views
