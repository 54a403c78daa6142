/*
 * Grows a drawing's bounds by what its filters add, each filter starting from the area the earlier
 * ones left, and empties pictures read from files.
 */
#include "zel/helper/BitmapHelper.h"

#include <cmath>
#include <numbers>

#include "platform/drawing/Bitmap.h"

namespace zel::helper {

using base::geom::Rectangle;
using namespace platform::drawing;

Rectangle BitmapHelper::calcFilterBounds(const FilterList& filterList, Rectangle expandBounds) {
    for (const Filter& filter : filterList) {
        if (const auto* glow = std::get_if<GlowFilter>(&filter)) {
            expandBounds = expandBounds.inflated(glow->blurX, glow->blurY);
        } else if (const auto* blur = std::get_if<BlurFilter>(&filter)) {
            expandBounds = expandBounds.inflated(blur->blurX, blur->blurY);
        } else if (const auto* shadow = std::get_if<DropShadowFilter>(&filter)) {
            const double angle = shadow->angle * std::numbers::pi / 180;
            // The shadow lies beside the drawing, so both areas are united. Without blur, at angle
            // 0 and distance 10, x from 0 to 100 becomes 0 to 110.
            Rectangle moved = expandBounds.inflated(shadow->blurX, shadow->blurY);
            moved.x += std::cos(angle) * shadow->distance;
            moved.y += std::sin(angle) * shadow->distance;
            expandBounds = expandBounds.united(moved);
        }
    }
    return expandBounds;
}

void BitmapHelper::unloadBitmap(Bitmap* bitmap) const {
    // The Bitmap object itself stays, so pointers to it remain valid.
    if (bitmap && bitmap->isFromFile()) *bitmap = Bitmap(0, 0);
}

}  // namespace zel::helper
