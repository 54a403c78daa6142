#pragma once
#include <string_view>

#include "server/Game.h"
#include "server/features/Friends.h"

namespace server::features {

// What friends give and ask of each other in the old prize system: symbols of a machine's collection. Each is named by
// a code, the machine's id times 1000 plus the symbol's; a request may have several, with commas between them.
struct FriendPrizes {
    static constexpr std::string_view GIFT = "14";
    static constexpr std::string_view QUESTION = "20";

    static bool isOne(const Friends::Request& request) { return request.type == GIFT || request.type == QUESTION; }

    // The player pays for asking, and `contact` sends the prize after a while. The request's address has its code.
    static void ask(Game& game, Player& player, Friends::Contact& contact, std::string_view address);
    static void sendAnswers(Friends& friends, std::int64_t now);
    // A friend gives a prize of a collection that the player has begun, or asks him for one.
    static void sendOne(Game& game, Player& player, Friends& friends);
    // The client counts the prizes of a gift by itself.
    static void accept(const Game& game, Player& player, const Friends::Request& gift);
};

}  // namespace server::features
