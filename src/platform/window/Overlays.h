#pragma once
#include <map>
#include <memory>
#include <vector>

#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"
#include "platform/window/PointerEvent.h"

namespace platform::drawing {
class DisplayObject;
class TextField;
}  // namespace platform::drawing
namespace platform::gpu {
class GlContext;
}

namespace platform::window {

// The native display objects above the GPU's picture, from back to front. Those that somebody listens to, and fields to
// write in, take the pointers that begin on them; a field keeps the keyboard until another place is touched.
class Overlays {
public:
    ~Overlays();

    void add(std::shared_ptr<drawing::DisplayObject> object);
    void remove(const drawing::DisplayObject& object);
    bool has(const drawing::DisplayObject& object) const;

    // True when a native object took it, and the game must not see it.
    bool pointer(const PointerEvent& event);
    bool key(const KeyEvent& event);
    bool text(const std::string& typed);

    // Over the bound surface, on which the stage covers `picture`.
    void draw(gpu::GlContext& context, const base::geom::Rectangle& picture, double zoom, int surfaceWidth,
              int surfaceHeight) const;

private:
    using Object = std::shared_ptr<drawing::DisplayObject>;

    void focus(std::shared_ptr<drawing::TextField> field);

    std::vector<Object> _objects;
    std::map<int, std::weak_ptr<drawing::DisplayObject>> _taken;  // by pointer
    std::weak_ptr<drawing::TextField> _focused;
};

}  // namespace platform::window
