/*
 * Draws a display object once into a bitmap and shows that in a container, at the place of the
 * object's own bounds.
 */
#include "zel/cache/request/VcpCacheRequestItem.h"

#include <algorithm>
#include <cmath>

#include "platform/drawing/Picture.h"

namespace zel::cache::request {

using platform::drawing::Bitmap;
using platform::drawing::Picture;

VcpCacheRequestItem::VcpCacheRequestItem(platform::drawing::DisplayObject& source)
    : _sprite(base::create<platform::drawing::DisplayContainer>()) {
    constexpr double LONGEST_SIDE = 8192;
    const auto bounds = source.bounds();
    // Rounds up so that no part of a pixel is cut off, and gives an empty drawing one pixel: 10.2
    // becomes 11, 0 becomes 1, 9000 becomes 8192.
    const auto side = [&](double length) { return static_cast<int>(std::clamp(std::ceil(length), 1.0, LONGEST_SIDE)); };
    const auto pixels = std::make_shared<Bitmap>(side(bounds.width), side(bounds.height));
    // Bounds that start at -5 are shifted by 5 to begin at pixel 0; the picture's x of -5 takes
    // that back.
    pixels->draw(source, {.matrix = {.tx = -bounds.x, .ty = -bounds.y}});
    const auto picture = base::create<Picture>(pixels);
    picture->x = bounds.x;
    picture->y = bounds.y;
    _sprite->addChild(picture);
}

void VcpCacheRequestItem::destroy() {
    _sprite.reset();
    if (const auto copy = std::exchange(_copy, nullptr)) copy->destroy();
}

}  // namespace zel::cache::request
