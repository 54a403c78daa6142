#pragma once
#include "main/chests/ChestDialogs.h"
#include "main/chests/events/ChestInfoEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::chests::commands {

// Opens the dialog about a box of the tray, unless a new one is flying there. What a box of its kind holds stands in
// the shop; how many coins this one holds, the tray knows.
class ChestInfoOpenDialogCommand : public Command {
public:
    ChestInfoOpenDialogCommand(const events::ChestInfoEvent& event, ChestsModel& model, const ShopModel& shop)
        : _slotId(event.slotId), _model(model), _shop(shop) {}

    void execute() override {
        const ChestSlotVO* const slot = _model.getSlotVOById(_slotId);
        if (!slot || slot->isEmpty() || _model.isAwardedChestInProgress) return;
        const ChestVO* const kind = _shop.getChestVOByType(slot->type);
        if (!kind) return;
        ChestVO box = *kind;
        box.minCoins = slot->minCoins;
        box.maxCoins = slot->maxCoins;
        box.coins = slot->coins;
        Dialog::openChestInfoDialog(_slotId, box);
    }

private:
    const int _slotId;
    ChestsModel& _model;
    const ShopModel& _shop;
};

}  // namespace client::chests::commands
