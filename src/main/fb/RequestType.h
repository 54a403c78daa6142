#pragma once
#include "Vocabulary.h"

namespace client::fb {

// What friends send each other. The server and the social network know these codes.
struct RequestType {
    static constexpr const char* INVITE = "1";
    static constexpr const char* NEIGHBOR = "2";
    static constexpr const char* FREE_CREDITS = "8";  // also the answer to coins
    static constexpr const char* ASK_FOR_COINS = "9";
    static constexpr const char* FIVE_IN_A_ROW_COINS = "10";
    static constexpr const char* BONUS_GAME_COINS = "11";
    static constexpr const char* RANK_UP_COINS = "12";
    static constexpr const char* BONUS_BONANZA_COINS = "13";
    static constexpr const char* COLLECTIONS_SYMBOL = "14";  // the answer to who asks for one
    static constexpr const char* COLLECTIONS_SYMBOL_REWARD = "15";
    static constexpr const char* COLLECTIONS_TIER_REWARD = "16";
    static constexpr const char* FREE_CREDITS_SHARE_RESPONSE = "18";
    static constexpr const char* ASK_FOR_COLLECTIONS_SYMBOL = "20";
    static constexpr const char* FREE_SPIN_CREDITS = "21";
    static constexpr const char* JACKPOT_WIN_COINS = "22";

    static bool isInvite(std::string_view type);
    static bool isCoin(std::string_view type);   // it brings coins
    static bool isShare(std::string_view type);  // of something that the player has won
    static bool isPrize(std::string_view type) { return isPrizeAsk(type) || isPrizeSent(type); }
    static bool isPrizeAsk(std::string_view type) { return type == ASK_FOR_COLLECTIONS_SYMBOL; }
    static bool isPrizeSent(std::string_view type) { return type == COLLECTIONS_SYMBOL; }

    // Two types count against the same allowance.
    static std::string normaliseSendExclusion(std::string_view type) {
        return std::string(type == NEIGHBOR ? INVITE : type);
    }
};

}  // namespace client::fb

using client::fb::RequestType;
