/*
 * Links a tile to the keys, the selector and the tutorial. A tap comes in through the tile's
 * attemptClick and ends in a tip, an attempt to spend keys, a request to update, or signalClicked,
 * on which the grid opens the machine. In the other direction, events on the bus and changes in
 * the player's keys are written back to the lock and its sheen.
 */
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemUIMediator.h"

#include "main/Core.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stats/UserStat.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/panels/lobby/LobbyTip.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/Debugger.h"

namespace client::ui::panels::lobby::machineselector::tiles {

using unlocking::MachineUnlockingEvent;

namespace {

// The release date of a machine that is only announced: it has a tile, but no files.
constexpr int NEVER_RELEASED = std::numeric_limits<std::int32_t>::max();

// The date is tested first, so the debug register can open a machine early but not one without
// files.
bool opensForStaff(const MachineThemeData& machine) {
    return machine.getPubReleaseDate() != NEVER_RELEASED &&
           zel::debug::Debugger::instance().getRegister("lobby_cheat_machine_unlock")->get().toBool();
}

}  // namespace

void PlayableTileItemUIMediator::initialize() {
    _tile.attemptClick.add(this, &PlayableTileItemUIMediator::attemptClickH);
    _eventBus.add(MachineUnlockingEvent::UPDATE, this, &PlayableTileItemUIMediator::requirementH);
    _users.currentPlayer()->keysCollected()->signalUpdated().add(this, &PlayableTileItemUIMediator::updateSheen);
    _tile.setLockedKeysNumber(requirement());
    updateSheen();
    // The lock goes away only if no keys are owed and the machine is released or playable; an
    // announced machine that costs no keys keeps it.
    if (requirement() > 0 || !(_machine.isReleased() || _machine.isPlayable())) return;
    _tile.unlock();  // it may have opened while the tile stood on no page
    if (_tutorial.currentStage() == cheststutorial::enums::ChestTutorialStageTypeEnum::MACHINEPICK) {
        _tile.animateWhite();
    }
}

int PlayableTileItemUIMediator::keys() const {
    return base::number::toInt32(_users.currentPlayer()->keysCollected()->get());
}

void PlayableTileItemUIMediator::attemptClickH() {
    // A tap during a scroll belongs to the drag, and one during an unlocking would start a second
    // attempt with the same keys.
    if (_selector.scrolling || _selector.unlocking) return;
    if (!_machine.isPlayable() && !opensForStaff(_machine)) {
        // The order picks the message: a machine on sale shows the tooltip of the sale even if it
        // is also unreleased or costs keys.
        if (_machine.isOnSale()) return LobbyTip::open(Core::coinPurchaseManager->getCurrentSale()->vipMachineTooltip);
        if (!_machine.isReleased()) return LobbyTip::open("This machine is coming soon!");
        if (requirement() > 0) return tryKeys();
    }
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyButtonClick);
    // Asked before the stat is recorded, so a tap that ends in the update dialog does not count as
    // a click on the machine.
    if (_machine.doesRequireUpdate()) return askForUpdate();
    Core::recordUserStat(UserStat::TYPE_CLICK_LOBBY_MACHINE, _machine.getId());
    _tile.signalClicked.dispatch();
}

void PlayableTileItemUIMediator::tryKeys() {
    // With a price of 3, a player with 2 keys gets the tip, and one with 3 goes on to the attempt.
    if (keys() < requirement()) {
        LobbyTip::open("You need keys to unlock this game.\nLevel up to earn keys.\nYou can also buy keys in the shop.",
                       6, _tile.nextUnlockLevel());
        Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMachineLockedS);
        return;
    }
    // Set before the event goes out, so that taps are already ignored while its listeners run.
    _selector.unlocking = true;
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyApplyKeyS);
    _eventBus.dispatchEvent(
        MachineUnlockingEvent(MachineUnlockingEvent::ATTEMPT_KEY, _machine.getId(), _tile.getLockBoxPosition()));
}

void PlayableTileItemUIMediator::askForUpdate() {
    ILocalString& local = *Core::localString;
    const std::string application = local.load("ApplicationName");
    local.load("You need to update {ApplicationName} in order to play {machine name}");
    // The name's place in the sentence is left empty, as the name follows in capitals on a line of
    // its own, escaped so that no character in it is read as markup.
    const std::string body = local.replaceStrings({application, ""}, {"{ApplicationName}", "{machine name}"}) + "\n" +
                             base::text::escapeMarkup(base::text::toUpper(_machine.getMachineName()));
    const auto dialog =
        Dialog::openVar(local.load("Update Required"), body, {{local.load("Update Now")}, {local.load("Cancel")}});
    // Button 0 is the first in the list above, the one that updates. The raw pointer keeps the
    // dialog from owning itself through its own signal.
    dialog->signalPreClose.add(dialog.get(), [asked = dialog.get()] {
        if (asked->getButtonClicked() == 0) Core::forceUpdate();
    });
}

void PlayableTileItemUIMediator::requirementH(const MachineUnlockingEvent& event) {
    if (event.machineID == _machine.getId()) {
        if (requirement() <= 0) {
            _tile.animateLockOpen();
        } else {
            Core::sfxEngine->playQuickSfx(vq::sfx::LobbyLockDecrementS);
        }
        _tile.setLockedKeysNumber(requirement(), true);
    }
    // Done for events of other machines too, since their unlocking may have used up keys that this
    // tile's sheen counted on.
    updateSheen();
}

void PlayableTileItemUIMediator::updateSheen() {
    _tile.updateEnoughKeysSheenState(requirement(), keys());
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
