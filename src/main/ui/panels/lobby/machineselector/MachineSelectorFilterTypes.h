#pragma once
#include <string_view>

namespace client::ui::panels::lobby::machineselector {

// Which machines the lobby lists. The values are stored, and the server may name one.
struct MachineSelectorFilterTypes {
    using Id = std::string_view;

    static constexpr Id THREE_REEL = "MachineSelectorFilterTypes_THREE_REEL";
    static constexpr Id FIVE_REEL = "MachineSelectorFilterTypes_FIVE_REEL";
    static constexpr Id RECENT = "MachineSelectorFilterTypes_RECENT";
    // Nobody can choose these; they list what FIVE_REEL does.
    static constexpr Id ALL = "MachineSelectorFilterTypes_ALL";
    static constexpr Id NEW = "MachineSelectorFilterTypes_NEW";
    static constexpr Id LOCKED = "MachineSelectorFilterTypes_LOCKED";

    static bool isSelectable(Id type) { return type == THREE_REEL || type == FIVE_REEL || type == RECENT; }
};

}  // namespace client::ui::panels::lobby::machineselector
