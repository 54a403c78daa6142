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

// Fontconfig answers every question with some face: this asks whether it is the right one.
bool isFound(const std::string& family) {
    PangoContext* context = pango_font_map_create_context(PANGO_FONT_MAP(fontMap()));
    PangoFontDescription* wanted = pango_font_description_new();
    pango_font_description_set_family(wanted, family.c_str());
    pango_font_description_set_absolute_size(wanted, 20 * PANGO_SCALE);
    bool found = false;
    if (PangoFont* font = pango_font_map_load_font(PANGO_FONT_MAP(fontMap()), context, wanted)) {
        FcChar8* name = nullptr;
        found =
            FcPatternGetString(pango_fc_font_get_pattern(PANGO_FC_FONT(font)), FC_FAMILY, 0, &name) == FcResultMatch &&
            family == reinterpret_cast<const char*>(name);
        g_object_unref(font);
    }
    pango_font_description_free(wanted);
    g_object_unref(context);
    return found;
}

void dropFacesFrom(FcFontSet& faces, int first) {
    while (faces.nfont > first) FcPatternDestroy(faces.fonts[--faces.nfont]);
}

}  // namespace

bool Fonts::add(const std::string& family, const std::string& path) {
    if (has(family)) return true;
    if (family.empty() || !isSound(path)) return false;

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

    const files::Path path = files::temporary(".ttf");
    if (files::write(path, file) && add(family, path.string())) {
        kept.paths.push_back(path);
        return true;
    }
    files::remove(path);
    return false;
}

bool Fonts::has(const std::string& family) {
    const FcFontSet* faces = FcConfigGetFonts(configuration(), FcSetApplication);
    for (int i = 0; faces && i < faces->nfont; ++i) {
        FcChar8* name = nullptr;
        if (FcPatternGetString(faces->fonts[i], FC_FAMILY, 0, &name) == FcResultMatch &&
            family == reinterpret_cast<const char*>(name)) {
            return true;
        }
    }
    return false;
}

_PangoFontMap* Fonts::map() {
    return PANGO_FONT_MAP(fontMap());
}

}  // namespace platform::drawing
