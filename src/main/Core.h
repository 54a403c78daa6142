#pragma once

namespace zel::gpustage::texture {
class TextureManager;
}

namespace client {

// What belongs to the whole program, and where everybody finds it.
struct Core {
    static inline zel::gpustage::texture::TextureManager* textureManager = nullptr;
    static inline int screenPixelWidth = 0;
    static inline int screenPixelHeight = 0;
};

}  // namespace client
