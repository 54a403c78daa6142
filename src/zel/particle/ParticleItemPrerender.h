#pragma once
#include <memory>

#include "base/Object.h"

namespace platform::drawing {
class DisplayObject;
}

namespace zel::particle {

// One particle of a simulation that is drawn ahead of time. Subclasses set it on its way, and finish it.
class ParticleItemPrerender : public base::Object {
public:
    explicit ParticleItemPrerender(std::shared_ptr<platform::drawing::DisplayObject> display);

    virtual void tick(double dt);  // seconds
    const std::shared_ptr<platform::drawing::DisplayObject>& getDisplay() const { return _display; }
    void restart() { _complete = false; }
    void finish() { _complete = true; }
    bool isComplete() const { return _complete; }
    double velocityX() const { return _velocityX; }
    void velocityX(double value) { _velocityX = value; }

protected:
    double _positionX = 0;
    double _positionY = 0;
    double _velocityX = 0;  // units a second
    double _velocityY = 0;
    double _life = 0;  // seconds left, for subclasses
    double _scale = 1;
    double _size = 1;
    double _angularVelocity = 0;  // radians a second
    double _angle = 0;
    double _alpha = 1;
    double _linearDamping = 0;  // the share of the velocity that a second takes

private:
    std::shared_ptr<platform::drawing::DisplayObject> _display;
    bool _complete = false;
};

}  // namespace zel::particle
