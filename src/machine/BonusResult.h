#pragma once
#include "machine/Forward.h"

namespace machine {

// A win that is announced apart from the lines: of a bonus game, or of a coin bag.
struct BonusResult {
    static BonusResult parse(const Value& result, std::string_view winKey = "winAmount") {
        return {result[winKey].whole(), result["betAmount"].whole(), result["bw"].toBool(), result["sbw"].toBool(),
                result["mbw"].toBool()};
    }

    std::int64_t winAmount = 0;
    std::int64_t betAmount = 0;  // per line
    bool bw = false;             // a big win
    bool sbw = false;            // a super win
    bool mbw = false;            // a mega win
};

}  // namespace machine

using machine::BonusResult;
