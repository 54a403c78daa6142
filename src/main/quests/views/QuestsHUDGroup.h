#pragma once
#include "main/ui/panels/hud/HudNotificationGroup.h"

namespace client::quests::views {

// The button of goals. Stickers hop over it when they would fill a card, or stand there for a player who wants no
// interruptions.
class QuestsHUDGroup : public ui::panels::hud::HudNotificationGroup {
public:
    using HudNotificationGroup::HudNotificationGroup;

    void setVerbose(bool verbose);

protected:
    void setUp() override;

    std::string_view getButtonStyle() const override { return ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_PRIZES_BTN; }
    std::string getIconTextureID() const override { return "quests.CardReady"; }
    void createNotificationIcon() override;
    void resetPositions() override;
    void updateNotificationTweens(double dt) override;

private:
    bool _isVerbose = true;
};

}  // namespace client::quests::views
