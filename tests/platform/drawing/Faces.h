#pragma once
#include <string>

#include "platform/drawing/Fonts.h"

// The faces that tests write in, from the machine's font packages, under their own names.
namespace platform::drawing {

inline const std::string FACES = "/usr/share/fonts/";

inline void addFaces() {
    Fonts::add(Fonts::PLAIN, FACES + "truetype/dejavu/DejaVuSans.ttf");
    Fonts::add("Quicksand", FACES + "truetype/quicksand/Quicksand-Bold.ttf");
    Fonts::add("Lobster", FACES + "opentype/lobster/lobster.otf");
    Fonts::add("Leckerli", FACES + "truetype/leckerli-one/LeckerliOne-Regular.ttf");
    Fonts::add("Slab", FACES + "opentype/roboto/slab/RobotoSlab-Regular.otf");
}

}  // namespace platform::drawing
