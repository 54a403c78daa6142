/*
 * Puts what the game shows and what the server has recorded for a player into two lines of text
 * that match when both agree. The table HOLDINGS pairs a reader of the game's models in Core with
 * a reader of the server's player, and holdingsInGame() and holdingsOnServer() walk it in the same
 * order. The functions before it do the sums and the joining that do not fit into a row. The
 * game's side needs Core to be set up with a current user.
 */
#pragma once
#include "base/Json.h"
#include "main/Core.h"
#include "main/chests/models/ChestsModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/shop/models/ShopModel.h"
#include "server/Player.h"
#include "server/features/Boxes.h"
#include "server/features/Collections.h"
#include "server/features/Stickers.h"

namespace support {

// Something that a player owns, and that game and server each count by themselves. Whenever he rests, both must have
// the same: a feature that gives or takes anything adds its row to HOLDINGS. Experience has none: what the bar misses
// of a spin that he has left, it learns at the next start.
struct Holding {
    const char* name;
    std::function<Value()> inGame;
    std::function<Value(server::Player&)> onServer;

    // The comparison is one of text, so the amount becomes a whole number before it is written.
    static Value whole(const std::shared_ptr<ActiveNumber>& number) { return base::number::toInt64(number->get()); }
    static client::data::PlayerData& player() { return Core::userData->getPlayerData(); }
};

// Goes through the playable machines and their prize symbols, while the server's sum takes
// whatever its record holds. The two agree only as long as the record has no prizes outside of
// these.
inline std::int64_t prizesInGame() {
    std::int64_t prizes = 0;
    for (const auto& machine : Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas()) {
        const auto progress = Core::collectionUserProgress->getMachineProgress(machine->getId());
        for (const int symbol : machine->getPrizeSymbolList()) {
            prizes += progress->getSymbolProgress(symbol)->numPrizes();
        }
    }
    return prizes;
}
inline std::int64_t prizesOnServer(server::Player& player) {
    std::int64_t prizes = 0;
    for (const auto& [machine, progress] : player.record<server::features::Collections>().machines) {
        for (const auto& [id, symbol] : progress.symbols) prizes += symbol.prizes;
    }
    return prizes;
}

inline std::int64_t stickersInGame() {
    std::int64_t stickers = 0;
    for (const Sticker& sticker : Core::injector->getInstance<ShopModel>().availableStickers) {
        // Achievements are in the same list but are left out of the count. The server's sum has no
        // such filter: a count held there for one would make the lines differ.
        if (!sticker->isAchievement()) stickers += sticker->num;
    }
    return stickers;
}
inline std::int64_t stickersOnServer(server::Player& player) {
    std::int64_t stickers = 0;
    for (const auto& [id, held] : player.record<server::features::Stickers>().held) stickers += held.count;
    return stickers;
}

// The kinds of boxes in the tray, in their order.
inline std::string trayInGame() {
    std::string tray;
    // The bar after each slot keeps the place of an empty one: with four slots, type a in the
    // first and b in the third, the text is "a||b||".
    for (const ChestSlotVO& slot : Core::injector->getInstance<ChestsModel>().chestSlots) tray += slot.type + "|";
    return tray;
}
inline std::string trayOnServer(server::Player& player) {
    const auto& boxes = player.record<server::features::Boxes>().tray;
    std::string tray;
    // Counts through the slot numbers and not through the map, which has no entry for an empty
    // slot. That slot still adds its bar, as in the game.
    for (int slot = 0; slot < ChestsModel::SLOTS; ++slot) {
        tray += (boxes.contains(slot) ? boxes.at(slot).type : "") + "|";
    }
    return tray;
}

// Both functions of a row must give the same kind of value, since 5 and "5" are written
// differently. They read their models only when called, so the table itself may exist before Core
// is filled.
inline const Holding HOLDINGS[] = {
    {"coins", [] { return Holding::whole(Holding::player().getCoins()); },
     [](server::Player& player) { return toValue(player.coins); }},
    {"gems", [] { return Holding::whole(Holding::player().getGems()); },
     [](server::Player& player) { return toValue(player.gems); }},
    {"keys", [] { return Holding::whole(Core::userManager->currentPlayer()->keysCollected()); },
     [](server::Player& player) { return toValue(player.keys); }},
    {"level", [] { return Holding::whole(Holding::player().getLevel()); },
     [](server::Player& player) { return Value(player.level); }},
    {"prizes", [] { return Value(prizesInGame()); },
     [](server::Player& player) { return Value(prizesOnServer(player)); }},
    {"stickers", [] { return Value(stickersInGame()); },
     [](server::Player& player) { return Value(stickersOnServer(player)); }},
    {"tray", [] { return Value(trayInGame()); }, [](server::Player& player) { return Value(trayOnServer(player)); }},
    {"VIP points", [] { return Value(Holding::player().vipPoints()); },
     [](server::Player& player) { return Value(player.vipPoints); }},
};

// "50000 coins, 25 gems, ...": two lines that can be compared.
inline std::string holdingsInGame() {
    std::vector<std::string> all;
    for (const Holding& each : HOLDINGS) all.push_back(base::json::write(each.inGame()) + " " + each.name);
    return base::text::join(all, ", ");
}
// The rows take a player they could change, so this one comes by value: they are bound to the copy
// and not to the caller's object.
inline std::string holdingsOnServer(server::Player player) {
    std::vector<std::string> all;
    for (const Holding& each : HOLDINGS) all.push_back(base::json::write(each.onServer(player)) + " " + each.name);
    return base::text::join(all, ", ");
}

}  // namespace support
