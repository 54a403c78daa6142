/*
 * Shows the number of waiting requests on a small badge and makes it hop when something arrives.
 * setUp subscribes to the inbox, whose signals lead to update, arrivedH or finishAnim. The hop
 * runs on _hopTime, which is empty while the badge rests, and moves only as the owner calls tick.
 */
#include "main/ui/panels/hud/RequestsCounter.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/TextureCache.h"
#include "main/ui/panels/hud/RequestCounterBgTextureSourceFactory.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::panels::hud {

namespace {

constexpr int MOST_SHOWN = 99;
constexpr double HEIGHT = 10;
constexpr double RISE = 0.2;  // seconds
constexpr double FALL = 0.5;
constexpr double PAUSE = 0.6;
constexpr double CHIME_VOLUME = 0.9;

// Rises for 0.2 s, bounces down over 0.5 s and stays at 0 from then on. At 0.1 s it is half way
// up, at 5.
double heightAt(double time) {
    if (time < RISE) return HEIGHT * TweenFcn::inOutSine(time / RISE);
    if (time < RISE + FALL) return HEIGHT * (1 - TweenFcn::outBounce((time - RISE) / FALL));
    return 0;
}

}  // namespace

RequestsCounter::RequestsCounter(const HudParts& parts)
    : _bright(textures::DrawnAsset::texture("RequestCounterBgA", *parts.textureGroup)),
      _background(create<UIQuad>(GpuHelper::quad2dFromTexture(_bright))),
      _number(parts.theme.text(parts.textureGroup, "",
                               {.mode = TextMode::UNDEFINED, .id = "RequestsCounter_number", .dynamic = true})) {
    id = "RequestsCounter";
    setFixedSize(0, 0);
    addChild(parts.theme.styled(_background, "RequestsCounter_background"));
    addChild(_number);
}

void RequestsCounter::setUp() {
    UIBox::setUp();
    RequestInManager& inbox = *Core::requestInManager;
    inbox.signalChanged.add(this, [this](bool isRemoval) { isRemoval ? update() : arrivedH(); });
    inbox.signalChangedDuplicate.add(this, [this] { arrivedH(); });
    inbox.userCheckRequestsSignal.add(this, &RequestsCounter::finishAnim);
    update();
}

void RequestsCounter::setActive(bool active) {
    const auto grey = [] {
        return Core::persistantTextureCache->getTextureFromSourceFactory(RequestCounterBgTextureSourceFactory());
    };
    _background->getQuad().setTexture(active ? _bright : grey());
}

void RequestsCounter::update() {
    _count = Core::requestInManager->getNumRequests();
    setVisible(_count > 0);
    if (_count > 0) _number->setText(_count > MOST_SHOWN ? "99+" : std::to_string(_count));
}

void RequestsCounter::arrivedH() {
    // Read before update overwrites _count. The chime is for a step from 0 to exactly 1, so 0 to 3
    // hops silently.
    const bool wasEmpty = _count == 0;
    update();
    startAnim();
    if (wasEmpty && _count == 1) Core::sfxEngine->playQuickSfx(vq::sfx::LobbyRequestsAlertS, CHIME_VOLUME);
}

void RequestsCounter::startAnim(bool hasDelay) {
    _isSeen = false;
    // A delayed start enters at 0.7 s, where the height is already 0, so the pause passes before
    // the first hop.
    _hopTime = hasDelay ? RISE + FALL : 0;
}

void RequestsCounter::tick(double dt) {
    if (!_hopTime) return;
    *_hopTime += dt;
    setOffset(0, -heightAt(*_hopTime));
    // Once seen, a hop under way still completes its fall, so the badge comes to rest at offset 0.
    // Unseen, it starts over after 1.3 s.
    if (_isSeen && *_hopTime >= RISE + FALL) {
        _hopTime.reset();
    } else if (*_hopTime >= RISE + FALL + PAUSE) {
        *_hopTime = 0;
    }
}

}  // namespace client::ui::panels::hud
