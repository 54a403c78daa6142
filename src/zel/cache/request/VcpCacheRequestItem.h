#pragma once
#include <memory>

#include "platform/drawing/DisplayContainer.h"

namespace zel::cache::request {

// A picture of a drawing: pixels that show in `sprite` just where the drawing would.
class VcpCacheRequestItem {
public:
    explicit VcpCacheRequestItem(platform::drawing::DisplayObject& source);

    const std::shared_ptr<platform::drawing::DisplayContainer>& sprite() const { return _sprite; }

    void addCopyBitmapReference(std::shared_ptr<VcpCacheRequestItem> item) { _copy = std::move(item); }  // goes with it
    void destroy();

private:
    std::shared_ptr<platform::drawing::DisplayContainer> _sprite;
    std::shared_ptr<VcpCacheRequestItem> _copy;
};

}  // namespace zel::cache::request
