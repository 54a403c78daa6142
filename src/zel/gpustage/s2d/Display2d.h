#pragma once
#include <optional>

#include "base/geom/Rectangle.h"
#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage::s2d {

// A node with a place in the plane: position, scale and angle about a pivot. Its matrix is rebuilt only when one of
// them has changed.
class Display2d : public CoreDisplay {
public:
    double getPivotX() const { return _pivotX; }
    double getPivotY() const { return _pivotY; }
    void setPivot(double x, double y);

    double x() const { return _x; }
    double y() const { return _y; }
    void setX(double x);
    void setY(double y);
    void setPosition(double x, double y);
    void setOffsetPosition(double dx, double dy) { setPosition(_x + dx, _y + dy); }
    base::geom::Point getPosition() const { return {_x, _y}; }

    double getScaleX() const { return _scaleX; }
    double getScaleY() const { return _scaleY; }
    void setScaleX(double value);
    void setScaleY(double value);
    virtual void setScale(double x, double y);

    double getAngle() const { return _angle; }
    void setAngle(double radians);
    double rotation() const { return _rotation; }  // degrees, as last set through setRotation()
    void setRotation(double degrees);

    // What was last set through these two, apart from setColor() and the base's setVisible().
    double alpha() const { return _alpha; }
    void alpha(double value);
    bool visible() const { return _visible2d; }
    void visible(bool value);

    // Holds until the next setter; with `usePivot` the matrix is taken to leave the pivot out.
    void setTransform(const base::geom::Matrix4& transform, bool usePivot = true);
    const base::geom::Matrix4& getTransform() override;
    base::geom::Matrix4 getInvTransform() override;

    const std::optional<base::geom::Rectangle>& getSubRect() const { return _subRect; }
    virtual void setSubRect(const std::optional<base::geom::Rectangle>& rect) { _subRect = rect; }

protected:
    std::optional<base::geom::Rectangle> _subRect;

private:
    double _pivotX = 0;
    double _pivotY = 0;
    double _x = 0;
    double _y = 0;
    double _scaleX = 1;
    double _scaleY = 1;
    double _angle = 0;
    double _rotation = 0;
    double _alpha = 1;
    bool _visible2d = true;
    bool _invalidTransform = false;
};

}  // namespace zel::gpustage::s2d
