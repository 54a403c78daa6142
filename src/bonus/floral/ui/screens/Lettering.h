#pragma once
#include "main/ui/FontCore.h"

namespace bonus::floral::ui::screens {

constexpr std::uint32_t WHITE = 0xFFFFFF;
const platform::drawing::GlowFilter OUTLINE{.color = 0, .blurX = 4, .blurY = 4, .strength = 3};

// The hand in which all of the game is written.
inline TextStyle script(double size, std::uint32_t color = WHITE, platform::drawing::FilterList filters = {}) {
    return {FontCore::segoeScriptBoldFont, size, color, std::move(filters)};
}

}  // namespace bonus::floral::ui::screens
