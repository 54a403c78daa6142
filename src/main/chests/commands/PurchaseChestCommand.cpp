/*
 * Buys a box for gems and passes the server's reply on, together with the box, as a PURCHASED
 * event.
 */
#include "main/chests/commands/PurchaseChestCommand.h"

#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"

namespace client::chests::commands {

using events::PurchaseChestEvent;

void PurchaseChestCommand::execute() {
    const PlayerData* const player = _users.currentPlayer();
    // A balance equal to the price is enough: 50 gems buy a box for 50, while 49, or no current
    // player, open the dialog and send nothing.
    if (!player || player->getGems()->get() < _box.price) return Dialog::openNotEnoughGemsDialog(true);
    showWait("PurchaseChestCommand");
    await(_requests.send("purchaseChestWithGems", {{"numGems", _box.price}, {"chestType", _box.type}}),
          "Error purchasing chest: " + _box.type + " for " + std::to_string(_box.price) + " gems. Reason: ");
}

void PurchaseChestCommand::repliedH(const Value& reply) {
    if (reply["chestContents"].size() == 0) return;  // his gems went for something else meanwhile
    _eventBus.dispatchEvent(PurchaseChestEvent(PurchaseChestEvent::PURCHASED, _box, reply));
}

}  // namespace client::chests::commands
