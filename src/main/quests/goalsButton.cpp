#include "main/quests/GoalsButton.h"
#include "main/quests/views/QuestsHUDGroup.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createGoalsButton(const HudParts& parts) {
    return create<quests::views::QuestsHUDGroup>(parts.textureGroup, parts.theme);
}

std::optional<Point> quests::GoalsButton::point() {
    if (!shown) return std::nullopt;
    const Rectangle bounds = shown->getGlobalBounds();
    return Point{bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
}

}  // namespace client
