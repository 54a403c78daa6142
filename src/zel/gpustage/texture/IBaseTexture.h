#pragma once
#include <memory>

#include "base/Value.h"

namespace platform::gpu {
class Texture;
}

namespace zel::gpustage::texture {

// A page: one GPU texture that holds one or many textures. It is filled when it is wanted and dropped when it is not.
class IBaseTexture {
public:
    virtual ~IBaseTexture() = default;

    // Null while not uploaded. Every call counts as a use, which keeps the page for a second.
    virtual platform::gpu::Texture* getRawTexture() = 0;
    // Whether the next picture, which needs it, does well to wait for its pixels: they are on their way.
    virtual bool isAwaited() { return false; }
    // Called in the middle of drawing when there is none: made at once where the page can.
    virtual platform::gpu::Texture* demandRawTexture() = 0;
    virtual base::Value getLeakInfo() const = 0;
};

}  // namespace zel::gpustage::texture
