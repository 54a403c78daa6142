#pragma once
#include <memory>

#include "base/geom/Point.h"

namespace zel::gpustage::s2d {
class Quad2d;
}
namespace zel::gpustage::texture {
class CoreTexture;
}

namespace zel::anim {

// One particle of a ParticleEngine, a node of its own. Subclasses say when it has ended.
class ParticleItem {
public:
    ParticleItem(std::shared_ptr<gpustage::texture::CoreTexture> texture, const base::geom::Point& position,
                 const base::geom::Point& velocity = {}, double angle = 0, double angularVelocity = 0,
                 double gravityY = 0);
    virtual ~ParticleItem() = default;

    virtual void tick(double dt);  // seconds

    const base::geom::Point& getPosition() const { return _position; }
    void updatePosition(const base::geom::Point& position) { _position = position; }  // seen at the next tick
    void setLinearDamping(double linearDamping) { _linearDamping = linearDamping; }
    void finish() { _complete = true; }
    bool isComplete() const { return _complete; }
    const std::shared_ptr<gpustage::s2d::Quad2d>& getDisplay() const { return _display; }

protected:
    base::geom::Point _position;
    base::geom::Point _velocity;  // units a second
    double _angularVelocity;      // radians a second
    double _angle;                // radians
    double _linearDamping = 0;    // the share of the velocity that a second takes
    double _gravityY;             // how far it sinks with every tick, however long that is

private:
    std::shared_ptr<gpustage::s2d::Quad2d> _display;
    bool _complete = false;
};

}  // namespace zel::anim
