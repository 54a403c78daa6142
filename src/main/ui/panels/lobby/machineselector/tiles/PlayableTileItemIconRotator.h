#pragma once
#include "main/ui/panels/lobby/machineselector/tiles/IPlayableTileItemIcon.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// Lets the badges of a tile take turns. One that is alone stays.
class PlayableTileItemIconRotator {
public:
    using Icon = std::shared_ptr<IPlayableTileItemIcon>;

    void addIcon(Icon icon);
    void removeIcon(const Icon& icon);
    void tick(double dt);

private:
    std::vector<Icon> _icons;
    std::size_t _active = 0;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
