#pragma once
#include <cstdint>
#include <optional>
#include <string_view>

#include "server/Time.h"

namespace server::features {

// What a player has lost on the machine before him. Whatever pays or costs coins there has a part in it.
struct Loss {
    static constexpr std::string_view KEY = "loss";

    std::int64_t coins = 0;               // since the machine was opened; below 0 if he has won
    std::optional<std::int64_t> atOrder;  // He may play on before the store has his money.
    std::int64_t lastBet = 0;
    Day offeredDay;  // on which he could buy it back

    void fields(auto&& field) {
        field("coins", coins);
        field("atOrder", atOrder);
        field("lastBet", lastBet);
        field("offeredDay", offeredDay);
    }
};

}  // namespace server::features
