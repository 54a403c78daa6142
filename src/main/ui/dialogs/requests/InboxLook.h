#pragma once
#include "main/Core.h"
#include "main/ui/dialogs/Well.h"

namespace client::ui::dialogs::requests {

// What both inboxes have in common.
struct InboxLook {
    static constexpr double GAP = 8;

    static const IThemeHelper& theme() { return Core::injector->getInstance<IThemeHelper>(); }

    static Point middleOf(const UIObject& object) {
        const Rectangle bounds = object.getGlobalBounds();
        return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
    }
};

}  // namespace client::ui::dialogs::requests
