/*
 * Turns position, scale and angle about a pivot into a matrix, as late as possible. The setters
 * store their values and mark the matrix stale; getTransform() rebuilds it on the next read, and
 * getInvTransform() goes through that, so the inverse is current too. A matrix given to
 * setTransform() bypasses the stored values.
 */
#include "zel/gpustage/s2d/Display2d.h"

#include <numbers>

namespace zel::gpustage::s2d {

void Display2d::setPivot(double x, double y) {
    _pivotX = x;
    _pivotY = y;
    _invalidTransform = true;
}

void Display2d::setX(double x) {
    setPosition(x, _y);
}
void Display2d::setY(double y) {
    setPosition(_x, y);
}

void Display2d::setPosition(double x, double y) {
    _x = x;
    _y = y;
    _invalidTransform = true;
}

void Display2d::setScaleX(double value) {
    _scaleX = value;
    _invalidTransform = true;
}

void Display2d::setScaleY(double value) {
    _scaleY = value;
    _invalidTransform = true;
}

void Display2d::setScale(double x, double y) {
    _scaleX = x;
    _scaleY = y;
    _invalidTransform = true;
}

void Display2d::setAngle(double radians) {
    _angle = radians;
    _invalidTransform = true;
}

void Display2d::setRotation(double degrees) {
    _rotation = degrees;
    setAngle(degrees * std::numbers::pi / 180);
}

void Display2d::alpha(double value) {
    _alpha = value;
    setAlpha(value);
}

void Display2d::visible(bool value) {
    _visible2d = value;
    setVisible(value);
}

// Clears the mark, so getTransform() hands this matrix back as it is. Position, scale and angle
// keep their old values and take over again with the next setter that marks the matrix.
void Display2d::setTransform(const base::geom::Matrix4& transform, bool usePivot) {
    _transform = transform;
    if (usePivot && (_pivotX != 0 || _pivotY != 0)) _transform.prependTranslation(-_pivotX, -_pivotY);
    _invalidTransform = false;
}

const base::geom::Matrix4& Display2d::getTransform() {
    if (!_invalidTransform) return _transform;
    _invalidTransform = false;
    // Written out: every moving node comes here once a frame. A scale of 0 keeps a way back for touches.
    constexpr double LEAST = 0.00000001;
    const bool scaled = _scaleX != 1 || _scaleY != 1;
    const double sx = scaled ? _scaleX + LEAST : 1;
    const double sy = scaled ? _scaleY + LEAST : 1;
    // At angle 0 the sine and cosine are exact without a call, so an upright node gets true zeros
    // off the diagonal.
    const double sine = _angle == 0 ? 0 : std::sin(_angle);
    const double cosine = _angle == 0 ? 1 : std::cos(_angle);
    const double a = cosine * sx;
    const double b = sine * sx;
    const double c = -sine * sy;
    const double d = cosine * sy;
    auto& m = _transform.m;
    // Column by column, the translation last. The translation makes the pivot land on the
    // position: with x 100, pivot x 10, scale 2 and no angle it is 100 - 2 * 10 = 80, and the
    // pivot comes out at 2 * 10 + 80 = 100.
    m = {static_cast<float>(a),
         static_cast<float>(b),
         0,
         0,
         static_cast<float>(c),
         static_cast<float>(d),
         0,
         0,
         0,
         0,
         1,
         0,
         static_cast<float>(_x - a * _pivotX - c * _pivotY),
         static_cast<float>(_y - b * _pivotX - d * _pivotY),
         0,
         1};
    return _transform;
}

base::geom::Matrix4 Display2d::getInvTransform() {
    return getTransform().inverted();
}

}  // namespace zel::gpustage::s2d
