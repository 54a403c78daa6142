#pragma once
#include <memory>

#include "base/Object.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::debug::view {

class DebugView;

// A control of the debug menu, sized in cells of its grid. It has a display only while it is shown.
class ViewItem : public base::Object {
public:
    ViewItem(int width, int height) : _width(width), _height(height) {}

    int getWidth() const { return _width; }
    int getHeight() const { return _height; }

    // In a group that is mirrored, what the control opens goes the other way.
    virtual void createDisplay(DebugView& view, bool /*flipH*/, bool /*flipV*/) { _view = &view; }
    virtual std::shared_ptr<platform::drawing::DisplayObject> getDisplay() const { return nullptr; }
    virtual void destroyDisplay() {}

protected:
    DebugView* _view = nullptr;

private:
    int _width;
    int _height;
};

}  // namespace zel::debug::view
