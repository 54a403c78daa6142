#pragma once
#include <memory>
#include <optional>

#include "zel/anim/GameTween.h"

namespace zel::gpustage {
class CoreDisplay;
}

namespace zel::anim {

// Fades one node over another, which goes once it is fully covered. Its owner ticks it.
class CrossfadeTween {
public:
    CrossfadeTween(std::shared_ptr<gpustage::CoreDisplay> displayA, std::shared_ptr<gpustage::CoreDisplay> displayB);

    void fadeTo(double ratio, double time);  // 0 shows only the first, 1 only the second
    void tick(double dt);                    // seconds

private:
    std::shared_ptr<gpustage::CoreDisplay> _displayA;
    std::shared_ptr<gpustage::CoreDisplay> _displayB;
    std::optional<GameTween> _tween;
    double _ratio = 0;
};

}  // namespace zel::anim
