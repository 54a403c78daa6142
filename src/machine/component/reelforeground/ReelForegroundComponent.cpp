/*
 * Builds the layers above the reels from atlas art and steps them in tick. In a spin, startSpin
 * shows the sheen, the anticipation signal adds glows, and the signal that the reels are complete
 * hides the sheen and may fade the glows. A glow or flash is held twice, by the container that
 * shows it and by the collection that tick walks, so the two have to change together. The overlays
 * are created by setXmlSettings and get their views in initialise, so the settings come first.
 */
#include "machine/component/reelforeground/ReelForegroundComponent.h"

#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/reelforeground/ReelForegroundOverlayController.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::reelforeground {

namespace {

constexpr double FLASH_RISE_SECONDS = 0.5;

int fadeOutFrame(const AtlasAnimation2d& animation) {
    return animation.getLabelFrameId("MachineForegroundReelAntLocked_fadeOut");
}

}  // namespace

ReelForegroundComponent::ReelForegroundComponent(const MachineSettings& settings, MachineTextureGroup& textureGroup,
                                                 DisplayComponent& display, BackgroundComponent& background,
                                                 const SpinResultComponent& spinResult, ReelsComponent& reels,
                                                 AnticipationManagerComponent& anticipation, const MachineModel& model,
                                                 EventDispatcher& eventBus)
    : _settings(settings),
      _textureGroup(textureGroup),
      _display(display),
      _background(background),
      _spinResult(spinResult),
      _reels(reels),
      _anticipation(anticipation),
      _overlays(create<ReelForegroundOverlayController>(model, eventBus)) {}

void ReelForegroundComponent::setXmlSettings(const XmlSection& reelForeground) {
    _ignoreFailedAnticipationClear = reelForeground["IgnoreFailedAnticipationClear"].flag();
    for (const XmlSection& overlay : reelForeground["Groups"].children("Overlay")) {
        _overlays->createView(OverlayVO(overlay["settings"]));
    }
}

void ReelForegroundComponent::initialise() {
    _anticipation.signalAntcipationReelComplete.add(this, &ReelForegroundComponent::anticipationH);
    _reels.signalAllReelsComplete.add(this, &ReelForegroundComponent::allReelsCompleteH);

    _bgNormalSpinAtlasAnim = addLoop("MachineForegroundA");
    _bgFreeSpinAtlasAnim = addLoop("MachineForegroundFreeA");
    _fade.setDisplays(_bgNormalSpinAtlasAnim, _bgFreeSpinAtlasAnim);
    // The order of adding decides what covers what: the loops first, then the overlays, the sheen,
    // the glows, and the title last.
    _overlays->setupViews(_textureGroup, *_machineForegroundContainer);
    buildSpinOverlays();
    _machineForegroundContainer->addChild(_reelSpinningContainer);
    _machineForegroundContainer->addChild(_reelForeGroundContainer);
    if (const auto& title = _background.getTitle()) _machineForegroundContainer->addChild(title);
    _display.setReelForegroundDisplay(_machineForegroundContainer);
}

void ReelForegroundComponent::destroy() {
    _overlays->endConnections();
}

// What comes before its start label plays once. Without an end label it loops as a whole.
ReelForegroundComponent::Animation ReelForegroundComponent::addLoop(const std::string& id) {
    const AtlasAnimation2d::Record record = _textureGroup.getAnimation(id);
    if (!record) return nullptr;
    auto loop = create<AtlasAnimation2d>(record);
    // A missing start label counts as frame 0. With the start at 20 and the end at 80, the
    // animation runs from 0 to 80, then repeats 20 to 80.
    const int start = std::max(loop->getLabelFrameId("MachineForeground_start"), 0);
    if (const int end = loop->getLabelFrameId("MachineForeground_end"); end >= 0) {
        loop->setFrameCallback(end, loop.get(), &AtlasAnimation2d::gotoAndPlay, start);
    }
    _machineForegroundContainer->addChild(loop);
    return loop;
}

void ReelForegroundComponent::buildSpinOverlays() {
    _reelSpinningContainer->setVisible(false);
    const AtlasAnimation2d::Record centre = _textureGroup.getAnimation("ReelSpinOverlayA");
    const AtlasAnimation2d::Record side = _textureGroup.getAnimation("ReelSpinOverlaySideA");
    // Without centre art there is no sheen, even if side art exists, and _baseReelAnims stays
    // empty. Without side art the outer reels use the centre's.
    if (!centre) return;
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        const auto overlay = create<AtlasAnimation2d>(side && isOuterReel(reel) ? side : centre);
        placeOnReel(*overlay, reel);
        _reelSpinningContainer->addChild(overlay);
        // The index in this vector is the reel id, which hideSpinOverlay relies on.
        _baseReelAnims.push_back(overlay);
    }
}

bool ReelForegroundComponent::isOuterReel(int reelId) const {
    return reelId == 0 || reelId == _settings.reelCount - 1;
}

// Art for the outer reels is drawn for the right one.
void ReelForegroundComponent::placeOnReel(Display2d& display, int reelId) const {
    display.setPosition(_settings.getSymbolX(reelId, true), _settings.reelOffset.y);
    if (reelId == 0) display.setScale(-1, 1);
}

void ReelForegroundComponent::hideSpinOverlay(int reelId) {
    if (reelId >= 0 && reelId < std::ssize(_baseReelAnims)) _baseReelAnims[reelId]->setVisible(false);
}

void ReelForegroundComponent::startSpin() {
    _quickstop = false;
    clear();
    // A flash or a respin mark may have hidden single sheens in the last spin, so showing the
    // container alone isn't enough.
    for (const Animation& overlay : _baseReelAnims) overlay->setVisible(true);
    _reelSpinningContainer->setVisible(true);
}

void ReelForegroundComponent::quickStop() {
    // Keeps anticipationH from adding glows until the next startSpin resets it.
    _quickstop = true;
    clear();
}

void ReelForegroundComponent::clear() {
    _reelForeGroundContainer->removeChildren();
    _lockedReelAnims.clear();
    _flashes.clear();
}

void ReelForegroundComponent::addLockedReelAnimation(int reelId, int activatingSymbolId) {
    addReelAnimation("MachineForegroundReelAntLocked", reelId, activatingSymbolId,
                     "locked reel animation not supported");
}

void ReelForegroundComponent::addReSpinReelAnimation(int reelId, int activatingSymbolId) {
    // The sheen stays if the atlas has no respin art, so that the reel isn't left bare.
    if (addReelAnimation("MachineForegroundReelAntRespin", reelId, activatingSymbolId,
                         "Respin reel animation not supported")) {
        hideSpinOverlay(reelId);
    }
}

// It plays to its end label and holds, until it is sent on to fade out.
bool ReelForegroundComponent::addReelAnimation(const std::string& stem, int reelId, int symbolId,
                                               const char* unsupported) {
    AtlasAnimation2d::Record record = _textureGroup.getAnimation(stem + "CommonA");
    if (!record) record = _textureGroup.getAnimation(stem + (isOuterReel(reelId) ? "SideA" : "CenterA"));
    if (!record) return false;

    const auto animation = create<AtlasAnimation2d>(record);
    for (const char* label : {"_end", "_fadeOut_end"}) {
        const int frame = animation->getLabelFrameId(stem + label);
        // A missing "_end" ends the search, so "_fadeOut_end" isn't tried either. The animation is
        // shown all the same, just without that stop.
        if (frame < 0) {
            Log::debug(this, unsupported);
            break;
        }
        animation->setFrameCallback(frame, animation.get(), &AtlasAnimation2d::stop);
    }
    placeOnReel(*animation, reelId);
    _reelForeGroundContainer->addChild(animation);
    // There is one animation per reel and symbol. The earlier one has to leave the container as
    // well, or it would stay on screen with nothing left to tick or fade it.
    if (const Animation earlier = std::exchange(_lockedReelAnims[{reelId, symbolId}], animation)) earlier->removeSelf();
    return true;
}

void ReelForegroundComponent::addBlinkingReelAnimation(int reelId) {
    const auto side = _textureGroup.findTexture("MachineForegroundReelFlashSideA");
    const auto centre = _textureGroup.findTexture("MachineForegroundReelFlashCenterA");
    if (!side || !centre) return;
    const auto quad = GpuHelper::quad2dFromTexture(isOuterReel(reelId) ? side : centre);
    // Starts invisible; tick moves the alpha from here.
    quad->setAlpha(0);
    placeOnReel(*quad, reelId);
    hideSpinOverlay(reelId);
    _reelForeGroundContainer->addChild(quad);
    _flashes.push_back({quad});
}

void ReelForegroundComponent::fadeOutReelAnimations() {
    const auto cannotFade = [](const auto& entry) { return fadeOutFrame(*entry.second) <= 0; };
    // One animation without a usable fade-out is enough to clear everything at once, flashes
    // included. With no animation in the map nothing happens, and flashes stay.
    if (std::ranges::any_of(_lockedReelAnims, cannotFade)) return clear();
    for (const auto& [place, animation] : _lockedReelAnims) animation->gotoAndPlay(fadeOutFrame(*animation));
}

void ReelForegroundComponent::anticipationH(int reelId, int symbolId, bool finished) {
    // A finished signal for reel -1 concerns no single reel: it fades the glows, unless the result
    // holds a respin or free spins. Other signals add a glow, but not after a quick stop.
    if (finished && reelId == -1) {
        if (!_spinResult.hasRespin() && _spinResult.getFreeSpins() == 0) fadeOutReelAnimations();
    } else if (!_quickstop) {
        addLockedReelAnimation(reelId, symbolId);
    }
}

void ReelForegroundComponent::allReelsCompleteH() {
    // With the flag set, glows outlast the stop of the reels until anticipationH fades them or
    // clear removes them.
    if (!_ignoreFailedAnticipationClear) fadeOutReelAnimations();
    _reelSpinningContainer->setVisible(false);
}

void ReelForegroundComponent::tick(double dt) {
    if (_bgNormalSpinAtlasAnim) _bgNormalSpinAtlasAnim->tick(dt);
    if (_bgFreeSpinAtlasAnim) _bgFreeSpinAtlasAnim->tick(dt);
    _overlays->tick(dt);
    for (const auto& [place, animation] : _lockedReelAnims) animation->tick(dt);
    for (const Animation& overlay : _baseReelAnims) overlay->tick(dt);
    for (Flash& flash : _flashes) {
        flash.age += dt;
        // A triangle wave, 0.5 seconds up and 0.5 down: at age 0.25 it is 0.5, at 0.5 it is 1, at
        // 0.75 it is 0.5 again and at 1 it is back at 0. outQuad bends it, so 0.5 becomes an alpha
        // of 0.75. The blinking goes on until clear drops the flash.
        const double risen = 1 - std::abs(std::fmod(flash.age / FLASH_RISE_SECONDS, 2) - 1);
        flash.quad->setAlpha(TweenFcn::outQuad(risen));
    }
    _fade.tick(dt);
}

}  // namespace machine::component::reelforeground
