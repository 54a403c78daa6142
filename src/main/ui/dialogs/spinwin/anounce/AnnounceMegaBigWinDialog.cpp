/*
 * Adds a title animation, confetti and a step back to the fireworks announcement. The title plays
 * its intro and rests, the view shrinks after a delay, and the first step of closing starts the
 * outro. That step also sets _isLeaving, after which a forced finish is ignored.
 */
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"

#include "main/Gui.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/DrawnNumberCountup.h"

namespace client::ui::dialogs::spinwin::anounce {

AnnounceMegaBigWinDialog::AnnounceMegaBigWinDialog(std::int64_t win, double duration, XmlSection settings)
    : AnnounceFireworksDialog(win, duration, {.burstScale = 2, .isRoyal = true}, std::move(settings)) {}

AnnounceNumberDialog::Number AnnounceMegaBigWinDialog::getNumberText(
    const std::shared_ptr<TextureGroup>& textureGroup) const {
    return std::make_shared<numbercountup::DrawnNumberCountup>(textureGroup, 1, 110);
}

void AnnounceMegaBigWinDialog::initialise() {
    AnnounceFireworksDialog::initialise();
    _animation = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("megabigwin"), false);
    _animation->setY(60);
    _animation->setLabelCallback("intro_end", this, [this] {
        // Holds the title at the end of its intro. When the dialog has been hurried, the animation
        // runs on instead.
        if (!isForceFinished()) _animation->stop();
    });
    const auto wrapper = create<Container2d>();
    wrapper->addChild(_animation);
    placeOnThreeReels(*wrapper, {0.58, 176});
    _root->addChild(wrapper);
    _retreat.setDelay(2.5);
}

void AnnounceMegaBigWinDialog::celebrate() {
    AnnounceFireworksDialog::celebrate();
    Gui::confettiManager->start(50);
}

void AnnounceMegaBigWinDialog::tick(double dt) {
    _animation->tick(dt);
    _retreat.tick(dt);
    // The fourth power makes the retreat start gently: halfway through, 0.5 to the fourth is
    // 0.0625, so the scale is still 1 - 0.4 * 0.0625 = 0.975.
    _root->setScale(_retreat.getValue(), _retreat.getValue());
    AnnounceFireworksDialog::tick(dt);
}

void AnnounceMegaBigWinDialog::forceFinish() {
    if (!isForceFinished() && !_isLeaving) AnnounceFireworksDialog::forceFinish();
}

void AnnounceMegaBigWinDialog::showClosing(double growth) {
    // Closing calls this repeatedly with a new growth; the exchange lets the state and the outro
    // be set only the first time.
    if (!std::exchange(_isLeaving, true)) {
        forceCloseState(STATE_FORCE_CLOSE_AFTER_COMPLETE);
        _animation->gotoAndPlay(_animation->getLabelFrameId("outro_begin"));
    }
    _numberContainer->setScale(growth, growth);
    // Fades as the number grows: opaque at a growth of 1, half at 1.5, gone at 2.
    _container->alpha(2 - growth);
}

}  // namespace client::ui::dialogs::spinwin::anounce
