/*
 * Builds the HUD button of the prize boxes from the given texture group and theme, with its own
 * click sound.
 */
#include "main/chests/views/ChestsHUDGroup.h"
#include "main/ui/panels/hud/HudControls.h"
#include "vq/sfx/Sounds.h"

namespace client {

HudControl createPrizeBoxButton(const HudParts& parts) {
    const auto group = create<chests::views::ChestsHUDGroup>(parts.textureGroup, parts.theme);
    group->hudPanelButton().setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    return group;
}

}  // namespace client
