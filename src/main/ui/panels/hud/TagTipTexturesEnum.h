/*
 * Gives the theme ids of a background and a pointer in two colours, for the two id parameters of
 * TagWithText's constructor.
 */
#pragma once

namespace client::ui::panels::hud {

// The pictures of a TagWithText.
struct TagTipTexturesEnum {
    static constexpr const char* BKG_GREEN = "panels.hud.tagBkgGreen";
    static constexpr const char* BKG_BLUE = "panels.hud.tagBkgBlue";
    static constexpr const char* POINTER_GREEN = "panels.hud.tagPointerGreen";
    static constexpr const char* POINTER_BLUE = "panels.hud.tagPointerBlue";
};

}  // namespace client::ui::panels::hud
