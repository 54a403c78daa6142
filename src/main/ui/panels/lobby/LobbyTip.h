#pragma once
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::ui::panels::lobby {

// Tells the player why his tap did nothing, at the foot of the screen: there it covers no machine's name.
struct LobbyTip {
    static void open(std::string_view textId, double seconds = 2, double number = 0) {
        constexpr double RISE = 50;  // of its middle
        const std::string message = Core::localString->loadNumber(textId, number);
        Gui::touchTip->openTip({Core::screenWidth / 2, Core::screenHeight - RISE}, message, seconds);
    }
};

}  // namespace client::ui::panels::lobby
