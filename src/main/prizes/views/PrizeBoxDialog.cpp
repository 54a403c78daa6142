/*
 * Takes a prize box from closed through opening to dismissed. Labels in the box's animation bring
 * up the glows and the hint, while touches on the background move _state on. The first click calls
 * revealH(), and from then on clicks are ignored until letContinue() is called, after which one
 * calls continueH(). tick() drives the background, the glows, the box and the timeline, so the
 * fades advance only with it and initialise() must come first.
 */
#include "main/prizes/views/PrizeBoxDialog.h"

#include <numbers>

#include "base/Random.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::prizes::views {

using ui::dialogs::anchor;

namespace {

constexpr double GROUND = 84;  // on which the box stands
constexpr double TITLE = -188;
constexpr double HINT = 198;
constexpr double GLOW_ALPHA = 0.3;

}  // namespace

void PrizeBoxDialog::initialise() {
    _background = create<ui::components::CoverPicture>(themeHelper(), "dialogs.chestOpen.fullscreenbg");
    _box = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("prize.views.rewards." + _boxId), false);
    _box->setLabelCallback("glow1", this, [this] { fadeGlows(0, GLOW_ALPHA); });
    _box->setLabelCallback("tapOpen", this, [this] { _openHint->setVisible(true); });
    // Until a touch sends the box to REVEAL_FRAME, it loops from here back to "tapOpen".
    _box->setLabelCallback("pause", this, [this] { _box->gotoAndPlay(_box->getLabelFrameId("tapOpen")); });
    _openHint = hint(local("Tap to open"));
    _continueHint = hint(local("Tap to continue"));
    _stage = anchor({});
    const auto screen = anchor({_background, createGlows(), anchor({create<UIBox>(_box)}, {0, GROUND}), _stage,
                                anchor({_openHint, _continueHint}, {0, HINT})});
    _background->getDisplay()->setTouch(true);  // which is everywhere but under the buttons
    _background->getDisplay()->signalTouch.add(this, &PrizeBoxDialog::touchH);
    initialisePopup(screen);
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxAwardedS);
}

std::shared_ptr<UIBox> PrizeBoxDialog::createGlows() {
    const auto place = anchor({}, {0, -10});
    for (auto& glow : _glows) {
        glow = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("prize.views.rewards.FxGlowA"));
        // The glows share one texture and one centre, so random angles keep them from lying
        // exactly on each other.
        glow->setAngle(base::random() * 2 * std::numbers::pi);
        glow->setAlpha(0);
        place->getContainer()->addChild(glow);
    }
    return place;
}

std::shared_ptr<UIObject> PrizeBoxDialog::createRibbon(const std::string& title) const {
    return anchor({themeHelper().picture("dialogs.chestOpen.Ribbon"),
                   themeHelper().text(_textureGroup, title, "ChestOpenDialog_title")},
                  {0, TITLE});
}

IThemeHelper::Text PrizeBoxDialog::hint(const std::string& label) const {
    const auto made = themeHelper().text(_textureGroup, label, "ChestOpenDialog_hint");
    made->setVisible(false);
    return made;
}

void PrizeBoxDialog::fadeGlows(double from, double to) {
    _timeline.add(GameTween::fromTo(from, to, 1), [this](double alpha) {
        for (const auto& glow : _glows) glow->setAlpha(alpha);
    });
}

void PrizeBoxDialog::letContinue(double hintDelay) {
    _state = State::TAPABLE;
    // Cleared before the hint is made visible, or it would stand there at full strength during the
    // delay. The state has changed already, so a click counts even before the hint appears.
    _continueHint->alpha(0);
    _continueHint->setVisible(true);
    _timeline.wait(hintDelay).add(GameTween::fromTo(0, 1, 1), [this](double alpha) { _continueHint->alpha(alpha); });
}

void PrizeBoxDialog::touchH(const SwipeEvent& event) {
    // A click on a closed box opens it even if the "tapOpen" label has not been reached.
    if (event.getType() != SwipeEvent::CLICK || _state == State::OPENING) return;
    if (_state == State::TAPABLE) return continueH();
    // Set before revealH(), so that an override may call letContinue() straight away without its
    // state being overwritten.
    _state = State::OPENING;
    _openHint->setVisible(false);
    _box->gotoAndPlay(REVEAL_FRAME);
    fadeGlows(GLOW_ALPHA, 0);
    Core::sfxEngine->playQuickSfx(vq::sfx::BoxLandOpenS);
    revealH();
}

void PrizeBoxDialog::processBounds() {
    PopupDialog::processBounds();
    // The bounds may be processed before initialise() has made the background.
    if (_background) _background->cover(_bounds);
}

void PrizeBoxDialog::tick(double dt) {
    constexpr double TURN = 1 / 2500.0;  // radians a step; the outer ones turn fastest, and the middle one stands
    // Label and timeline callbacks run inside this method, so the hold spans all of it.
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _background->tick(dt);
    for (int i = 0; i < std::ssize(_glows); ++i) {
        Quad2d& glow = *_glows[static_cast<std::size_t>(i)];
        // For i from 0 to 4 the steps are -0.0008, -0.0004, 0, 0.0004 and 0.0008, added once a
        // call whatever dt is.
        glow.setAngle(glow.getAngle() + (i - 2) * TURN);
    }
    _box->tick(dt);
    _timeline.tick(dt);
}

}  // namespace client::prizes::views
