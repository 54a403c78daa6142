#pragma once
#include <numbers>

#include "zel/gpustage/s2d/Container2d.h"

namespace zel::gpustage::gpu {

// A container that setTransform() turns and moves in space. Touches, searches and what is set for a whole tree reach
// nothing in it.
class Container3d : public s2d::Container2d {
public:
    void turn(double degrees) {  // about its vertical axis; at 180 its back shows
        base::geom::Matrix4 turned;
        turned.prependRotationY(degrees * std::numbers::pi / 180);
        setTransform(turned);
    }

    bool hitTest(HitTestProcess&, bool /*singleHit*/) override { return false; }
    void findById(const std::string& id, std::vector<std::shared_ptr<CoreDisplay>>& found) override {
        Display2d::findById(id, found);
    }
    void setTouch(bool touchEnabled, bool blockTouch = true) override { Display2d::setTouch(touchEnabled, blockTouch); }
    void tempDisableTouch(const Ids& exclusions) override { Display2d::tempDisableTouch(exclusions); }
    void setTempBlockTouch() override { Display2d::setTempBlockTouch(); }
    void restoreTempBlockTouch() override { Display2d::restoreTempBlockTouch(); }
    void darkenChildren(const Ids&, double /*amount*/ = 0.6) override {}
    void removeDarkening() override {}
};

}  // namespace zel::gpustage::gpu
