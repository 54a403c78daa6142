#pragma once
#include "main/Core.h"

namespace client::ui::dialogs {

// For what a full-screen dialog lays out only once: on a screen that has narrowed since it is shown smaller. `around`
// is the box in whose middle it stands.
inline void shrinkToScreen(const UIObject& content, UIBox& around) {
    constexpr double EDGES = 20;  // of the frame
    const double scale = std::min(
        {1.0, (Core::screenWidth - EDGES) / content.getWidth(), (Core::screenHeight - EDGES) / content.getHeight()});
    around.setScale(scale, scale);
    around.setOffset(around.getWidth() * (1 - scale) / 2, around.getHeight() * (1 - scale) / 2);
}

}  // namespace client::ui::dialogs
