#pragma once
#include <string>
#include <string_view>

struct _PangoFontMap;

namespace platform::drawing {

// The faces that texts are drawn with: just the program's own, never the machine's, so that a text looks and measures
// the same everywhere. Registered faces stay until the program ends.
class Fonts {
public:
    // The plain face with wide coverage: device fonts are drawn with it, and it fills the gaps of every other face.
    static constexpr const char* PLAIN = "_sans";

    // Registers a TrueType or OpenType file under a family name, whatever the file calls itself. A family keeps its
    // first face. False, and nothing changes, if the file is no face that texts can be drawn with.
    static bool add(const std::string& family, const std::string& path);
    // The same for a file from outside, of which every outline is checked first.
    static bool addBytes(const std::string& family, std::string_view file);
    static bool has(const std::string& family);

    // For the layout of texts.
    static _PangoFontMap* map();
};

}  // namespace platform::drawing
