#pragma once

namespace zel::gpustage {
class RenderBatch;
}

namespace zel::particle {

// One particle of a ParticleEngine2d: a square with the engine's texture, or with one cell of it. Subclasses set it on
// its way, and finish it.
class ParticleItem2d {
public:
    virtual ~ParticleItem2d() = default;

    virtual void tick(double dt);  // seconds
    void render(gpustage::RenderBatch& batch) const;
    void finish() { _complete = true; }
    bool isComplete() const { return _complete; }

protected:
    double _positionX = 0;  // in the engine's units
    double _positionY = 0;
    double _velocityX = 0;  // units a second
    double _velocityY = 0;
    double _pivotX = 0;  // shares of the square: 0 and 0 put its middle on the position
    double _pivotY = 0;
    double _scaleX = 1;
    double _scaleY = 1;
    double _gravity = 0;          // units a second, every second
    double _size = 100;           // of an edge
    double _angularVelocity = 0;  // radians a second
    double _angle = 0;            // radians
    double _alpha = 1;
    int _textureStripCountX = 1;  // the grid over the texture, and the cell that shows, row by row
    int _textureStripCountY = 1;
    int _textureStripIndex = 0;
    double _linearDamping = 0;  // the share of the velocity that a second takes
    bool _complete = false;
};

}  // namespace zel::particle
