/*
 * Asks the server to open one box of the tray. execute() checks the slot, the price and that no
 * other opening is pending, then sends the request; repliedH() or failedH() ends it. A reply first
 * refreshes the tray, then announces the contents, and last moves the tutorial on. The counter in
 * the quests model goes up before sending and down in both endings, or no further box could be
 * opened.
 */
#include "main/chests/commands/ChestOpenCommand.h"

#include "main/chests/ChestDialogs.h"
#include "main/chests/events/ChestSlotsDataEvent.h"
#include "main/chests/events/PurchaseChestEvent.h"
#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"

namespace client::chests::commands {

using events::ChestSlotsDataEvent;
using events::PurchaseChestEvent;

void ChestOpenCommand::execute() {
    const ChestSlotVO* const slot = _model.getSlotVOById(_slotId);
    if (!slot || slot->isEmpty()) return;
    // A copy, since the model's slots may be replaced before the reply is dealt with, and
    // tellOpened() still needs this type and price.
    _slot = *slot;
    if (!isPaidFor() || _quests.pendingOpenChestRequestsCounter > 0) return;
    ++_quests.pendingOpenChestRequestsCounter;
    showWaitIfSlow("ChestOpenCommand");
    await(
        _requests.sendEach("openChest", {{"numGems", _slot.openNowPrice}, {"chestIdx", _slotId}, {"type", _slot.type}}),
        "Chest open failed: " + std::to_string(_slotId) + ". Reason: ");
}

// Takes no gems, it only compares: at a price of 3, a player with 2 gets the dialog about missing
// gems, one with 3 passes.
bool ChestOpenCommand::isPaidFor() const {
    if (_slot.openNowPrice == 0 || _slot.immediatelyFree) return true;
    const PlayerData* const player = _users.currentPlayer();
    if (!player || player->getGems()->get() < _slot.openNowPrice) {
        Dialog::openNotEnoughGemsDialog(false);
        return false;
    }
    if (_asksFirst) Dialog::openOpenChestsWithGemsConfirmationDialog(_slot);
    // Where the question is asked, this attempt ends here; it takes another event, without the
    // question, to open the box.
    return !_asksFirst;
}

void ChestOpenCommand::repliedH(const Value& reply) {
    --_quests.pendingOpenChestRequestsCounter;
    _eventBus.dispatchEvent(ChestSlotsDataEvent(ChestSlotsDataEvent::PARSE, reply["userQuestData"]));
    if (reply["chestContents"].size() > 0) tellOpened(reply);  // else it was open already, or its time is not up
    // What was in it is shown first: the next step starts after that.
    using cheststutorial::events::ChestStagedTutorialEvent;
    const auto step = cheststutorial::enums::ChestTutorialStageTypeEnum::BAKINGBOX;
    if (_tutorial.currentStage() != step) return;
    _eventBus.dispatchEvent(ChestStagedTutorialEvent(ChestStagedTutorialEvent::STAGE_COMPLETED, step));
}

void ChestOpenCommand::tellOpened(const Value& reply) const {
    // If the shop doesn't know the kind, the event carries a box with nothing but its type set.
    const ChestVO* const type = _shop.getChestVOByType(_slot.type);
    _eventBus.dispatchEvent(
        PurchaseChestEvent(PurchaseChestEvent::PURCHASED, type ? *type : ChestVO{.type = _slot.type}, reply,
                           {.openNowPrice = _slot.openNowPrice, .immediatelyFree = _slot.immediatelyFree}));
}

void ChestOpenCommand::failedH(const Value&) {
    --_quests.pendingOpenChestRequestsCounter;
}

}  // namespace client::chests::commands
