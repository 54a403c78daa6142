#pragma once
#include <vector>

#include "platform/drawing/DisplayObject.h"

namespace platform::drawing {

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
    bool contains(const DisplayObject& object) const;  // also itself

    base::geom::Rectangle bounds() const override;
    void paint(_cairo* context) override;

private:
    std::vector<std::shared_ptr<DisplayObject>> _children;
};

}  // namespace platform::drawing
