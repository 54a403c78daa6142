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
class Texture;
}  // namespace platform::gpu

namespace platform::window {

// The native display objects above the GPU's picture, from back to front. Those that somebody listens to, and fields to
// write in, take the pointers that begin on them; a field keeps the keyboard until another place is touched. What looks
// as it did in the last frame is not drawn again.
class Overlays {
public:
    ~Overlays();

    void add(std::shared_ptr<drawing::DisplayObject> object);
    void remove(const drawing::DisplayObject& object);
    bool has(const drawing::DisplayObject& object) const;
    std::shared_ptr<drawing::DisplayObject> front() const { return _layers.empty() ? nullptr : _layers.back().object; }

    // True when a native object took it, and the game must not see it.
    bool pointer(const PointerEvent& event);
    bool key(const KeyEvent& event);
    bool text(const std::string& typed);

    // Over the bound surface, on which the stage covers `picture`.
    void draw(gpu::GlContext& context, const base::geom::Rectangle& picture, double zoom, int surfaceWidth,
              int surfaceHeight);
    void dropTextures();  // their context has gone

private:
    using Object = std::shared_ptr<drawing::DisplayObject>;
    struct Layer {
        Object object;
        std::vector<double> look{};  // that of the texture
        std::shared_ptr<gpu::Texture> texture{};
    };

    void focus(std::shared_ptr<drawing::TextField> field);
    void focusNext(bool backwards);  // from the field that has it

    std::vector<Layer> _layers;
    std::vector<double> _look;                                    // of the object being drawn
    std::map<int, std::weak_ptr<drawing::DisplayObject>> _taken;  // by pointer
    std::weak_ptr<drawing::TextField> _focused;
};

}  // namespace platform::window
