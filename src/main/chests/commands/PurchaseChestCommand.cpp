#include "main/chests/commands/PurchaseChestCommand.h"

#include "main/data/PlayerData.h"
#include "main/shop/ShopDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace client::chests::commands {

using events::PurchaseChestEvent;

void PurchaseChestCommand::execute() {
    const PlayerData* const player = _users.currentPlayer();
    if (!player || player->getGems()->get() < _box.price) return Dialog::openNotEnoughGemsDialog(true);
    _context.detain(*this);
    _loading = Dialog::openLoading("PurchaseChestCommand");
    _requests.send("purchaseChestWithGems", {{"numGems", _box.price}, {"chestType", _box.type}})
        .then(this, &PurchaseChestCommand::boughtH)
        .otherwise(this, &PurchaseChestCommand::failedH);
}

void PurchaseChestCommand::boughtH(const Value& reply) {
    const Hold hold(*this);
    end();
    if (reply["chestContents"].size() == 0) return;  // his gems went for something else meanwhile
    _eventBus.dispatchEvent(PurchaseChestEvent(PurchaseChestEvent::PURCHASED, _box, reply));
}

void PurchaseChestCommand::failedH(const Value& error) {
    const Hold hold(*this);
    end();
    Log::debug(this, "Error purchasing chest: ", _box.type, "for ", _box.price, " gems. Reason: ", error);
}

void PurchaseChestCommand::end() {
    if (const auto loading = _loading.lock()) loading->close();
    _context.release(*this);
}

}  // namespace client::chests::commands
