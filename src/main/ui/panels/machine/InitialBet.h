#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::machine {

// What settles the bet at which a machine opens.
struct InitialBet {
    // The option nearest to what the first of these asks for: the staff's forced spin, the saved bet, the
    // configuration, the balance, or else the largest modest one. The forced bet is taken out of `bootVars`.
    std::int64_t determine(const std::vector<std::int64_t>& options, Value bootVars) const;

    std::int64_t savedBet = 0;
    double balance = 0;
    int lines = 1;
    bool followsBalance = false;  // his cohort
    bool isAdmin = false;
};

}  // namespace client::ui::panels::machine
