/*
 * Sorts request codes into groups by searching short fixed lists. The groups overlap: "11" brings
 * coins and is a share, while "14" is a share without coins, so each group has to be tested for
 * itself.
 */
#include "main/fb/RequestType.h"

namespace client::fb {

namespace {

template <std::size_t N>
bool isAmong(const char* const (&types)[N], std::string_view type) {
    // Since the sought value is a string view, the comparison goes by characters and not by
    // pointer.
    return std::ranges::find(types, type) != std::end(types);
}

}  // namespace

bool RequestType::isInvite(std::string_view type) {
    return isAmong({INVITE, NEIGHBOR}, type);
}

bool RequestType::isCoin(std::string_view type) {
    return isAmong({FREE_CREDITS, FIVE_IN_A_ROW_COINS, BONUS_GAME_COINS, RANK_UP_COINS, BONUS_BONANZA_COINS,
                    COLLECTIONS_SYMBOL_REWARD, COLLECTIONS_TIER_REWARD, FREE_SPIN_CREDITS},
                   type);
}

bool RequestType::isShare(std::string_view type) {
    return isAmong({FIVE_IN_A_ROW_COINS, BONUS_GAME_COINS, RANK_UP_COINS, BONUS_BONANZA_COINS, COLLECTIONS_SYMBOL,
                    COLLECTIONS_SYMBOL_REWARD, COLLECTIONS_TIER_REWARD},
                   type);
}

}  // namespace client::fb
