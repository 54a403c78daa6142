/*
 * Works out a safe rectangle for each design aspect ratio and finds the ratio nearest to the
 * screen's. The rows of DESIGN_RATIOS must keep the order of the Ratio enum, as one index serves
 * the table, the enum and boundList. The constructor sets only the bounds; scale and vertical
 * shift keep their defaults until adjust().
 */
#include "machine/DesignViewSafeZone.h"

#include "main/Core.h"

namespace machine {

namespace {

struct DesignRatio {
    const char* id;
    double ratio;
    bool showsLogo;
    double extraBottom;
};

constexpr std::array<DesignRatio, 5> DESIGN_RATIOS = {{
    {DesignViewSafeZone::ASPECT_RATIO_ID_16x9, 16.0 / 9, false, 0},
    {DesignViewSafeZone::ASPECT_RATIO_ID_16x10, 1.6, false, 40},
    {DesignViewSafeZone::ASPECT_RATIO_ID_3x2, 1.5, false, 25},
    {DesignViewSafeZone::ASPECT_RATIO_ID_4x3, 4.0 / 3, true, 30},
    {DesignViewSafeZone::ASPECT_RATIO_ID_WEB, 4.0 / 3, false, 0},
}};

}  // namespace

DesignViewSafeZone::DesignViewSafeZone(double topLogo, double topNoLogo, double bottomEdge, double zoneWidth)
    : topWithLogo(topLogo), topWithNoLogo(topNoLogo), bottom(bottomEdge), width(zoneWidth) {
    for (std::size_t i = 0; i < DESIGN_RATIOS.size(); ++i) {
        const double top = DESIGN_RATIOS[i].showsLogo ? topWithLogo : topWithNoLogo;
        // With top -300, bottom 300 and 40 extra, the height is 640.
        boundList[i].bounds = {-width / 2, top, width, bottom + DESIGN_RATIOS[i].extraBottom - top};
    }
}

DesignViewSafeZone::Ratio DesignViewSafeZone::getSnappedDesignRatioConstant() {
    // Avoids dividing by a height of zero.
    if (!(Core::screenHeight > 0)) return ASPECT_RATIO_16_9;
    const double screen = Core::screenWidth / Core::screenHeight;
    // The first of equals wins, so 4:3 is found before the web's row.
    const auto nearest = std::ranges::min_element(
        DESIGN_RATIOS, {}, [screen](const DesignRatio& design) { return std::abs(design.ratio - screen); });
    return static_cast<Ratio>(nearest - DESIGN_RATIOS.begin());
}

std::string DesignViewSafeZone::getDesignRatioId() {
    return DESIGN_RATIOS[getSnappedDesignRatioConstant()].id;
}

}  // namespace machine
