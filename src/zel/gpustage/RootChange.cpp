#include "zel/gpustage/RootChange.h"

#include <memory>
#include <vector>

#include "zel/gpustage/CoreDisplay.h"

namespace zel::gpustage {

namespace {

// One stack for all changes, which nest: nodes come and go in every frame, and it keeps its memory.
std::vector<std::shared_ptr<CoreDisplay>> changedNodes;

}  // namespace

RootChange::RootChange() : _first(changedNodes.size()) {}

RootChange::~RootChange() {
    while (changedNodes.size() > _first) {
        const auto last = std::move(changedNodes.back());  // its end may change the tree again
        changedNodes.pop_back();
    }
}

void RootChange::add(CoreDisplay& node) {
    changedNodes.push_back(base::sharedFrom(&node));
}

void RootChange::tell() {
    for (std::size_t i = _first; i < changedNodes.size(); ++i) changedNodes[i]->announceRoot();
}

}  // namespace zel::gpustage
