#pragma once
#include "machine/component/symbolhighlight/ISymbolHighlightSettings.h"

namespace machine::component::symbolhighlight::manager::zoom {

// The zoom is the same in every machine. Times are seconds.
class ZoomSymbolHighlightSettings : public ISymbolHighlightSettings {
public:
    std::string_view getMode() const override { return SymbolHighlightModes::ZOOM; }

    static constexpr double zoomInTime = 0.25;
    static constexpr double zoomOutTime = 0.25;
    static constexpr double zoomOutAnimatedHoldTime = 2;
    static constexpr double zoomOutStaticHoldTime = 1;

    // At full zoom
    static constexpr double zoomMaxUpScale = 0.1;            // added to a symbol's scale
    static constexpr double zoomDisplacement = 1.1;          // times its distance from the window's centre
    static constexpr double zoomShadowDisplacementMax = 10;  // right and down
};

}  // namespace machine::component::symbolhighlight::manager::zoom
