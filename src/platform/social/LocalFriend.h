#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

#include "base/Value.h"

namespace platform::social {

// A friend of the player on the local network. The game server plays him, and counts the same numbers.
struct LocalFriend {
    static constexpr std::int64_t FIRST_ID = 700'000'001;
    static constexpr int COUNT = 12;
    static constexpr int CROWD = 120;  // the most that a test may order

    int place = 0;

    static std::optional<LocalFriend> find(std::string_view id);
    std::string id() const;
    base::Value profile() const;

    // Somebody's picture, as profiles name it: where the content has it.
    static base::Value picture(const std::string& id);
};

}  // namespace platform::social
