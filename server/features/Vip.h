#pragma once
#include <cstdint>

namespace server::features {

// A rank of the VIP programme, with its extras in per cent.
struct VipTier {
    const char* id;
    const char* name;
    std::int64_t points;  // at which it starts
    int extraOnPurchase;
    int extraHourly;
    int extraDaily;
    bool hasOffers;
    bool hasSupport;

    static const VipTier& at(std::int64_t points);
};

}  // namespace server::features
