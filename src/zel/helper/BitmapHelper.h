#pragma once
#include "base/geom/Rectangle.h"
#include "platform/drawing/Filter.h"

namespace platform::drawing {
class Bitmap;
}

namespace zel::helper {

// The room that drawings take: on a texture, and in memory.
class BitmapHelper {
public:
    // The room that a drawing takes with its filters. Bevels and gradients stay within the drawing.
    static base::geom::Rectangle calcFilterBounds(const platform::drawing::FilterList& filterList,
                                                  base::geom::Rectangle expandBounds = {});

    // Frees the pixels of a picture that was read from a file; any other stays.
    void unloadBitmap(platform::drawing::Bitmap* bitmap) const;
};

}  // namespace zel::helper
