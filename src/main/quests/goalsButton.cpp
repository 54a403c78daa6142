/*
 * Builds the HUD's button for the goals with its click sound, and gives the middle of the button
 * on show, or no point while there is none.
 */
#include "main/quests/GoalsButton.h"
#include "main/quests/views/QuestsHUDGroup.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createGoalsButton(const HudParts& parts) {
    const auto group = create<quests::views::QuestsHUDGroup>(parts.textureGroup, parts.theme);
    group->hudPanelButton().setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return group;
}

std::optional<Point> quests::GoalsButton::point() {
    return shown ? std::optional(shown->getGlobalBounds().middle()) : std::nullopt;
}

}  // namespace client
