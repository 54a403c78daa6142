/*
 * Shows an awarded box and its title inside a dispensing animation. initialise builds both before
 * the animation, whose handlers then put them into its two placeholders. The last frame starts a
 * pause, and when tick has run it down, the signal goes out that
 * AnnouncePrizeBoxAwardedDialogMediator answers by closing the dialog.
 */
#include "main/chests/views/AnnouncePrizeBoxAwardedDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/Anchor.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::views {

namespace {

constexpr double SHADE_ALPHA = 0.5;
constexpr double SCALE = 3;
constexpr int SOUND_FRAME = 2;
constexpr double PAUSE_SECONDS = 1;

void put(Container2d& place, const std::shared_ptr<zel::gpustage::CoreDisplay>& display) {
    // The handlers may run for one frame after another, so a display already in its place is left
    // alone.
    if (place.contains(*display)) return;
    place.removeChildren();
    place.addChild(display);
}

}  // namespace

void AnnouncePrizeBoxAwardedDialog::initialise() {
    setModalAlpha(SHADE_ALPHA);
    const std::string name(ChestTypes::getNameByType(_boxType));
    const auto title =
        themeHelper().text(_textureGroup, local(name + " Awarded!"), TextStyleIDs::PRIZE_BOX_AWARDED_TXT);
    _title = ui::dialogs::anchor({title});
    _title->setScale(1 / SCALE, 1 / SCALE);  // it is written in the size in which it is seen
    _box = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("chests." + _boxType));

    _animation = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("BoxDispensingAnim"), false);
    _animation->registerUpdateHandler("placeholder", this, &AnnouncePrizeBoxAwardedDialog::showBox);
    _animation->registerUpdateHandler("txt_placeholder", this, &AnnouncePrizeBoxAwardedDialog::showTitle);
    _animation->setFrameCallback(SOUND_FRAME, this, [] { Core::sfxEngine->playQuickSfx(vq::sfx::BoxAwardedS); });
    // Frames count from 0, so with 40 frames this is frame 39.
    _animation->setFrameCallback(_animation->getFrameCount() - 1, this, [this] { _pause.emplace(PAUSE_SECONDS); });
    initialisePopup(_animation);
    // The popup is enlarged threefold, and the title's scale of 1/3 brings it back to 1.
    setFit(SCALE);
}

void AnnouncePrizeBoxAwardedDialog::showBox(Container2d& place) const {
    put(place, _box);
}

void AnnouncePrizeBoxAwardedDialog::showTitle(Container2d& place) const {
    put(place, _title->getDisplay());
}

void AnnouncePrizeBoxAwardedDialog::tick(double dt) {
    // The signal below closes the dialog in the middle of this method, so it is held until the
    // end.
    const Hold hold(*this);
    PopupDialog::tick(dt);
    _animation->tick(dt);
    if (!_pause) return;
    _pause->tick(dt);
    if (!_pause->isComplete()) return;
    // Emptied before the signal, so that later ticks stop at the first check and the signal is not
    // sent again.
    _pause.reset();
    signalAnimationFinished.dispatch();
}

}  // namespace client::chests::views
