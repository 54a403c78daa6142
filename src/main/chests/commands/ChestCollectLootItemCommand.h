/*
 * Adds the coins or gems of a revealed item to the player's balance and marks the item, so that a
 * second run adds nothing.
 */
#pragma once
#include "main/chests/events/ChestLootItemEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::chests::commands {

// Books what was revealed, once. Stickers come with the server's inventory.
class ChestCollectLootItemCommand : public Command {
public:
    ChestCollectLootItemCommand(const events::ChestLootItemEvent& event, const UserManager& users)
        : _item(*event.lootItemVO), _users(users) {}

    void execute() override {
        PlayerData* const player = _users.currentPlayer();
        // The mark is set before the player is looked at: without a player, the item counts as
        // collected all the same.
        if (std::exchange(_item.collected, true) || !player) return;
        const auto amount = static_cast<double>(_item.amountAwarded);
        if (_item.type == ChestLootItemVO::Type::COINS) player->getCoins()->add(amount);
        if (_item.type == ChestLootItemVO::Type::GEMS) player->getGems()->add(amount);
    }

private:
    // The event's own item, not a copy, or the mark would be lost with this command.
    ChestLootItemVO& _item;
    const UserManager& _users;
};

}  // namespace client::chests::commands
