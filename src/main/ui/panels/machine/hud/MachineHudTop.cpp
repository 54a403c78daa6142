#include "main/ui/panels/machine/hud/MachineHudTop.h"

#include "main/Gui.h"
#include "main/settings/SettingsDialogEvent.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/backbutton/BackButtonUI.h"

namespace client::ui::panels::machine::hud {

namespace {

constexpr double TOP_BUTTON_GAP = 6;

}  // namespace

MachineHudTop::MachineHudTop(std::shared_ptr<TextureGroup> textureGroup)
    : _textureGroup(std::move(textureGroup)), _backButton(create<backbutton::BackButtonUI>(_textureGroup)) {}

void MachineHudTop::setUp() {
    setFillMode(true, false);
    setPadding(TOP_BUTTON_GAP);
    attachTop();
    _leftBox->setGap(TOP_BUTTON_GAP);
    _leftBox->attachLeft();
    _leftBox->attachTop();
    const auto rightBox = create<UIHBox>();
    rightBox->setGap(TOP_BUTTON_GAP);
    rightBox->attachRight();
    rightBox->attachTop();
    addChild(with(_leftBox, {_backButton}));
    addChild(with(rightBox, {createSettingsButton()}));
}

std::shared_ptr<UIObject> MachineHudTop::createSettingsButton() {
    const auto button = theme().button(_textureGroup, local("SETTINGS"),
                                       {.contexts = {StyleContextTypes::HUD},
                                        .id = ButtonIDs::SETTINGS_BUTTON,
                                        .types = {SpecialisedButtonTypes::ICON_SETTINGS}});
    button->getDisplay()->setId(Gui::CONTAINER_ID_SETTINGS_BUTTON);
    button->signalClicked.add(
        this, [] { Core::eventBus->dispatchEvent(SettingsDialogEvent(SettingsDialogEvent::OPEN, true)); });
    return button->getUI();
}

void MachineHudTop::tick(double dt) {
    _backButton->tick(dt);
}

void MachineHudTop::destroy() {
    _backButton->destroy();
}

}  // namespace client::ui::panels::machine::hud
