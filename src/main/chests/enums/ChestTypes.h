#pragma once
#include <array>

#include "Vocabulary.h"

namespace client::chests::enums {

// The kinds of prize boxes, as the server names them, and as the player reads them.
struct ChestTypes {
    static constexpr std::string_view FREE = "free";  // the hourly one
    static constexpr std::string_view DAILY = "daily";
    static constexpr std::string_view SILVER = "silver";
    static constexpr std::string_view GOLDEN = "gold";
    static constexpr std::string_view EMERALD = "emerald";
    static constexpr std::string_view PLATINUM = "platinum";
    static constexpr std::string_view DIAMOND = "diamond";

    static constexpr std::array ALL = {FREE, DAILY, SILVER, GOLDEN, EMERALD, PLATINUM, DIAMOND};

    // Empty for a type that is not among them. The texts are still to be translated.
    static std::string_view getNameByType(std::string_view type) { return find(type).name; }
    static std::string_view getShortNameByType(std::string_view type) { return find(type).shortName; }
    static bool isKnown(std::string_view type) { return !find(type).name.empty(); }

private:
    struct Names {
        std::string_view type, name, shortName;
    };
    static constexpr Names NAMES[] = {{FREE, "Free Box", "Free"},
                                      {DAILY, "Daily Coins Bonus", "Daily Coins"},
                                      {SILVER, "Silver Star Box", "Silver Star"},
                                      {GOLDEN, "Gold Star Box", "Gold Star"},
                                      {EMERALD, "Lucky Box", "Lucky"},
                                      {PLATINUM, "Royal Box", "Royal"},
                                      {DIAMOND, "Diamond Box", "Diamond"}};

    static Names find(std::string_view type) {
        const auto* const found = std::ranges::find(NAMES, type, &Names::type);
        return found == std::end(NAMES) ? Names{} : *found;
    }
};

}  // namespace client::chests::enums

using client::chests::enums::ChestTypes;
