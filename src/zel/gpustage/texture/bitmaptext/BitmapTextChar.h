#pragma once
#include <memory>

namespace zel::gpustage::texture {
class CoreTexture;
}

namespace zel::gpustage::texture::bitmaptext {

// One character of a glyph set: its texture, and the edges of its quad seen from the pen.
struct BitmapTextChar {
    double charWidth = 0;  // how far the pen moves
    double charHeight = 0;
    double boundL = 0;
    double boundT = 0;
    double boundR = 0;
    double boundB = 0;
    std::shared_ptr<CoreTexture> texture;
};

}  // namespace zel::gpustage::texture::bitmaptext
