/*
 * Describes an image that is already drawn, so it offers measures and origin but no rendering.
 * Bounds are kept in atlas pixels and divided by the scale at each request.
 */
#pragma once
#include <string>

#include "base/geom/Rectangle.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace zel::gpustage::texture::source {

// An image whose pixels lie in an atlas file: `displayBounds` in atlas pixels, `scale` of them a unit.
class FileSource : public TextureSourceI {
public:
    FileSource(std::string id, const base::geom::Rectangle& displayBounds, double scale)
        : _id(std::move(id)), _bounds(displayBounds), _scale(scale) {}

    // 100 atlas pixels at a scale of 2 make a width of 50 units. The scale must not be 0.
    double getWidth() const override { return _bounds.width / _scale; }
    double getHeight() const override { return _bounds.height / _scale; }
    // Bounds that begin at x -20 give a pivot of 10 at a scale of 2.
    double getPivotX() const override { return -_bounds.x / _scale; }
    double getPivotY() const override { return -_bounds.y / _scale; }
    double getScale() const override { return _scale; }

    void setSrcFileName(std::string srcFileName) { _srcFileName = std::move(srcFileName); }
    // The file name in it is empty until setSrcFileName() has been called.
    std::optional<DisplaySrcInfo> getSrcInfo() const override { return DisplaySrcInfo{_id, _srcFileName}; }

private:
    std::string _id;
    std::string _srcFileName;
    base::geom::Rectangle _bounds;
    double _scale;
};

}  // namespace zel::gpustage::texture::source
