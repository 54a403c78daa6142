#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/settings/SettingsDialogEvent.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

namespace client::ui::panels::lobby {

void DefaultLobbyHudPanelTop::setUp() {
    using tip::mousetip::MouseTipItem;
    attachCenterH();
    _rightBox->attachTop(2);
    _rightBox->attachRight(6);
    _rightBox->setGap(6);
    addChild(with(_fixedWidthHUD, {_rightBox}));

    _keyMeter = create<unlocking::KeyMeterUI>(_textureGroup, _theme);
    _keyMeter->attachTop(0.5);
    const MouseTipItem::Options options{.textWidth = 260, .autoDeactivate = true, .autoDeactivateTimeSeconds = 2};
    _keysTooltip = Gui::mouseTip->addMouseTip(create<MouseTipItem>("", _keyMeter, options));
    arrangeButtons(false);
    resizeH();
}

void DefaultLobbyHudPanelTop::arrangeButtons(bool isTutorial) {
    _rightBox->removeChildren();
    if (Core::localMode && Core::isFbLoginEnabled) {
        addButton(ButtonIDs::FACEBOOK_BUTTON, SpecialisedButtonTypes::ICON_FACEBOOK, Gui::CONTAINER_ID_FBCONNECT_BUTTON,
                  [] { Dialog::openFBLoadingDialog(); });
    }
    if (!isTutorial) _rightBox->addChild(_keyMeter);
    addButton(ButtonIDs::SETTINGS_BUTTON, SpecialisedButtonTypes::ICON_SETTINGS, Gui::CONTAINER_ID_SETTINGS_BUTTON,
              [this] { _eventBus.dispatchEvent(SettingsDialogEvent(SettingsDialogEvent::OPEN, false)); });
}

void DefaultLobbyHudPanelTop::addButton(std::string_view id, std::string_view type, const char* containerId,
                                        std::function<void()> clickH) {
    const auto button =
        _theme.button(_textureGroup, "", {.contexts = {StyleContextTypes::HUD}, .id = id, .types = {type}});
    button->getDisplay()->setId(containerId);
    button->signalClicked.add(this, std::move(clickH));
    _rightBox->addChild(button->getUI());
}

void DefaultLobbyHudPanelTop::resizeH() {
    _fixedWidthHUD->setFixedWidth(Core::screenWidth);
}

void DefaultLobbyHudPanelTop::updateKeysTooltip(int keysTotal) {
    _keysTooltip->setMessage(Core::localString->loadNumber("You have {number} unlock keys.", keysTotal));
}

void DefaultLobbyHudPanelTop::destroy() {
    _keysTooltip->destroy();
    _keyMeter->destroy();
    MediatedUIBox::destroy();
}

}  // namespace client::ui::panels::lobby
