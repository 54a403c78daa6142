/*
 * Builds a styled text from a look: the font named by the look's style decides between two kinds
 * of bitmap text and a plain UIText. Styles then go on in layers, first the mode, then the
 * contexts, then the look's own id, and the label is set last. The public style() runs just the
 * last two layers, so it can also restyle a text that already exists.
 */
#include "main/theming/texts/ThemeTextFactory.h"

#include <cstdio>

#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "zel/layout/UIBinaryBitmapText.h"

namespace client::theming::texts {

namespace {

constexpr std::string_view ATLAS_FONT = "BINARYBITMAP_";
constexpr std::string_view GLYPH_SET = "BITMAPTEXT2D_";
constexpr double UNSTYLED_SIZE = 22;

}  // namespace

IThemeTextFactory::Text ThemeTextFactory::produceText(const std::shared_ptr<TextureGroup>& textureGroup,
                                                      const std::string& label, const TextLook& look) const {
    Text text = createBitmapText(_applicator.getFontFromStyleSheetElement(look.id).value_or(""));
    if (!text) {
        text = create<UIText>(textureGroup, look.dynamic, std::string(look.id));
        // The text is passed explicitly because it was not made by UIHelper::createText(), so
        // setup() would not find it by itself.
        UIHelper::setup(TextStyle(FontCore::mainAppFont, UNSTYLED_SIZE, UNSTYLED_COLOR), {}, text.get());
    }
    _applicator.applyStyle(*text, look.mode);
    style(*text, {.mode = look.mode, .contexts = look.contexts.chain(), .id = look.id});
    if (!label.empty()) text->setText(label);
    return text;
}

IThemeTextFactory::Text ThemeTextFactory::createBitmapText(std::string_view font) const {
    // The prefix picks the kind and the rest is the name to look up: BINARYBITMAP_Foo asks for
    // Foo. An unregistered name, or a font with neither prefix, ends in null, and produceText()
    // falls back to a plain UIText.
    if (font.starts_with(ATLAS_FONT)) {
        const auto found = _bitmapFonts.getBinaryBitmapFont(font.substr(ATLAS_FONT.size()));
        if (found) return create<zel::layout::UIBinaryBitmapText>(found);
    } else if (font.starts_with(GLYPH_SET)) {
        const auto found = _bitmapFonts.getBitmapTextData(font.substr(GLYPH_SET.size()));
        if (found) return create<UIBitmapText>(found);
    }
    return nullptr;
}

void ThemeTextFactory::style(IText& text, const TextLook& look) const {
    _contextApplicator.overrideTextStyleForContext(text, look.contexts, look.mode);
    _applicator.applyStyle(text, look.id);
}

std::string ThemeTextFactory::getStyleColor(std::string_view id) const {
    char markup[16];
    // Short values are padded to six digits, so 0xFF becomes #0000ff. An id without a colour gives
    // #000000.
    std::snprintf(markup, sizeof markup, "#%06x", _applicator.getColorFromStyleSheetElement(id).value_or(0));
    return markup;
}

}  // namespace client::theming::texts
