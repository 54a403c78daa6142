#pragma once
#include "main/ui/panels/hud/HudNotificationGroup.h"

namespace client::quests::views {

// The button of goals. Stickers hop over it when they would fill a card, or stand there for a player who wants no
// interruptions.
class QuestsHUDGroup : public ui::panels::hud::HudNotificationGroup {
public:
    using HudNotificationGroup::HudNotificationGroup;

protected:
    void setUp() override;

    std::string_view getButtonStyle() const override { return ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_PRIZES_BTN; }
    std::string getIconTextureID() const override { return "icons.CARDSGOLD.STD"; }
    void createNotificationIcon() override;
    Hop hop() const override { return {.restY = 0, .height = 5, .seconds = 0.05, .hold = 0.1}; }
};

}  // namespace client::quests::views
