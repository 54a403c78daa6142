/*
 * Builds the backdrop in one container and the veil in another, and hands both to
 * DisplayComponent, which must get them before its buildDisplayTree(). initialise() comes before
 * the other calls, since they use the quads that it makes. Most pictures may be missing from the
 * atlas and then stay null, but the usual backdrop is needed. Afterwards tick() drives two
 * separate fades: FreeSpinFade for the backdrops, and a tween for the glow after a win.
 */
#include "machine/component/background/BackgroundComponent.h"

#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "zel/gpustage/s2d/Proxy2d.h"

namespace machine::component::background {

namespace {

constexpr double MASK_VEIL_ALPHA = 0.3;
constexpr double BLACK_VEIL_ALPHA = 0.8;
constexpr double WIN_FADE_SECONDS = 1;
constexpr double BYSTANDER_MARGIN = 4;  // to the edge of the screen
constexpr std::array BYSTANDERS = {"machineBystander0", "machineBystander1"};

bool isScreen4x3() {
    return DesignViewSafeZone::getSnappedDesignRatioConstant() == DesignViewSafeZone::ASPECT_RATIO_4_3;
}

}  // namespace

BackgroundComponent::BackgroundComponent(const MachineSettings& settings, DisplayComponent& display,
                                         BackgroundTextureProvider& provider, MachineTextureGroup& textureGroup)
    : _settings(settings), _display(display), _provider(provider), _textureGroup(textureGroup) {}

void BackgroundComponent::initialise() {
    _provider.initialise();
    // Later pictures lie over earlier ones, so the backdrop of free spins, which fades in over the
    // usual one, has to follow it.
    _bgAQuad = addPicture(_provider.bgTexture());
    _bgBQuad = addPicture(_textureGroup.findTexture("machineBgFreeSpin"));
    _fade.setDisplays(_bgAQuad, _bgBQuad);
    setBlending(false);
    for (const char* id : BYSTANDERS) {
        if (const auto bystander = addPicture(_textureGroup.findTexture(id))) _bystanders.push_back(bystander);
    }
    // The bystanders are first fitted at the next signalResized, so a resizeH() has to come after
    // this.
    _display.signalResized.add(this, &BackgroundComponent::fitBystanders);

    _title = addPicture(_textureGroup.findTexture("MachineTitleMaster"));
    if (!_title && isScreen4x3()) _title = addPicture(_textureGroup.findTexture("MachineTitle4x3"));
    if (_title) _title->setPosition(0, _settings.boundSettings.topWithLogo);

    _winBgQuad = addPicture(_textureGroup.findTexture("machineBgHighLight"));
    if (_winBgQuad) _winBgQuad->setVisible(false);

    _backgroundOverlayContainer->addChild(makeVeil());
    setOverlayVisible(false);
    _display.setBgDisplay(_bgContainer);
    _display.setBgOverlayDisplay(_backgroundOverlayContainer);
}

std::shared_ptr<Quad2d> BackgroundComponent::addPicture(const std::shared_ptr<CoreTexture>& texture) {
    if (!texture) return nullptr;
    auto quad = GpuHelper::quad2dFromTexture(texture);
    _bgContainer->addChild(quad);
    return quad;
}

std::shared_ptr<Quad2d> BackgroundComponent::makeVeil() const {
    // The mask brings its own shape. Without one a plain quad covers the reels, placed by its top
    // left corner: a width of 600 starts at x = -300.
    if (const auto mask = getMaskTexture()) {
        auto veil = GpuHelper::quad2dFromTexture(mask);
        veil->setAlpha(MASK_VEIL_ALPHA);
        return veil;
    }
    auto veil = GpuHelper::colorQuad(_textureGroup, 0);
    veil->setDimensions(_settings.getReelWidth(), _settings.getReelHeight());
    veil->setPosition(-_settings.getReelWidth() / 2, -_settings.getReelHeight() / 2 + _settings.reelOffset.y);
    veil->setAlpha(BLACK_VEIL_ALPHA);
    return veil;
}

std::shared_ptr<CoreTexture> BackgroundComponent::getMaskTexture() const {
    const auto own = _textureGroup.findTexture(isScreen4x3() ? "machineBg4x3Mask" : "machineBg16x9Mask");
    return own ? own : _textureGroup.findTexture("machineMask");
}

// Each is drawn for a long screen. A shorter one makes him smaller rather than cut him off.
void BackgroundComponent::fitBystanders() {
    // Half the screen in design units, as the bystanders sit inside the scaled machine: a width of
    // 1000 at scale 0.5 gives 1000 - 4 = 996.
    const double edge = Core::screenWidth / 2 / _display.getScale() - BYSTANDER_MARGIN;
    for (const std::shared_ptr<Quad2d>& bystander : _bystanders) {
        const double left = -bystander->getPivotX();
        const double right = left + bystander->getWidth();
        const double feet = bystander->getHeight() - bystander->getPivotY();
        // Near is the side towards the reels, and it stays in place, as do the feet. With edge
        // 496, a bystander from 400 to 600 gets scale (496 - 400) / 200 = 0.48 and x = 400 * 0.52
        // = 208, so he now reaches from 400 to 496. The clamp keeps him from growing on a wide
        // screen, or from turning over when even his near side is past the edge.
        const double near = left > 0 ? left : right;
        const double far = left > 0 ? right : left;
        const double scale = std::clamp((edge - std::abs(near)) / std::abs(far - near), 0.0, 1.0);
        bystander->setScale(scale, scale);
        bystander->setPosition(near * (1 - scale), feet * (1 - scale));
    }
}

const std::shared_ptr<CoreTexture>& BackgroundComponent::getBgTexture() const {
    // The level can be 1 only if there is a second backdrop, since fadeTo() does nothing without
    // one.
    return (_fade.level() == 1 ? _bgBQuad : _bgAQuad)->getTexture();
}

std::shared_ptr<Display2d> BackgroundComponent::getBackgroundProxy() const {
    return create<zel::gpustage::s2d::Proxy2d>(_bgContainer);
}

void BackgroundComponent::setTitleVisibility(bool visible) {
    if (_title) _title->setVisible(visible);
}

// A picture that fills the screen is dear to blend, so that is on only while one fades over the other.
void BackgroundComponent::setBlending(bool enabled) {
    _bgAQuad->setBlending(enabled);
    if (_bgBQuad) _bgBQuad->setBlending(enabled);
}

void BackgroundComponent::setFade(double ratio, double time) {
    // Without a second backdrop no fade would ever end, and blending would stay on.
    if (!hasFreeSpinBg()) return;
    setBlending(true);
    _fade.fadeTo(ratio, time);
}

void BackgroundComponent::fadeWinTo(double alpha) {
    // Starts from the alpha reached so far, so a glow that is turned round halfway does not jump.
    if (_winBgQuad) _fadeWinTween = GameTween::fromTo(_winAlpha, alpha, WIN_FADE_SECONDS);
}

void BackgroundComponent::tick(double dt) {
    if (_fadeWinTween) {
        _fadeWinTween->tick(dt);
        _winAlpha = _fadeWinTween->getValue();
        // A tween exists only if fadeWinTo() found the quad, so no null check is needed.
        _winBgQuad->setAlpha(_winAlpha);
        _winBgQuad->setVisible(_winAlpha > 0);
        if (_fadeWinTween->isComplete()) _fadeWinTween.reset();
    }
    if (_fade.tick(dt)) setBlending(false);
}

}  // namespace machine::component::background
