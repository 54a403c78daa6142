#pragma once
#include <optional>

#include "Vocabulary.h"
#include "main/Locator.h"

namespace client::quests {

namespace views {
class QuestsHUDGroup;
}

// Where stickers that a spin brings fly to: the button of the bar that is shown.
struct GoalsButton : Locator {
    static inline auto& shown = field<views::QuestsHUDGroup*>();

    static std::optional<Point> point();
};

}  // namespace client::quests
