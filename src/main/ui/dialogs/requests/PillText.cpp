/*
 * Lays a changeable text over a stretched picture of fixed height, so that only the width follows
 * the text.
 */
#include "main/ui/dialogs/requests/PillText.h"

namespace client::ui::dialogs::requests {

PillText::PillText(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, const char* picture)
    : _text(theme.text(textureGroup, "", {.mode = TextMode::UNDEFINED, .id = "Requests_pill", .dynamic = true})) {
    constexpr double SLICE = 10;
    constexpr double HEIGHT = 22;
    // The padding sits on an inner box, so the picture, added first, lies behind the text and its
    // margins.
    const auto padded = with(create<UIBox>(), {_text});
    padded->setPadding(9, 0);
    setFixedHeight(HEIGHT);
    addChild(theme.nineSlice(picture, SLICE));
    addChild(padded);
}

void PillText::setText(const std::string& text) {
    _text->setText(text);
}

}  // namespace client::ui::dialogs::requests
