#pragma once
#include "Vocabulary.h"
#include "main/theming/StyleContextTypes.h"
#include "main/theming/StyleIds.h"
#include "main/theming/texts/TextMode.h"
#include "main/theming/texts/TextStyleIDs.h"

namespace client::theming::texts {

// Which rows style a text: that of its mode, those of the mode in its contexts, and last that of its id.
struct TextLook {
    std::string_view mode = TextMode::BODY_TEXT_1;
    StyleContexts contexts{};
    std::string_view id = TextStyleIDs::UNDEFINED;
    bool dynamic = false;  // it will keep changing
};

// Makes every themed text. The font in the row of its id decides of what: "BINARYBITMAP_NAME" of a font in the atlas,
// "BITMAPTEXT2D_NAME" of a glyph set, any other of a face.
class IThemeTextFactory {
public:
    using Text = std::shared_ptr<zel::layout::core::TextLeaf>;  // both a UIObject and an IText

    static constexpr std::uint32_t UNSTYLED_COLOR = 0xFF0000;  // of a text that no row has coloured

    virtual ~IThemeTextFactory() = default;

    // The label is shown as it is, not translated.
    virtual Text produceText(const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label,
                             const TextLook& look = {}) const = 0;
    // Adds the rows of the contexts and of the id to what the text has; the mode's own does not apply again.
    virtual void style(IText& text, const TextLook& look) const = 0;
    virtual std::string getStyleColor(std::string_view id) const = 0;  // "#fed065", for markup
};

}  // namespace client::theming::texts

using client::theming::texts::IThemeTextFactory;
using client::theming::texts::TextLook;
