#pragma once
#include <cstddef>

namespace zel::gpustage {

class CoreDisplay;

// The nodes that one change of the display tree brings onto the stage or takes off it. They are told only once the
// tree is in order, and are held until then: their listeners may move or drop anything. Each hears what is true when
// its turn comes, so "added" and "removed" always alternate.
class RootChange {
public:
    RootChange();
    RootChange(const RootChange&) = delete;
    RootChange& operator=(const RootChange&) = delete;
    ~RootChange();

    void add(CoreDisplay& node);
    void tell();

private:
    const std::size_t _first;  // of its nodes, among those of all changes under way
};

}  // namespace zel::gpustage
