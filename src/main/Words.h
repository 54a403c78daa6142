#pragma once
#include "main/Core.h"

namespace client {

// A text in the player's language.
inline std::string local(std::string_view id) {
    return Core::localString->load(id);
}

// An amount of coins or the like, its digits grouped as in the player's language.
inline std::string amountText(double amount) {
    return Core::localString->calculateCurrency(amount);
}

// "10%", which French writes with a space.
inline std::string percentText(double percent) {
    return Core::localString->loadNumber("{number}%", percent);
}

}  // namespace client
