#pragma once
#include "Vocabulary.h"
#include "main/textures/TextureLoader.h"

namespace client::textures {

// Loads archives into the textures of the interface, whose group the first loader makes.
class GuiTextureLoader : public TextureLoader {
public:
    GuiTextureLoader();
};

}  // namespace client::textures

using client::textures::GuiTextureLoader;
