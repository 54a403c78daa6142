#include "platform/drawing/Fonts.h"

#include <fontconfig/fontconfig.h>
#include <pango/pangocairo.h>
#include <pango/pangofc-fontmap.h>

#include <ft2build.h>
#include FT_FREETYPE_H

#include "platform/files/Files.h"

namespace platform::drawing {

namespace {

// A configuration of its own: it reads no file of the machine.
FcConfig* configuration() {
    static FcConfig* const config = FcConfigCreate();
    return config;
}

PangoFcFontMap* fontMap() {
    static PangoFcFontMap* const map = [] {
        auto* made = PANGO_FC_FONT_MAP(pango_cairo_font_map_new_for_font_type(CAIRO_FONT_TYPE_FT));
        pango_fc_font_map_set_config(made, configuration());
        return made;
    }();
    return map;
}

// Whether every outline can be read: a face from outside may be cut off or damaged anywhere.
bool isSound(const std::string& path) {
    FT_Library library = nullptr;
    if (FT_Init_FreeType(&library) != 0) return false;
    FT_Face face = nullptr;
    bool sound = FT_New_Face(library, path.c_str(), 0, &face) == 0 && FT_IS_SCALABLE(face) && FT_IS_SFNT(face);
    for (FT_Long glyph = 0; sound && glyph < face->num_glyphs; ++glyph) {
        sound = FT_Load_Glyph(face, static_cast<FT_UInt>(glyph), FT_LOAD_NO_SCALE) == 0;
    }
    FT_Done_FreeType(library);
    return sound;
}

bool isCalled(const FcPattern* face, const std::string& family) {
    FcChar8* name = nullptr;
    return FcPatternGetString(face, FC_FAMILY, 0, &name) == FcResultMatch &&
           family == reinterpret_cast<const char*>(name);
}

// Fontconfig answers every question with some face: this asks whether it is the right one.
bool isFound(const std::string& family) {
    FcPattern* wanted = FcPatternBuild(nullptr, FC_FAMILY, FcTypeString, family.c_str(), nullptr);
    FcDefaultSubstitute(wanted);
    FcResult result = FcResultNoMatch;
    FcPattern* face = FcFontMatch(configuration(), wanted, &result);
    const bool found = face && isCalled(face, family);
    if (face) FcPatternDestroy(face);
    FcPatternDestroy(wanted);
    return found;
}

void dropFacesFrom(FcFontSet& faces, int first) {
    while (faces.nfont > first) FcPatternDestroy(faces.fonts[--faces.nfont]);
}

}  // namespace

bool Fonts::add(const std::string& family, const std::string& path) {
    if (has(family)) return true;
    if (family.empty()) return false;

    const FcFontSet* known = FcConfigGetFonts(configuration(), FcSetApplication);
    const int before = known ? known->nfont : 0;
    if (!FcConfigAppFontAddFile(configuration(), reinterpret_cast<const FcChar8*>(path.c_str()))) return false;
    FcFontSet* faces = FcConfigGetFonts(configuration(), FcSetApplication);
    if (!faces || faces->nfont <= before) return false;

    dropFacesFrom(*faces, before + 1);  // of a collection, the first
    FcPattern* face = faces->fonts[before];
    FcPatternDel(face, FC_FAMILY);
    FcPatternAddString(face, FC_FAMILY, reinterpret_cast<const FcChar8*>(family.c_str()));
    pango_fc_font_map_config_changed(fontMap());
    if (isFound(family)) return true;

    dropFacesFrom(*faces, before);
    pango_fc_font_map_config_changed(fontMap());
    return false;
}

bool Fonts::addBytes(const std::string& family, std::string_view file) {
    // Faces are read from disk whenever a text needs more of them, so the files stay as long as the program.
    struct Files {
        ~Files() {
            for (const auto& path : paths) files::remove(path);
        }
        std::vector<files::Path> paths;
    };
    static Files kept;

    const files::Path path = files::temporary("ttf");
    if (files::write(path, file) && isSound(path.string()) && add(family, path.string())) {
        kept.paths.push_back(path);
        return true;
    }
    files::remove(path);
    return false;
}

bool Fonts::has(const std::string& family) {
    const FcFontSet* faces = FcConfigGetFonts(configuration(), FcSetApplication);
    for (int i = 0; faces && i < faces->nfont; ++i) {
        if (isCalled(faces->fonts[i], family)) return true;
    }
    return false;
}

_PangoFontMap* Fonts::map() {
    return PANGO_FONT_MAP(fontMap());
}

}  // namespace platform::drawing
