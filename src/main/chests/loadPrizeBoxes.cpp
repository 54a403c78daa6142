/*
 * Builds the tray of prize boxes when a player is loaded, hangs it in the HUD overlay, and later
 * tells where in it an awarded box belongs.
 */
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/PlayerLoad.h"
#include "main/chests/Tray.h"
#include "main/chests/views/ChestsPanel.h"

namespace client {

void loadPrizeBoxes(const app::PlayerLoad& load) {
    const auto tray = create<chests::views::ChestsPanel>(sharedFrom(Core::persistanttextureGroup),
                                                         Core::injector->getInstance<IThemeHelper>());
    load.forLogin.hold(chests::Tray::panel, tray);
    Gui::hudPanelOverlay->addChild(tray->getUI());
}

// Without a tray or an awarded box there is no point to give, so callers must check the result.
std::optional<Point> chests::Tray::awardedBoxPoint() {
    const auto& awarded = Core::injector->getInstance<ChestsModel>().awardedChestSlotVO;
    return panel && awarded ? std::optional(panel->getTilePointByID(awarded->slotId)) : std::nullopt;
}

}  // namespace client
