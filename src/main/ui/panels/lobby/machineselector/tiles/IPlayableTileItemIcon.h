#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// A badge of a tile. It fades a box that the tile has given it.
class IPlayableTileItemIcon {
public:
    virtual ~IPlayableTileItemIcon() = default;

    virtual bool tick(double dt) = 0;      // during its turn among several; true when that is over
    virtual void tickIdle(double dt) = 0;  // as the only one
    virtual void showStill() = 0;          // whole and in its place
    virtual UIBox& getUI() const = 0;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
