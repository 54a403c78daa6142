/*
 * Dresses an expandable button in the interface's pictures, picked by colour type, and colours its
 * label by whether it is active. setUp() finds the textures, builds the nine-slice background and
 * styles the label, and the other methods rely on all three. updateBackground() can swap pictures
 * and borders later; setState() then puts the picture of the present state on the quad.
 */
#include "main/ui/buttons/ColorTextButton.h"

#include "main/Gui.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::buttons {

namespace {

// All or nothing: "10,5,10,5" gives four borders, while "10,5" or a negative or infinite side
// gives none, and the caller then keeps the borders it has.
std::optional<Slices> parseSlices(std::string_view bounds) {
    std::vector<double> sides;
    for (const std::string& side : base::text::split(bounds, ",")) sides.push_back(base::number::fromText(side));
    const auto isSound = [](double side) { return std::isfinite(side) && side >= 0; };
    if (sides.size() != 4 || !std::ranges::all_of(sides, isSound)) return std::nullopt;
    return Slices{sides[0], sides[1], sides[2], sides[3]};
}

bool meansCancel(const std::string& label) {
    const std::string word = base::text::toLower(label);
    return word == "cancel" || word == "skip" || word == "close";
}

}  // namespace

// The base copies the id before `options` is moved from, as bases are initialised ahead of
// members.
ColorTextButton::ColorTextButton(std::shared_ptr<TextureGroup> textureGroup, std::string label, Options options)
    : ExpandableButton(options.id),
      _textureGroup(std::move(textureGroup)),
      _options(std::move(options)),
      _labelText(std::move(label)) {}

void ColorTextButton::setUp() {
    // Set first, since takeTextures() falls back on it.
    _upTexture = Gui::guiTextureGroup->getTextureId("buttons." + _options.colorType + ".STD");
    takeTextures(_options.colorType);
    // Default borders of 22 and 14, times uiScale: at 0.5 they come to 11 and 7.
    slice({});
    addLabel(_textureGroup, _options.textStyle.value_or(getTextStyle(_options.fontScale)), getTextFilters());
    if (_options.maxWidth) _label->setFitMode(_options.fitMode, *_options.maxWidth);
    setText(_labelText);
    // Read once the style is applied, so that setActive(true) brings back the style's own colour.
    _textColor = _label->getColor();
    if (meansCancel(_labelText)) setClickSoundClass(vq::sfx::LobbyCancelClick);
    ExpandableButton::setUp();
}

void ColorTextButton::takeTextures(const std::string& colorType) {
    const auto textureOr = [&](const char* state, const Texture& otherwise) {
        const Texture found = Gui::guiTextureGroup->getTextureId("buttons." + colorType + state, false);
        return found ? found : otherwise;
    };
    // The up texture is renewed before the other two, which fall back on it: a type with nothing
    // but ".STD" shows that when pressed and disabled as well.
    _downTexture = _upTexture = textureOr(".STD", _upTexture);
    _pressedTexture = textureOr(".PRESSED", _upTexture);
    _disabledTexture = textureOr(".DISABLED", _upTexture);
}

void ColorTextButton::slice(const Slices& slices) {
    const double scale = _options.uiScale;
    setBackground(
        slicedQuad(_upTexture, {slices.left * scale, slices.top * scale, slices.right * scale, slices.bottom * scale}));
}

const ExpandableButton::Texture& ColorTextButton::textureOf(int state) const {
    return state == DOWN_STATE ? _pressedTexture : ExpandableButton::textureOf(state);
}

void ColorTextButton::setActive(bool active) {
    ExpandableButton::setActive(active);
    const std::uint32_t color = active ? _textColor : _inactiveTextColor;
    if (color != _label->getColor()) _label->setColor(color);
}

void ColorTextButton::updateBackground(const std::string& colorType, std::string_view sliceBounds) {
    takeTextures(colorType);
    if (const auto slices = parseSlices(sliceBounds)) slice(*slices);
    // Needed even if the borders stay: new textures reach the existing quad through setState(),
    // and a new quad starts with the up texture whatever the state.
    setState(_currentState);
}

void ColorTextButton::adjustSize() {
    if (!_options.maxWidth || _ui->getWidth() <= *_options.maxWidth) return;
    // The limit is the label's, so the padding comes on top: 200 with 10 on either side makes 220.
    _innerBox->setFixedWidth(*_options.maxWidth + _innerBox->getLeftPadding() + _innerBox->getRightPadding());
}

}  // namespace client::ui::buttons
