/*
 * Opens the dialog that shows a reward. The event's loot is first turned into the items to show,
 * and the dialog also gets the title's picture and the type of event that stands for the collected
 * reward. It asks for a priority turn among the dialogs.
 */
#pragma once
#include "main/Dialog.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"
#include "main/quests/events/RewardDialogEvent.h"
#include "main/quests/views/RewardDialog.h"

namespace client::quests::commands {

class RewardDialogOpenCommand : public Command {
public:
    RewardDialogOpenCommand(const events::RewardDialogEvent& event, const ChestLootItemHelpers& helpers)
        : _event(event), _helpers(helpers) {}

    void execute() override {
        Dialog::open<views::RewardDialog>(Dialog::Turn::PRIORITY,
                                          _helpers.createLootItemsToShowFromLootVO(_event.lootVO),
                                          _event.titleTextureName, _event.rewardCollectedEventType);
    }

private:
    const events::RewardDialogEvent& _event;
    const ChestLootItemHelpers& _helpers;
};

}  // namespace client::quests::commands
