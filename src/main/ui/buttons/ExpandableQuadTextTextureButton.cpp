/*
 * Makes an expandable button from textures that the caller hands over, with the up texture
 * standing in for a missing down or disabled one. One quad serves both as the display that takes
 * touches and as the stretched background.
 */
#include "main/ui/buttons/ExpandableQuadTextTextureButton.h"

namespace client::ui::buttons {

// The base builds its quad from `options` before they are moved into the member. `up` must be set,
// as its size is read here.
ExpandableQuadTextTextureButton::ExpandableQuadTextTextureButton(std::shared_ptr<TextureGroup> textureGroup,
                                                                 std::string label, Options options)
    : ExpandableButton({}, slicedQuad(options.up, options.slices)),
      _textureGroup(std::move(textureGroup)),
      _labelText(std::move(label)),
      _options(std::move(options)) {}

void ExpandableQuadTextTextureButton::setUp() {
    constexpr double ENDS_WIDTH = 44;
    _upTexture = _options.up;
    _downTexture = _options.down ? _options.down : _upTexture;
    _disabledTexture = _options.disabled ? _options.disabled : _upTexture;
    // The cast holds because the constructor gave the base this very quad as its display.
    setBackground(std::static_pointer_cast<Quad2d>(getDisplay()));
    addLabel(_textureGroup, _options.textStyle.value_or(getTextStyle(_options.fontScale)),
             _options.filters.value_or(getTextFilters()));
    if (_options.maxWidth) _label->setFitMode(UIText::SCALE_FIT, *_options.maxWidth);
    setText(_labelText);
    // Comes after setText(), since the label's down-scale depends on its wording. With a limit of
    // 200, a label at full size gives 244, and one shrunk to half gives 222.
    if (_options.maxWidth) setFixedWidth(*_options.maxWidth + ENDS_WIDTH * _label->getDownScaleX());
    ExpandableButton::setUp();
}

}  // namespace client::ui::buttons
