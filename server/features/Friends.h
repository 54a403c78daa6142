// The friends of whoever is signed in to the local network. They are played here, and their names say so.
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "server/Game.h"
#include "server/Player.h"

namespace server::features {

// No account can have one of their numbers, which the local network counts alike.
struct ComputerFriend {
    static constexpr std::int64_t FIRST = 700000001;
    static constexpr int COUNT = 12;
    static constexpr int CROWD = 120;  // that a test may call up; those beyond the twelve only send coins back

    static std::string uid(int place) { return keyOf(FIRST + place); }
    static bool has(std::string_view uid, int count = CROWD);
};

// What a player and his friends have sent each other.
struct Friends {
    static constexpr std::string_view KEY = "friends";
    static constexpr const char* GIFT = "8";
    static constexpr int SLOWEST_ANSWER = 10 * 60;  // seconds

    // It waits in his inbox until he has answered it. Only coins have a value.
    struct Request {
        std::int64_t id = 0;
        std::string sender;
        std::string type = GIFT;
        std::string subtype;
        std::int64_t coins = 0;

        void fields(auto&& field) {
            field("id", id);
            field("sender_uid", sender);
            field("inv_type", type);
            field("inv_subtype", subtype);
            field("v", coins);
        }
    };

    struct Sent {
        std::string id;
        Time<> time;

        void fields(auto&& field) {
            field("id", id);
            field("time", time);
        }
    };
    struct Contact {
        std::map<std::string, Sent> sent;  // by the player, the last of each type
        Time<> promised;                   // when the friend last decided to answer
        Time<SLOWEST_ANSWER> due;          // when he will; 0 if he has
        std::string prize;                 // that he will send at `prizeDue`
        Time<SLOWEST_ANSWER> prizeDue;

        void fields(auto&& field) {
            field("sent", sent);
            field("promised", promised);
            field("due", due);
            field("prize", prize);
            field("prizeDue", prizeDue);
        }
    };

    static std::int64_t answerTime(Game& game);  // of a friend who hears of something now

    std::vector<Request> inbox;
    std::int64_t lastId = 0;
    std::map<std::string, Contact> contacts;
    Time<economy::FRIENDS_PERIOD> nextGifts;  // 0: he has never been here
    int nextGiver = 0;
    Time<> periodStart;  // at the first gift that he collected
    int collected = 0;   // since then

    void fields(auto&& field) {
        field("inbox", inbox);
        field("lastId", lastId);
        field("contacts", contacts);
        field("nextGifts", nextGifts);
        field("nextGiver", nextGiver);
        field("periodStart", periodStart);
        field("collected", collected);
    }
};

}  // namespace server::features
