// The ways to the shop from the bottom bars.
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/chests/events/FreeChestEvent.h"
#include "main/chests/models/FreeChestsModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/shop/ShopDialogs.h"
#include "main/ui/panels/getcoins/GetFreeChestLobbyButton.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

namespace {

using ui::panels::getcoins::GetFreeChestLobbyButton;

// Until the shop has gone again, or could not be opened, a second tap does nothing.
void openShopWith(IButton& button) {
    button.setActive(false);
    // Both ends of the attempt use this: signalDestroyed once the shop was there, otherwise() if
    // it could not be opened. Without either one the button could stay dead.
    const auto free = [&button] { button.setActive(true); };
    Dialog::openShopDialog("hud_button", ShopPages::COINS, Dialog::Turn::PRIORITY)
        .then(&button,
              [&button, free](const Dialog::Opened<DisplayDialog>& shop) { shop->signalDestroyed.add(&button, free); })
        .otherwise(&button, free);
}

// Both bars share this button; place tells them apart only in the analytics event.
HudControl buyButton(const HudParts& parts, const std::string& place) {
    const auto button = parts.theme.button(parts.textureGroup, Core::localString->load("BUY"),
                                           {.mode = DefaultButtonModes::PURCHASE,
                                            .contexts = {StyleContextTypes::HUD},
                                            .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_BUY_BTN});
    // The handler holds the raw pointer, since a shared one inside the button's own signal would
    // keep the button alive. place is copied, because the caller's string may be gone at the
    // click.
    button->signalClicked.add(button.get(), [button = button.get(), place] {
        // Logged before the opening, so a shop that fails to open counts too.
        Core::analyticsManager->logEvent("IAP_open", Value::object({{"location", place}}));
        openShopWith(*button);
    });
    return button;
}

}  // namespace

HudControl createLobbyBuyButton(const HudParts& parts) {
    return buyButton(parts, "lobby");
}

HudControl createMachineBuyButton(const HudParts& parts) {
    const auto machine = Core::injector->getInstance<MachinesModel>().currentPlayableThemeData();
    // Read once, when the button is made; without a current machine the place is "machine".
    return buyButton(parts, machine ? machine->getIdName() : "machine");
}

HudControl createGetCoinsButton(const HudParts& parts) {
    using chests::events::FreeChestEvent;
    using chests::events::FreeChestUpdateCooldownEvent;
    // The type asked for must make a GetFreeChestLobbyButton, as the cast gives null for another
    // class.
    const auto button = std::dynamic_pointer_cast<GetFreeChestLobbyButton>(parts.theme.button(
        parts.textureGroup, "",
        {.contexts = {StyleContextTypes::HUD}, .types = {SpecialisedButtonTypes::FACTORY_GET_COINS_LOBBY_HUD_BUTTON}}));
    // Reads the model afresh at each call, so both events can share it whatever they carry.
    const auto update = [button = button.get()] {
        const auto& freeBox = Core::injector->getInstance<FreeChestsModel>();
        button->showState(freeBox.isCollectable() ? GetFreeChestLobbyButton::STATE_COINS_AVAILABLE
                                                  : GetFreeChestLobbyButton::STATE_COINS_COLLECTED);
        // The remaining seconds are set only while the box can't be collected.
        if (!freeBox.isCollectable()) button->setFreeChestCooldownText(static_cast<int>(freeBox.secondsLeft()));
    };
    Core::eventBus->add(FreeChestEvent::IS_UPDATED, button.get(), update);
    Core::eventBus->add(FreeChestUpdateCooldownEvent::UPDATE, button.get(), update);
    button->signalClicked.add(button.get(), [button = button.get()] { openShopWith(*button); });
    // Sets the first state without waiting for an event.
    update();

    HudControl control = std::shared_ptr<IButton>(button);
    // Unlike the buy buttons, this one has the time passed on to it through its control.
    control.tick = [button = button.get()](double dt) { button->tick(dt); };
    return control;
}

}  // namespace client
