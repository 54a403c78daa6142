#pragma once
#include <map>
#include <string_view>
#include <vector>

#include "server/Game.h"

namespace server::features {

// One of the common, rare and epic stickers. Its id is its place in the library, from 1, and names its picture.
struct StickerKind {
    int rarity;  // its place among economy::RARITIES
    const char* english;
    const char* french;
};
constexpr int LIBRARY_SIZE = 42;
const StickerKind& stickerKind(int id);

// The stickers that a player holds, without those on his cards.
struct Stickers {
    static constexpr std::string_view KEY = "stickers";

    struct Held {
        int count = 0;
        Time<> obtained;

        void fields(auto&& field) {
            field("count", count);
            field("obtained", obtained);
        }
    };

    std::map<int, Held> held;

    int count(int id) const {
        const auto found = held.find(id);
        return found == held.end() ? 0 : found->second.count;
    }
    void add(int id, std::int64_t now, int count = 1) {
        held[id].count += count;
        held[id].obtained = now;
    }
    void putBack(int id, int count) { held[id].count += count; }
    void take(int id, int count) {
        if ((held[id].count -= count) <= 0) held.erase(id);
    }

    void fields(auto&& field) { field("held", held); }
};

// Half of all that come are stickers that the player's cards still lack.
int drawSticker(Game& game, Player& player, int rarity);
std::vector<int> drawStickers(Game& game, Player& player, int count, int rares = 0, int epics = 0);
void giveStickers(Game& game, Player& player, const std::vector<int>& stickers);

// A sticker won by a spin stands in the middle of the last reel, in place of the symbol there.
bool hasRoomForSticker(const slots::Tables& tables, const slots::Outcome& spin);

}  // namespace server::features
