/*
 * Shows a small card with the buttons for all gifts at once and turns their clicks into signals,
 * leaving the work to whoever listens. Setting up ends with a count of zero, and each later count
 * rebuilds the row of buttons.
 */
#include "main/ui/dialogs/requests/SubRequestsMenu.h"

#include "main/Core.h"

namespace client::ui::dialogs::requests {

SubRequestsMenu::SubRequestsMenu(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup)
    : _collectAll(theme.button(textureGroup, "", {.mode = DefaultButtonModes::EARN, .id = "RequestsMenu_collect"})),
      _send(theme.button(textureGroup, Core::localString->load("Send Gifts"), {.id = "RequestsMenu_send"})) {}

void SubRequestsMenu::setUp() {
    constexpr double SLICE = 25;
    UIBox::setUp();
    id = "SubRequestsMenu";
    _collectAll->signalClicked.add(this, [this] { signalAcceptAllCoins.dispatch(); });
    _send->signalClicked.add(this, [this] { signalSendGifts.dispatch(); });
    _buttons->setGap(10);
    _buttons->setPadding(22);
    addChild(IThemeHelper::nineSlice("common.Card", SLICE));
    addChild(_buttons);
    setCountDisplays(0);
}

void SubRequestsMenu::setCountDisplays(int gifts) {
    _collectAll->setDynamicProperty(ButtonDynamicProperties::LABEL_TEXT,
                                    Core::localString->loadNumber("Collect & Send {number}", gifts));
    // Emptied and refilled in order, so that collecting stands first and only shows with something
    // to collect: 0 leaves the send button alone, 3 gives both.
    _buttons->removeChildren();
    if (gifts > 0) _buttons->addChild(_collectAll->getUI());
    _buttons->addChild(_send->getUI());
}

}  // namespace client::ui::dialogs::requests
