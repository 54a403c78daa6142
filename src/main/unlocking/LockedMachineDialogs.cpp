/*
 * Tells the player what to do about a locked machine, in one of two dialogs. openLockedMachine()
 * compares his keys with what the model says the machine requires, and opens the one that fits.
 * The main button of either closes the dialog and sends an event that takes him on, to the lobby
 * or to the shop.
 */
#include "main/unlocking/LockedMachineDialogs.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/data/UserManager.h"
#include "main/shop/ShopPages.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::unlocking {

namespace {

constexpr double MESSAGE_WIDTH = 540;

}  // namespace

void GoToLobbyToUnlockDialog::initialise() {
    enableDefaultClose();
    const auto goH = [this] {
        const Hold hold(*this);
        // Closing comes before the event, so that what the event sets off follows the request to
        // close.
        close();
        Core::eventBus->dispatchEvent(app::events::AppEvent(app::events::AppEvent::ATTEMPT_BACK_TO_LOBBY));
    };
    const std::string message =
        local("This game is locked. You have enough keys to unlock it.") + "\n" + local("Go to lobby to unlock it?");
    initialiseChrome(column(16, {text(message, 18, CREAM, MESSAGE_WIDTH), mainButton(local("Go to Lobby"), goH)}),
                     {.emblem = "Key"});
}

void GoToShopToBuyKeysDialog::initialise() {
    enableDefaultClose();
    const auto goH = [this] {
        const Hold hold(*this);
        close();
        // Names the page of keys, so the shop is asked to open there.
        Core::eventBus->dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPEN, "", shop::ShopPages::KEYS));
    };
    const std::string message = local("You need more keys to unlock this game.") + "\n" +
                                local("Level up to earn keys or buy keys in the shop.");
    initialiseChrome(column(16, {text(message, 18, CREAM, MESSAGE_WIDTH),
                                 button(local("Go to Shop"), goH, {.mode = DefaultButtonModes::PURCHASE})}),
                     {.emblem = "Key"});
}

}  // namespace client::unlocking

namespace client::Dialog {

void openLockedMachine(int machineId) {
    // This is 0 for a machine that the model does not list, which leads to the lobby dialog.
    const int needed = Core::injector->getInstance<unlocking::UnlockingMachineKeysModel>().requirementOf(machineId);
    // With 5 needed, 5 keys lead to the lobby and 4 to the shop.
    if (Core::userManager->currentPlayer()->keysCollected()->get() >= needed) {
        open<unlocking::GoToLobbyToUnlockDialog>(Turn::PRIORITY);
    } else {
        open<unlocking::GoToShopToBuyKeysDialog>(Turn::PRIORITY);
    }
}

}  // namespace client::Dialog
