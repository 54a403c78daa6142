/*
 * Shows what was in a box: the helper turns the event's loot into the items to show, and the
 * dialog gets them along with the box's type.
 */
#pragma once
#include "main/chests/ChestDialogs.h"
#include "main/chests/events/ChestOpenDialogEvent.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"

namespace client::chests::commands {

class ChestOpenDialogOpenCommand : public Command {
public:
    ChestOpenDialogOpenCommand(const events::ChestOpenDialogEvent& event, const ChestLootItemHelpers& helpers)
        : _loot(event.lootVO), _helpers(helpers) {}

    void execute() override {
        Dialog::openChestOpenDialog(_helpers.createLootItemsToShowFromLootVO(_loot), _loot.chestType);
    }

private:
    // Belongs to the event, which must still exist when execute() runs.
    const RewardLootVO& _loot;
    const ChestLootItemHelpers& _helpers;
};

}  // namespace client::chests::commands
