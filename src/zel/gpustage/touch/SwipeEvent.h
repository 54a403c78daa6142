/*
 * Bundles what a listener needs to know of one touch event. TouchInput builds it on the spot for
 * each node it tells.
 */
#pragma once
#include "zel/gpustage/HitTestProcess.h"

namespace zel::gpustage {
class GpuStage;
}

namespace zel::gpustage::touch {

class TouchData;

// What a finger does to a node.
class SwipeEvent {
public:
    enum Type { OVER = 0, OUT = 1, CLICK = 2, DOWN = 3, UP = 4, MOVE = 5, GLOBAL_UP = 6, GLOBAL_MOVE = 7 };

    SwipeEvent(Type type, TouchData& touchData, const HitData& hitData, GpuStage& stage)
        : _type(type), _touchData(touchData), _hitData(hitData), _stage(stage) {}

    Type getType() const { return _type; }
    TouchData& getTouchData() const { return _touchData; }
    const HitData& getHitData() const { return _hitData; }
    GpuStage& getStage() const { return _stage; }

private:
    Type _type;
    // These are references, and the hit lies in a list local to TouchInput: copy what is needed
    // after the call.
    TouchData& _touchData;
    const HitData& _hitData;
    GpuStage& _stage;
};

}  // namespace zel::gpustage::touch
