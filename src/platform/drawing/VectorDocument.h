#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/geom/Rectangle.h"

struct _cairo;
struct _RsvgHandle;

namespace platform::drawing {

// An SVG drawing, shared by all that show it. It is a movie when it has named groups: each <g id="..."> right below
// the root is a frame, labelled by its data-label, else by its id. What stands beside them shows in every frame. A
// <g class="movie"> is a movie within, with frames of its own. Texts are left out, since they would come in whatever
// font the device has: draw letters as paths, or lay a TextField over the drawing.
class VectorDocument {
public:
    enum class Kind { PART, GROUP, MOVIE, FRAME };
    struct Node {
        Kind kind = Kind::PART;
        std::string id;
        std::string label;
        std::vector<Node> children;
    };

    // Null if the text is no sound drawing. It can't reach for anything outside of itself.
    static std::shared_ptr<const VectorDocument> parse(std::string_view svg);
    ~VectorDocument();

    const Node& root() const { return _root; }
    const base::geom::Rectangle& viewBox() const { return _viewBox; }

    // One element, where it stands in the whole drawing, in the coordinates of the root's viewBox.
    void paint(const Node& node, _cairo* context) const;
    base::geom::Rectangle boundsOf(const Node& node) const;

private:
    VectorDocument() = default;

    _RsvgHandle* _handle = nullptr;
    base::geom::Rectangle _viewBox;
    Node _root;
};

}  // namespace platform::drawing
