#pragma once
#include <memory>
#include <vector>

#include "base/geom/Point.h"

namespace zel::gpustage {
class CoreDisplay;
}

namespace zel::gpustage::touch {

// What a finger found where it came down. It keeps none of the nodes.
struct Ground {
    struct Node {
        std::weak_ptr<CoreDisplay> display;
        bool blocks;
    };

    base::geom::Point position;
    std::vector<std::weak_ptr<CoreDisplay>> pressed;
    std::vector<std::weak_ptr<CoreDisplay>> untouchable;  // but shown, and covered by nothing that blocks
    std::vector<Node> nearby;                             // without leaving for good, in the order of a hit test
};

}  // namespace zel::gpustage::touch
