/*
 * Builds a tag whose background fits its message: setUp measures the text, adds the padding on
 * both sides and then places the pointer by the height that results.
 */
#include "main/ui/panels/hud/TagWithText.h"

namespace client::ui::panels::hud {

TagWithText::TagWithText(const IThemeHelper& theme, const std::string& backgroundId, const std::string& pointerId,
                         const std::string& message, const std::shared_ptr<TextureGroup>& textureGroup)
    : _background(create<UIQuad>(
          GpuHelper::quadSlice2dFromTexture(theme.globalGuiTextureGroup().getTextureId(backgroundId), 14, 10, 14, 18))),
      _message(theme.text(textureGroup, message, TextStyleIDs::TagWithText_NOTIFICATION_TAG_TEXT)),
      _pointer(theme.picture(pointerId)) {}

void TagWithText::setUp() {
    setFixedSize(0, 0);
    with(sharedFrom(this), {_background, _message, _pointer});
    _background->setFixedSize(_message->getWidth() + 2 * PADDING_X, _message->getHeight() + 2 * PADDING_Y);
    // Needs the background's size from the step before: a height of 40 gives an offset of 20 - 3 =
    // 17.
    _pointer->setOffset(0, _background->getHeight() / 2 - 3);
}

}  // namespace client::ui::panels::hud
