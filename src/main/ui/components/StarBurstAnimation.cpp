/*
 * Turns a burst picture round and takes its alpha through a fade in and, if asked for, a hold and
 * a fade out. fadeIn() shows the container and starts the first tween; tick() does the rest, and
 * starts the second tween when the first one ends.
 */
#include "main/ui/components/StarBurstAnimation.h"

#include "main/Gui.h"
#include "main/textures/DrawnAsset.h"

namespace client::ui::components {

namespace {

constexpr double SECONDS_PER_TURN = 5;
constexpr double FADE_SECONDS = 1;
constexpr double HOLD_SECONDS = 1.5;

// True as it ends.
bool advance(std::optional<GameTween>& fade, double dt, Display2d& faded) {
    if (!fade) return false;
    fade->tick(dt);
    faded.alpha(fade->getValue());
    if (fade->isComplete()) fade.reset();
    return !fade;
}

}  // namespace

StarBurstAnimation::StarBurstAnimation(TextureGroup& textureGroup, bool useMask, bool performFadeOut)
    : _burstGraphic(textures::DrawnAsset::quad("Sparkle", textureGroup)), _performFadeOut(performFadeOut) {
    _burstGraphic->alpha(0);
    addChild(_burstGraphic);
    setVisible(false);
    setPosition(300, 130);
    if (!useMask) return;
    const auto mask =
        GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("dialogs.rewardprizes.SunburstMaskA"));
    mask->setPosition(0, 40);
    mask->setScale(2, 2);
    setMask(mask);
}

void StarBurstAnimation::fadeIn() {
    setVisible(true);
    // Without this, a fade out that still runs would set the alpha in the same tick as the new
    // fade in.
    _fadeOut.reset();
    _fadeIn = GameTween::fromTo(0, 1, FADE_SECONDS);
}

void StarBurstAnimation::tick(double dt) {
    // Turns backwards: a dt of 0.5 takes off 36 degrees. fmod keeps the angle above -360.
    _degrees = std::fmod(_degrees - 360 * dt / SECONDS_PER_TURN, 360);
    _burstGraphic->setRotation(_degrees);
    if (advance(_fadeIn, dt, *_burstGraphic) && _performFadeOut) {
        _fadeOut = GameTween::fromTo(1, 0, FADE_SECONDS);
        _fadeOut->setDelay(HOLD_SECONDS);
    }
    advance(_fadeOut, dt, *_burstGraphic);
}

}  // namespace client::ui::components
