#pragma once
#include <memory>

#include "base/geom/Rectangle.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::gpustage::texture {

class CoreTexture;

// The frames of a vector movie as textures, counted from 0.
class MovieCacheI {
public:
    virtual ~MovieCacheI() = default;
    virtual int getFrameSkip() const = 0;
    virtual std::shared_ptr<platform::drawing::DisplayObject> getFrameDisplay(int frame) = 0;
    virtual std::shared_ptr<CoreTexture> getFrameTexture(int frame) = 0;
    virtual int getFrameCount() const = 0;
    virtual base::geom::Rectangle getBounds() const = 0;
};

}  // namespace zel::gpustage::texture
