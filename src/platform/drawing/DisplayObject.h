#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "base/Object.h"
#include "base/Signal.h"
#include "base/geom/Matrix.h"
#include "base/geom/Rectangle.h"
#include "platform/drawing/ColorTransform.h"
#include "platform/drawing/Filter.h"
#include "platform/window/PointerEvent.h"

struct _cairo;

namespace platform::drawing {

class DisplayContainer;

// Something that the platform draws: a shape, a picture, a text field, or a container of them. The game captures these
// into textures, or lays them over the GPU surface. Drawn only when asked, never by itself.
class DisplayObject : public base::Object {
public:
    ~DisplayObject() override;

    std::string name;
    double x = 0;
    double y = 0;
    double scaleX = 1;
    double scaleY = 1;
    double rotation = 0;  // degrees, clockwise
    double alpha = 1;
    bool visible = true;
    ColorTransform colorTransform;
    FilterList filters;

    // Where somebody listens, the object takes the pointers that begin on it; positions are in its own coordinates.
    base::Signal<const window::PointerEvent&> signalPointer;

    // The same for keys, where it stands above the game: the frontmost object that somebody listens to takes them all.
    base::Signal<const window::KeyEvent&> signalKey;

    DisplayContainer* parent() const { return _parent; }
    base::geom::Matrix matrix() const;  // from its own coordinates to its parent's

    // Only what lies under the mask's opaque parts shows. The mask is held, and itself no longer drawn; one that stands
    // nowhere is placed beside this object.
    void setMask(std::shared_ptr<DisplayObject> mask);
    const std::shared_ptr<DisplayObject>& mask() const { return _mask; }
    bool isMask() const { return _masked != nullptr; }

    // What it covers in its own coordinates, without filters.
    virtual base::geom::Rectangle bounds() const = 0;

    // Draws itself in its own coordinates, without place, alpha, mask and filters: these are the rasteriser's. An
    // unsmoothed drawing has the antialiasing of the context off.
    virtual void paint(_cairo* context) = 0;

    // Another number once paint() draws something else: whoever keeps a picture of it asks. 0: that can't be told.
    virtual std::uint64_t painting() const { return 0; }

protected:
    static std::uint64_t nextPainting() { return ++_lastPainting; }

private:
    static inline std::uint64_t _lastPainting = 0;
    friend class DisplayContainer;
    DisplayContainer* _parent = nullptr;
    std::shared_ptr<DisplayObject> _mask;
    DisplayObject* _masked = nullptr;  // what this is the mask of
};

}  // namespace platform::drawing
