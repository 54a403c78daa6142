#pragma once
#include <string_view>

namespace client::data {

// The kinds of entry in the server's machine list.
struct MachineThemeDataTypes {
    static constexpr std::string_view PLAYABLE = "playable";  // and whatever else is no advert
    static constexpr std::string_view CROSSPROMO = "crosspromo";
};

}  // namespace client::data
