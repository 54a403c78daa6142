#pragma once

// The design space: every screen is laid out for a picture of 2560 x 1440 pixels, of which a design unit takes 3.2.
struct ProjectConstants {
    static constexpr double RAW_DESIGN_FILE_WIDTH = 2560;
    static constexpr double RAW_DESIGN_FILE_HEIGHT = 1440;
    static constexpr double RAW_DESIGN_FILE_UPSCALE_FROM_ORIGINAL_SIZE = 3.2;
    static constexpr double RAW_DESIGN_FILE_DOWNSCALE_FROM_ORIGINAL_SIZE = 0.3125;

    // Pixels a design unit, for a screen to show 800 x 450 of them and, unless it is 16:9, more one way.
    static constexpr double scaleOf(double width, double height) {
        const bool isWide = width * RAW_DESIGN_FILE_HEIGHT > height * RAW_DESIGN_FILE_WIDTH;
        const double designed = isWide ? height / RAW_DESIGN_FILE_HEIGHT : width / RAW_DESIGN_FILE_WIDTH;
        return designed * RAW_DESIGN_FILE_UPSCALE_FROM_ORIGINAL_SIZE;
    }

    // A layout value of the older machine themes, whose scale was another.
    static constexpr double convertInvalidPoint(double value) {
        return value / 0.32 * RAW_DESIGN_FILE_DOWNSCALE_FROM_ORIGINAL_SIZE;
    }
};
