#pragma once
#include "zel/gpustage/s2d/Quad2d.h"

namespace zel::gpustage::s2d {

// Repeats its texture over its area: strips and backgrounds. Exact only for a texture that fills its whole page.
class QuadTile2d : public Quad2d {
public:
    // The tile size is that of one repetition, in the quad's units.
    QuadTile2d(double width, double height, double tileWidth, double tileHeight,
               std::shared_ptr<texture::CoreTexture> texture = nullptr);

    void setUvOffset(double x, double y);                      // how far the pattern is shifted, in the quad's units
    void setDimensions(double width, double height) override;  // shows more repetitions instead of stretching

protected:
    void updateUVList() override;

private:
    double _tileWidth;
    double _tileHeight;
    double _uvOffsetX = 0;
    double _uvOffsetY = 0;
};

}  // namespace zel::gpustage::s2d
