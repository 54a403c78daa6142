#pragma once
#include "Vocabulary.h"
#include "main/Gui.h"

namespace client::textures {

// How code that the injector builds gets at the interface's textures.
class TexturesModel {
public:
    TextureGroup& guiTextureGroup() const { return *Gui::guiTextureGroup; }
};

}  // namespace client::textures
