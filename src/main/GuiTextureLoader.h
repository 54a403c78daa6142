#pragma once
#include "Vocabulary.h"
#include "main/TextureLoader.h"

namespace client {

// Loads archives into the textures of the interface, whose group the first loader makes.
class GuiTextureLoader : public TextureLoader {
public:
    GuiTextureLoader();
};

}  // namespace client
