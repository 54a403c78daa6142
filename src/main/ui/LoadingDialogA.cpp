/*
 * Draws twelve dots in a circle, growing in size and opacity, as one still shape.
 */
#include "main/ui/LoadingDialogA.h"

#include <numbers>

namespace client::ui {

namespace {

constexpr int DOTS = 12;
constexpr double RING = 26;
constexpr double LARGEST = 5;

}  // namespace

void LoadingDialogA::setUp() {
    for (int i = 0; i < DOTS; ++i) {
        // Runs from 1/12 to 1. The first dot has opacity 1/144 and radius about 2.7, the last has
        // 1 and 5.
        const double part = (i + 1.0) / DOTS;  // a tail that fades out
        const double angle = 2 * std::numbers::pi * part;
        fill(0xFFD879, part * part);
        drawCircle({RING * std::cos(angle), RING * std::sin(angle)}, LARGEST * (0.5 + part / 2));
    }
}

}  // namespace client::ui
