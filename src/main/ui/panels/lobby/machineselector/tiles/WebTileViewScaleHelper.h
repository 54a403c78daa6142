#pragma once
#include "main/Gui.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// How much larger tiles may be drawn in a wide window of a desktop.
struct WebTileViewScaleHelper {
    static double calculateScale(double pixelWidth) {
        const double widths = pixelWidth / std::trunc(Gui::desktopMinimumPixelWidth);
        return 1 + 0.27 * std::clamp((widths - 1.2) / 0.2, 0.0, 1.0);
    }
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
