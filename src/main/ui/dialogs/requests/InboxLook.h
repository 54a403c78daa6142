/*
 * Gives the inbox code one way to reach the theme and one wording for a sum of coins.
 */
#pragma once
#include "main/Core.h"
#include "main/fb/RequestsInItem.h"
#include "main/ui/dialogs/Well.h"

namespace client::ui::dialogs::requests {

// What both inboxes have in common.
struct InboxLook {
    static constexpr double GAP = 8;

    static const IThemeHelper& theme() { return Core::injector->getInstance<IThemeHelper>(); }

    // An empty list sums to 0 just as worthless requests do: either is logged as an error, and the
    // text for 0 coins is still returned.
    static std::string coinsIn(const client::fb::Requests& requests) {
        std::int64_t coins = 0;
        for (const auto& request : requests) coins += request->value;
        if (coins == 0) Core::logError("_total_value WAS still ZERO!", "REQ_TOT_ZERO_VAL");
        return Core::localString->calculateCurrency(static_cast<double>(coins)) + " " +
               base::text::toLower(Core::localString->load("Coins"));
    }
};

}  // namespace client::ui::dialogs::requests
