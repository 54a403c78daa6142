#pragma once
#include <limits>
#include <memory>
#include <string>

#include "base/Object.h"
#include "base/geom/Rectangle.h"
#include "rigwork/View.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::s2d {
class Container2d;
class Display2d;
}  // namespace zel::gpustage::s2d

namespace zel::layout::core {

class UIGroup;

// A piece of a screen: a size and a place that its box works out, how it is attached in that box, and the display node
// that shows it. Every change is laid out at once, inside the setter: sizes go up to the topmost box, places come back
// down. Its group holds it, and it holds its display; links back up own nothing.
class UIObject : public base::Object, public ::rigwork::View {
public:
    // How an object is attached in its box, and how a box aligns those that are not (0).
    enum Align : unsigned { CENTER = 1, LEFT = 2, RIGHT = 3, TOP = 4, BOTTOM = 5 };
    static constexpr double UNSET = std::numeric_limits<double>::quiet_NaN();

    explicit UIObject(std::string id = {}) : id(std::move(id)) {}

    std::string id;  // style sheets find the object by it

    // The display was attached to a container; only for objects that were told to listen.
    signals::Signal<gpustage::s2d::Display2d&> signalAdded;
    virtual void listenForAddedSignal() { _listensForAdded = true; }

    void setTag(std::string tag) { _tag = std::move(tag); }
    const std::string& getTag() const { return _tag; }

    virtual void setFixedWidth(double width);
    virtual void setFixedHeight(double height);
    virtual void setFixedSize(double width, double height);
    void setIgnoreSize(bool width = true, bool height = true);  // its box does not grow with it
    void setOffset(double x, double y);                         // moves the display, and takes no space

    void attachLeft(double offset = 0) { attachH(LEFT, offset); }
    void attachRight(double offset = 0) { attachH(RIGHT, offset); }
    void attachCenterH(double offset = 0) { attachH(CENTER, offset); }
    void attachTop(double offset = 0) { attachV(TOP, offset); }
    void attachBottom(double offset = 0) { attachV(BOTTOM, offset); }
    void attachCenterV(double offset = 0) { attachV(CENTER, offset); }
    void attachOffsetH(double offset) { attachH(_attachH, offset); }
    void attachOffsetV(double offset) { attachV(_attachV, offset); }

    // Inside a box these hold until its next layout.
    virtual void setX(double x) { _calcX = x; }
    virtual void setY(double y) { _calcY = y; }
    void x(double x) { setX(x); }
    void y(double y) { setY(y); }

    // These change the display alone: a hidden or scaled object keeps its space.
    virtual void setScale(double scaleX, double scaleY);
    virtual void setVisible(bool visible);
    bool getVisible() const;
    void visible(bool value);
    void alpha(double value);
    void rotation(double degrees);
    void scaleX(double value);
    void scaleY(double value);
    // What was last set through the five above.
    bool visible() const { return _visible; }
    double alpha() const { return _alpha; }
    double rotation() const { return _rotation; }
    double scaleX() const { return _scaleX; }
    double scaleY() const { return _scaleY; }

    double getX() const { return _calcX; }
    double getY() const { return _calcY; }
    double getWidth() const { return _calcWidth; }
    double getHeight() const { return _calcHeight; }
    double getOffsetX() const { return _offsetX; }
    double getOffsetY() const { return _offsetY; }
    unsigned attachH() const { return _attachH; }
    unsigned attachV() const { return _attachV; }
    double attachOffsetH() const { return _attachOffsetH; }
    double attachOffsetV() const { return _attachOffsetV; }
    // The room that it claims in its box.
    virtual double getExpandWidth() const { return _calcWidth; }
    virtual double getExpandHeight() const { return _calcHeight; }

    virtual base::geom::Point getGlobalPosition() const;
    base::geom::Rectangle getGlobalBounds() const;

    const std::shared_ptr<gpustage::s2d::Display2d>& getDisplay() const { return _display; }
    // The one that it is shown in; none without a group.
    virtual gpustage::s2d::Container2d* getContainer() const;
    UIGroup* getParent() const { return _parent; }
    void remove();

    // The layout's own: groups call these.
    void setParent(UIGroup* parent) { _parent = parent; }
    virtual void addDisplay(gpustage::s2d::Container2d& container, int index);
    void removeDisplay();
    virtual void processSize();          // its size or attachment changed
    virtual void processParentSize() {}  // its group's size changed
    virtual void processPosition();      // its place was worked out
    void setInternalX(double x) { _calcX = x; }
    void setInternalY(double y) { _calcY = y; }
    bool ignoresWidth() const { return _ignoreWidth; }
    bool ignoresHeight() const { return _ignoreHeight; }

protected:
    UIGroup* _parent = nullptr;
    std::shared_ptr<gpustage::s2d::Display2d> _display;
    double _calcX = 0;  // within its group's container
    double _calcY = 0;
    double _calcWidth = 0;
    double _calcHeight = 0;
    double _offsetX = 0;
    double _offsetY = 0;
    double _fixedWidth = UNSET;
    double _fixedHeight = UNSET;

private:
    void attachH(unsigned code, double offset);
    void attachV(unsigned code, double offset);

    std::string _tag;
    double _attachOffsetH = 0;
    double _attachOffsetV = 0;
    unsigned _attachH = 0;
    unsigned _attachV = 0;
    double _alpha = 1;
    double _rotation = 0;
    double _scaleX = 1;
    double _scaleY = 1;
    bool _visible = true;
    bool _ignoreWidth = false;
    bool _ignoreHeight = false;
    bool _listensForAdded = false;
};

}  // namespace zel::layout::core
