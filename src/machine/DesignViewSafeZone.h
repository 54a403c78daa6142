#pragma once
#include "machine/Forward.h"

namespace machine {

// What must stay visible of a machine's art on one shape of screen, in design units.
struct MachineBounds {
    Rectangle bounds;
    double scaleAdjustment = 1;     // of the fitted scale
    double verticalAdjustment = 0;  // of the design y that is centred on the screen
};

// The safe zone of a machine's art for each design aspect ratio, and which of them the screen is nearest to.
class DesignViewSafeZone {
public:
    enum Ratio { ASPECT_RATIO_16_9, ASPECT_RATIO_16_10, ASPECT_RATIO_3_2, ASPECT_RATIO_4_3, ASPECT_RATIO_WEB };

    static constexpr const char* ASPECT_RATIO_ID_16x9 = "16x9";
    static constexpr const char* ASPECT_RATIO_ID_16x10 = "16x10";
    static constexpr const char* ASPECT_RATIO_ID_3x2 = "3x2";
    static constexpr const char* ASPECT_RATIO_ID_4x3 = "4x3";
    static constexpr const char* ASPECT_RATIO_ID_WEB = "web";

    DesignViewSafeZone(double topLogo, double topNoLogo, double bottomEdge, double zoneWidth);

    static Ratio getSnappedDesignRatioConstant();  // never the web's, which has the shape of 4:3
    static std::string getDesignRatioId();

    DesignViewSafeZone& adjust(Ratio ratio, double scale, double vertical) {
        boundList[ratio].scaleAdjustment = scale;
        boundList[ratio].verticalAdjustment = vertical;
        return *this;
    }

    double topWithLogo;
    double topWithNoLogo;
    double bottom;
    double width;
    std::array<MachineBounds, 5> boundList;  // by Ratio
};

}  // namespace machine

using machine::DesignViewSafeZone;
