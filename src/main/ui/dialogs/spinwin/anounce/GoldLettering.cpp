/*
 * Builds the filter lists that turn plain letters into gold ones with rims. The order in a list
 * matters: the bevel shapes the face first, and each ring then surrounds all that the filters
 * before it have made. Sizes are fractions of the font size, so the look holds at any size.
 */
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

#include "main/ui/Palette.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

constexpr std::uint32_t BRONZE = 0x8F3A08;
constexpr std::uint32_t BRIGHT_EDGE = 0xFFF3C4;

// A solid line around all that is there, sunk by `drop`. Three passes make its corners round.
platform::drawing::DropShadowFilter ring(std::uint32_t color, double width, double drop) {
    // A width of 8.5 gives a blur of 8.82. The high strength turns that soft edge into a nearly
    // solid one.
    const double blur = 1 + width * 0.92;
    return {.distance = drop, .angle = 90, .color = color, .blurX = blur, .blurY = blur, .strength = 30, .quality = 3};
}

// Lifts the letters off bright rays. The picture grows by it, so that no ring is cut off.
platform::drawing::GlowFilter shade(double blur) {
    return {.color = Palette::INK, .alpha = 0.6, .blurX = blur, .blurY = blur, .strength = 1};
}

}  // namespace

GoldLettering::Filters GoldLettering::face(double size) {
    platform::drawing::GradientBevelFilter shine;
    shine.distance = size * 0.3;
    shine.angle = 90;
    // Colours, alphas and ratios belong together by index, so a stop must be added to or taken
    // from all three.
    shine.colors = {0xEE7A14, 0xFFA824, 0xFFD24A, 0xFFF0A8, 0xFFFCE6};
    shine.alphas = {1, 1, 1, 1, 1};
    shine.ratios = {40, 90, 128, 165, 215};
    shine.blurX = size * 0.35;
    shine.blurY = size * 0.2;
    shine.quality = 2;
    return {shine};
}

GoldLettering::Filters GoldLettering::outline(double size) {
    return {ring(Palette::INK, size * 0.085, size * 0.035)};
}

GoldLettering::Filters GoldLettering::outlined(double size) {
    Filters filters = face(size);
    filters.push_back(outline(size).front());
    return filters;
}

GoldLettering::Filters GoldLettering::rimmed(double size, Rim rim) {
    Filters filters = face(size);
    // From the inside out. The light rim has a negative drop and is raised a little, while the
    // deep one sinks, so light shows above the letters and dark below. The shade comes last, to
    // lie around the finished rims.
    filters.insert(filters.end(), {
                                      ring(BRIGHT_EDGE, size * 0.012, 0),
                                      ring(BRONZE, size * 0.018, size * 0.015),
                                      ring(rim.light, size * 0.03, -size * 0.005),
                                      ring(rim.deep, size * 0.035, size * 0.03),
                                      ring(Palette::INK, size * 0.045, size * 0.015),
                                      shade(size * 0.15),
                                  });
    return filters;
}

}  // namespace client::ui::dialogs::spinwin::anounce
