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
    if (!shown) return std::nullopt;
    const Rectangle bounds = shown->getGlobalBounds();
    return Point{bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
}

}  // namespace client
