#include "main/unlocking/LockedMachineDialogs.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/data/UserManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/unlocking/UnlockingMachineKeysModel.h"

namespace client::unlocking {

void GoToLobbyToUnlockDialog::initialise() {
    constexpr double TEXT_WIDTH = 420;
    enableDefaultClose();
    const auto goH = [this] {
        const Hold hold(*this);
        close();
        Core::eventBus->dispatchEvent(app::events::AppEvent(app::events::AppEvent::ATTEMPT_BACK_TO_LOBBY));
    };
    const std::string message =
        local("This game is locked. You have enough keys to unlock it.") + "\n" + local("Go to lobby to unlock it?");
    initialiseChrome(column(16, {text(message, 18, CREAM, TEXT_WIDTH), mainButton(local("Go to Lobby"), goH)}));
}

}  // namespace client::unlocking

namespace client::Dialog {

void openLockedMachine(int machineId) {
    const int needed = Core::injector->getInstance<unlocking::UnlockingMachineKeysModel>().requirementOf(machineId);
    if (Core::userManager->currentPlayer()->keysCollected()->get() >= needed) {
        open<unlocking::GoToLobbyToUnlockDialog>(Turn::PRIORITY);
    } else {
        openAlert(Core::localString->load("You need more keys to unlock this game.") + "\n" +
                      Core::localString->load("Level up to earn keys."),
                  "Ok", true);
    }
}

}  // namespace client::Dialog
