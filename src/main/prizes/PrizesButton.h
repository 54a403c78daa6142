#pragma once
#include <optional>

#include "Vocabulary.h"
#include "main/Locator.h"

namespace client::prizes {

namespace views {
class PrizesHudButton;
}

// Where the prizes that a machine throws fly to. In the present prize system there is no such button.
struct PrizesButton : Locator {
    static inline auto& shown = field<views::PrizesHudButton*>();

    static std::optional<Point> point();
    static void burst();
};

}  // namespace client::prizes
