#pragma once

// The design space: every screen is laid out for a picture of 2560 x 1440 pixels, of which a design unit takes 3.2.
struct ProjectConstants {
    static constexpr double RAW_DESIGN_FILE_WIDTH = 2560;
    static constexpr double RAW_DESIGN_FILE_HEIGHT = 1440;
    static constexpr double RAW_DESIGN_FILE_UPSCALE_FROM_ORIGINAL_SIZE = 3.2;
    static constexpr double RAW_DESIGN_FILE_DOWNSCALE_FROM_ORIGINAL_SIZE = 0.3125;

    // A layout value of the older machine themes, whose scale was another.
    static constexpr double convertInvalidPoint(double value) {
        return value / 0.32 * RAW_DESIGN_FILE_DOWNSCALE_FROM_ORIGINAL_SIZE;
    }
};
