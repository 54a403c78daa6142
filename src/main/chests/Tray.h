#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"

namespace client::chests {

namespace views {
class ChestsPanel;
}

// Where a new box finds its place: there is one tray for all screens.
struct Tray : Locator {
    static inline auto& panel = field<views::ChestsPanel*>();

    static std::optional<Point> awardedBoxPoint();
};

}  // namespace client::chests
