#pragma once
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/buttons/MainButtonPart.h"

namespace client::ui::panels::machine::hud::buttons {

// Shown while the machine spins by itself; a tap ends that.
class AutoButton : public MainButtonPart {
public:
    explicit AutoButton(const std::shared_ptr<TextureGroup>& textureGroup)
        : MainButtonPart("AutoButton", "panels.machine.hud.StopButtonOn") {
        with(_face, {theme().text(textureGroup, local("AUTO"), "TextIDs_MACHINE_BUTTON_AUTO_TEXT"),
                     theme().text(textureGroup, local("PRESS TO STOP"), "TextIDs_MACHINE_BUTTON_AUTO_HINT_TEXT")});
    }
};

}  // namespace client::ui::panels::machine::hud::buttons
