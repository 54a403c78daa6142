/*
 * Gives thrown prizes their target on the HUD and creates the button only for players with legacy
 * prizes; without a button, point() is empty and burst() does nothing.
 */
#include "main/prizes/PrizesButton.h"
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/prizes/views/PrizesHudButton.h"

namespace client {

std::optional<Point> prizes::PrizesButton::point() {
    return shown ? std::optional(shown->getGlobalBounds().middle()) : std::nullopt;
}

void prizes::PrizesButton::burst() {
    if (shown) shown->burst();
}

HudControl createPrizesButton(const HudParts& parts) {
    if (!Core::userManager->currentPlayer()->hasLegacyPrizes()) return {};
    return create<prizes::views::PrizesHudButton>(parts);
}

}  // namespace client
