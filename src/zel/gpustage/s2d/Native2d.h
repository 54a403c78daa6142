#pragma once
#include "zel/gpustage/s2d/Display2d.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::gpustage::s2d {

// Holds a native object at its place over the GPU surface, above everything that is drawn there, for as long as the
// node shows. The object takes its touches itself.
class Native2d : public Display2d {
public:
    explicit Native2d(std::shared_ptr<platform::drawing::DisplayObject> object) : _object(std::move(object)) {}

    platform::drawing::DisplayObject& getObject() const { return *_object; }

    void render(RenderProcess& process) override;

private:
    std::shared_ptr<platform::drawing::DisplayObject> _object;
};

}  // namespace zel::gpustage::s2d
