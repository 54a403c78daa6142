#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/Object.h"
#include "base/geom/Matrix.h"
#include "base/geom/Rectangle.h"
#include "platform/drawing/ColorTransform.h"
#include "platform/drawing/Filter.h"

struct _cairo;

namespace platform::drawing {

class DisplayContainer;

// Something that the platform draws: a shape, a picture, a text field, or a container of them. The game captures these
// into textures, or lays them over the GPU surface. Drawn only when asked, never by itself.
class DisplayObject : public base::Object {
public:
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
    std::shared_ptr<DisplayObject> mask;  // only what lies under its opaque parts shows

    DisplayContainer* parent() const { return _parent; }
    base::geom::Matrix matrix() const;  // from its own coordinates to its parent's

    // What it covers in its own coordinates, without filters.
    virtual base::geom::Rectangle bounds() const = 0;

    // Draws itself in its own coordinates, without place, alpha, mask and filters: these are the rasteriser's.
    virtual void paint(_cairo* context) = 0;

private:
    friend class DisplayContainer;
    DisplayContainer* _parent = nullptr;
};

// Children from back to front. It holds them; a child that is added elsewhere leaves first.
class DisplayContainer : public DisplayObject {
public:
    ~DisplayContainer() override;

    void addChild(std::shared_ptr<DisplayObject> child);
    void addChildAt(std::shared_ptr<DisplayObject> child, std::size_t index);
    void removeChild(DisplayObject& child);
    void removeChildren();
    std::size_t numChildren() const { return _children.size(); }
    const std::shared_ptr<DisplayObject>& childAt(std::size_t index) const { return _children.at(index); }
    DisplayObject* childByName(const std::string& childName) const;
    bool contains(const DisplayObject& object) const;

    base::geom::Rectangle bounds() const override;
    void paint(_cairo* context) override;

private:
    std::vector<std::shared_ptr<DisplayObject>> _children;
};

}  // namespace platform::drawing
