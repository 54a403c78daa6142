#pragma once
#include "Vocabulary.h"

namespace client {

namespace background {
class IBgUIBox;
}

// Where code that the injector does not build finds the screens and the layers above them. Whoever makes one fills its
// field; a restart takes the screens out again.
struct Gui {
    static inline TextureGroup* guiTextureGroup = nullptr;  // every screen draws from it
    static inline background::IBgUIBox* bgUIObject = nullptr;
};

}  // namespace client
