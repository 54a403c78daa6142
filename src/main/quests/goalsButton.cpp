#include "main/quests/views/QuestsHUDGroup.h"
#include "main/ui/panels/hud/HudControls.h"

namespace client {

HudControl createGoalsButton(const HudParts& parts) {
    return create<quests::views::QuestsHUDGroup>(parts.textureGroup, parts.theme);
}

}  // namespace client
