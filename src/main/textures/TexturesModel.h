#pragma once
#include "main/Gui.h"

namespace client::textures {

// How code that the injector builds gets at the interface's textures.
class TexturesModel {
public:
    zel::gpustage::texture::TextureGroup& guiTextureGroup() const { return *Gui::guiTextureGroup; }
};

}  // namespace client::textures
