/*
 * Draws the bar, its star and the level number, and animates them from tick alone. The other calls
 * mostly store state: a new level, a start time of zero, a tween, a visibility. Each tick then
 * turns whatever is running into alphas, scales and text. The number is a separate text box over
 * the pictures. It exists only once setTextScale has run, which must therefore come before a
 * level-up is ticked.
 */
#include "main/ui/panels/hud/xp/XpBarSkin.h"

#include "main/Gui.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"

namespace client::ui::panels::hud::xp {

namespace {

constexpr double LEVEL_SCALE = 0.8;
constexpr double BURST_SECONDS = 0.25;
constexpr double SWELL_SECONDS = 0.2;  // of the level's number, which changes at its largest
constexpr double SHRINK_SECONDS = 0.1;

// From 0 up to 1 and down again, every 2.
double zigzag(double time) {
    // Time 0 gives 0, 0.5 gives 0.5, 1 gives 1, 1.5 gives 0.5 and 2 is back at 0.
    return 1 - std::abs(std::fmod(time, 2) - 1);
}

}  // namespace

void XpBarSkin::setUp() {
    const auto layers = create<Container2d>();
    const auto addLayer = [&](const std::shared_ptr<Quad2d>& quad, double y = 0) {
        quad->setY(y);
        layers->addChild(quad);
        return quad;
    };
    // Takes no room of its own, so everything is placed relative to a single point.
    setFixedSize(0, 0);
    _backgroundGlow = addLayer(createQuad("XpBgGlowA"));
    _backgroundGlow->setVisible(false);
    _shadow = addLayer(createQuad("XpBarShadowA"));
    addLayer(createQuad("XPBarBgA"));
    // The mask is not added as a layer. It only limits what shows of the fill, which lies between
    // the background and the overlay.
    _fill->setMask(_mask = createQuad("XPMaskA"));
    layers->addChild(_fill);
    addLayer(createQuad("XpBarOverlayA"));
    addLayer(createQuad("XpStarA"), STAR_Y);
    _glowingBar = addLayer(createQuad("XpGlowingBarA"));
    _glowingBar->setAlpha(0);
    // The full texture name bypasses the prefix, so both skins burst with the red star.
    _burstingStar =
        addLayer(GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("panels.hud.xp.red.XpStarA")), STAR_Y);
    _burstingStar->setVisible(false);
    addChild(create<UIBox>(layers));

    _levelBox = addTextBox(STAR_Y);
    _levelBox->setScale(LEVEL_SCALE, LEVEL_SCALE);
}

std::shared_ptr<Quad2d> XpBarSkin::createQuad(const std::string& name) const {
    return GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId(_prefix + name));
}

std::shared_ptr<AtlasAnimation2d> XpBarSkin::createAnimation(const std::string& name, bool loop) const {
    return create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation(_prefix + name), loop);
}

std::shared_ptr<UIBox> XpBarSkin::addTextBox(double y) {
    const auto box = create<UIBox>();
    box->setFixedSize(0, 0);
    box->attachCenterV(y);
    addChild(box);
    return box;
}

std::shared_ptr<UIText> XpBarSkin::drawText(UIBox& box, double size, double scale) const {
    const platform::drawing::GlowFilter glow{
        .color = _glowColor, .blurX = 3 * scale, .blurY = 3 * scale, .strength = 10};
    const auto text = UIHelper::createText(_textureGroup, true);
    UIHelper::setup(TextStyle(FontCore::mainAppFont, size * scale, 0xFFFFFF, platform::drawing::FilterList{glow}));
    const auto shrunk = with(create<UIBox>(), {text});
    shrunk->setFixedSize(0, 0);
    // Undoes the enlargement: size 30 at scale 2 asks for a font of 60 and a blur of 6, and the
    // box is halved.
    shrunk->setScale(1 / scale, 1 / scale);
    box.removeChildren();
    box.addChild(shrunk);
    return text;
}

void XpBarSkin::setTextScale(double scale) {
    _levelText = drawText(*_levelBox, 30, scale);
    _levelText->setText(std::to_string(_level));
}

void XpBarSkin::setLevelText(int level) {
    _level = level;
    // During a level-up the number is only stored, and tickLevelUp writes it at the peak. For the
    // old number to stay until then, doLevelupAnim must be called before this. Without a text yet,
    // setTextScale writes the stored number later.
    if (_levelText && !_levelUpTime) _levelText->setText(std::to_string(level));
}

void XpBarSkin::doLevelupAnim() {
    _levelUpTime = 0;
}

void XpBarSkin::toggleXpPanelView(bool on) {
    // Restarts the pulse from dark, so the glow never appears at half strength.
    _pulseTime = 0;
    _backgroundGlow->setAlpha(0);
    _backgroundGlow->setVisible(on);
    _shadow->setVisible(!on);
}

void XpBarSkin::tick(double dt) {
    if (_backgroundGlow->getVisible()) _backgroundGlow->setAlpha(zigzag(_pulseTime += dt));
    if (_starGlow) {
        _starGlow->tick(dt);
        // The alpha is set before the finished tween is dropped, so the last value, 2, leaves the
        // bar dark.
        _glowingBar->setAlpha(zigzag(_starGlow->getValue()));
        if (_starGlow->isComplete()) _starGlow.reset();
    }
    if (_levelUpTime) tickLevelUp(dt);
}

void XpBarSkin::tickLevelUp(double dt) {
    // Compared with the time after the step, this finds the one frame that crosses the peak,
    // however long the frame is.
    const bool wasSwelling = *_levelUpTime < SWELL_SECONDS;
    const double time = *_levelUpTime += dt;
    const double burst = TweenFcn::outSine(std::min(time / BURST_SECONDS, 1.0));
    _burstingStar->setVisible(time < BURST_SECONDS);
    _burstingStar->setScale(1 + burst / 2, 1 + burst / 2);
    _burstingStar->setAlpha(1 - burst);

    // The smaller of a rising and a falling line: 0.5 at 0.1 s, 1 at 0.2 s, 0.5 at 0.25 s and 0 at
    // 0.3 s. The scale thus goes from 0.8 up to 1.8 and back. A late frame would go below 0, hence
    // the max.
    const double swell = std::min(time / SWELL_SECONDS, 1 - (time - SWELL_SECONDS) / SHRINK_SECONDS);
    const double scale = LEVEL_SCALE + std::max(swell, 0.0);
    _levelBox->setScale(scale, scale);
    if (wasSwelling && time >= SWELL_SECONDS) _levelText->setText(std::to_string(_level));
    if (time >= SWELL_SECONDS + SHRINK_SECONDS) _levelUpTime.reset();
}

}  // namespace client::ui::panels::hud::xp
