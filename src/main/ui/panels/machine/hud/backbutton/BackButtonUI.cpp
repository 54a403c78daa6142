/*
 * Lays a padlock animation over the lower right corner of a themed button, and passes the button's
 * clicks on as a signal of its own. The padlock is stopped and hidden at set-up and stays so until
 * the highlight is asked for. From then on its frames advance with the time that the owner hands
 * to tick.
 */
#include "main/ui/panels/machine/hud/backbutton/BackButtonUI.h"

#include "main/Gui.h"
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::backbutton {

namespace {

constexpr double PADLOCK_INSET = 5;

}  // namespace

BackButtonUI::BackButtonUI(const std::shared_ptr<TextureGroup>& textureGroup)
    : MediatedUIBox(nullptr, "HomeButton"),
      _button(theme().button(textureGroup, local("HOME"),
                             {.contexts = {StyleContextTypes::HUD},
                              .id = ButtonIDs::MACHINE_HUD_PANEL_BOTTOM_LOBBY_BTN,
                              .types = {SpecialisedButtonTypes::ICON_HOME}})),
      _padlock(create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("UnlockingHomePadlockAnim"))) {}

void BackButtonUI::setUp() {
    _button->signalClicked.add(this, [this] { clicked.dispatch(); });
    _button->setClickSoundClass(std::nullopt);  // leaving would cut it off, and has a sound of its own
    _padlock->stop();
    _padlock->setVisible(false);
    _padlock->setId("HomePadlock");
    const auto corner = create<UIBox>();
    corner->getContainer()->addChild(_padlock);
    corner->attachRight(PADLOCK_INSET);
    corner->attachBottom(PADLOCK_INSET);
    with(sharedFrom(this), {_button->getUI(), corner});
}

void BackButtonUI::animateLockHighlight() {
    // Goes to the labelled frame before the padlock is made visible, so that the frame it was
    // stopped at never shows. A further call starts it over from the label.
    _padlock->gotoAndPlay(_padlock->getLabelFrameId("lockopen"));
    _padlock->setVisible(true);
}

void BackButtonUI::tick(double dt) {
    _padlock->tick(dt);
}

}  // namespace client::ui::panels::machine::hud::backbutton

namespace client {

HudControl createHomeButton(const HudParts& parts) {
    return create<ui::panels::machine::hud::backbutton::BackButtonUI>(parts.textureGroup);
}

}  // namespace client
