#pragma once
#include <cstdint>
#include <string_view>

#include "server/Economy.h"

namespace server::features {

struct Customer {
    static constexpr std::string_view KEY = "customer";

    bool hasPaid = false;
    std::int64_t firstDay = 0;  // from which sales are counted
    int extraPercent = 0;       // of coins, the most that the shop may have shown him since he logged in

    void fields(auto&& field) {
        field("hasPaid", hasPaid);
        field("firstDay", firstDay);
        field("extraPercent", extraPercent);
    }
};

const economy::Product* findProduct(std::string_view id);  // or none

}  // namespace server::features
