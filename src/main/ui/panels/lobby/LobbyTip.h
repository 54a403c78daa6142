#pragma once
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::ui::panels::lobby {

// Tells the player why his tap did nothing.
struct LobbyTip {
    static void open(std::string_view textId, double seconds = 2, double number = 0) {
        const std::string message = Core::localString->loadNumber(textId, number);
        Gui::touchTip->openTip({Core::screenWidth / 2, Core::screenHeight / 2}, message, seconds);
    }
};

}  // namespace client::ui::panels::lobby
