#pragma once
#include "server/features/Boxes.h"
#include "server/features/Friends.h"
#include "server/features/QuestCards.h"
#include "server/features/Stickers.h"
#include "support/MachineVisit.h"

namespace support {

// What a player finds when he comes back, as if he had played for it. He has yet to take it.
struct Windfall {
    // One is unlocked; the other costs time or chips.
    static void boxes(server::Player& player) {
        using server::features::Boxes;
        Boxes& boxes = player.record<Boxes>();
        for (const int slot : {0, 1}) {
            boxes.won += !boxes.tray.contains(slot);
            boxes.tray[slot] = {.type = "gold",
                                .seconds = 3600,
                                .ready = slot == 0 ? server::Clock().now() - 60 : Boxes::NOT_STARTED,
                                .loot = {.coins = 1000, .gems = 15, .stickers = {1, 2, 3, 25}}};
        }
    }

    // It lacks one sticker, which he holds: the first of FIRST_BOX_STICKERS. Gives its id.
    static int card(server::Player& player) {
        using server::features::Card;
        using server::features::QuestCards;
        QuestCards& quests = player.record<QuestCards>();
        Card card{.id = ++quests.dealt,
                  .machine = MachineVisit::FLORAL,
                  .end = std::int64_t{quests.dailyUntil},
                  .coins = 1000,
                  .gems = 5,
                  .stickers = 3};
        for (const int sticker : server::economy::FIRST_BOX_STICKERS) card.slots.push_back({sticker, 1, 1});
        card.slots.front().applied = 0;
        player.record<server::features::Stickers>().add(card.slots.front().sticker, server::Clock().now());
        quests.cards.insert(quests.cards.begin(), card);
        return card.id;
    }

    // Yesterday nobody had more points.
    static void tournament(server::Player& player) {
        using base::Value;
        const Value round = Value::object(
            {{"period", server::Clock().today() - 1}, {"group", player.id}, {"level", player.level}, {"step", 0}});
        Value record = player.saved();
        record.set("tournament", Value::object({{"round", round}, {"score", 1'000'000'000'000}}));
        player.restore(record);
    }

    static void gifts(server::Player& player) {
        using server::features::Friends;
        Friends& friends = player.record<Friends>();
        for (const int sender : {0, 1, 2}) {
            friends.inbox.push_back({.id = ++friends.lastId,
                                     .sender = server::features::ComputerFriend::uid(sender),
                                     .coins = server::economy::COINS_FROM_A_FRIEND});
        }
    }
};

}  // namespace support
