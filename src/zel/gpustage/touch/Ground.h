#pragma once
#include <memory>
#include <vector>

#include "base/geom/Point.h"

namespace zel::gpustage {
class CoreDisplay;
}

namespace zel::gpustage::touch {

// What a finger could touch when it came down. It keeps none of the nodes.
struct Ground {
    struct Node {
        std::weak_ptr<CoreDisplay> display;
        bool blocks;
    };

    base::geom::Point position;
    std::vector<std::weak_ptr<CoreDisplay>> pressed;
    std::vector<Node> nearby;  // without leaving for good, in the order of a hit test
};

}  // namespace zel::gpustage::touch
