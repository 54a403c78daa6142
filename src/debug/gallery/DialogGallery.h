#pragma once
#include "Vocabulary.h"

namespace debug::gallery {

// One way to see a dialog without playing until it comes: the real dialog, with made-up data.
struct GalleryRow {
    enum Place { ANYWHERE, IN_MACHINE };

    const char* name;
    void (*open)();  // one dialog, or several that follow each other
    Place place = ANYWHERE;
};
using GalleryRows = std::vector<GalleryRow>;

// Every dialog of the game, for the staff's menu and for the test that looks at them all.
class DialogGallery {
public:
    static const GalleryRows& rows();
    static bool open(std::string_view name);  // false: no row has this name
};

}  // namespace debug::gallery
