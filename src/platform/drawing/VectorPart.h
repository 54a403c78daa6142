#pragma once
#include <optional>

#include "platform/drawing/DisplayObject.h"
#include "platform/drawing/VectorDocument.h"

namespace platform::drawing {

// One element of a vector drawing, in the coordinates of the whole.
class VectorPart : public DisplayObject {
public:
    VectorPart(std::shared_ptr<const VectorDocument> document, const VectorDocument::Node& node)
        : _document(std::move(document)), _node(node) {}

    base::geom::Rectangle bounds() const override;
    void paint(_cairo* context) override { _document->paint(_node, context); }

private:
    std::shared_ptr<const VectorDocument> _document;
    const VectorDocument::Node& _node;  // the document's
    mutable std::optional<base::geom::Rectangle> _bounds;
};

}  // namespace platform::drawing
