/*
 * Builds and runs a button whose background stretches behind a row holding the label and whatever
 * stands beside it. A subclass calls setBackground() and addLabel() first, then setUp() puts the
 * row into the button's box. From then on setState() drives the look: it picks a texture through
 * textureOf(), sinks the box when pressed and changes its brightness. The resting offset links
 * setState() with update(), which records where a restyled button now rests.
 */
#include "main/ui/buttons/ExpandableButton.h"

#include "main/theming/buttons/ButtonDynamicProperties.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace client::ui::buttons {

namespace {

constexpr double OVER_BRIGHTNESS = 1.2;
constexpr double DOWN_BRIGHTNESS = 0.7;
// setState() adds this and update() looks for exactly this difference, so both must use the same
// value.
constexpr double PRESS_DEPTH = 1;
constexpr double FONT_SIZE = 20;

}  // namespace

ExpandableButton::ExpandableButton(std::string id, const std::shared_ptr<Display2d>& display)
    : IButton(create<UIBox>(nullptr, std::move(id)), display) {}

void ExpandableButton::setUp() {
    setInnerBoxPadding();
    _ui->addChild(_innerBox);
    IButton::setUp();
}

// The quad starts at the picture's own size, which is read from the texture, so the texture must
// not be null.
std::shared_ptr<Quad2d> ExpandableButton::slicedQuad(const Texture& texture, const Slices& slices) {
    const auto& source = *texture->getSource();
    return create<QuadSlice2d>(source.getWidth(), source.getHeight(), slices.left, slices.top, slices.right,
                               slices.bottom, texture);
}

void ExpandableButton::setBackground(std::shared_ptr<Quad2d> quad) {
    if (_background) _background->remove();
    _background = create<zel::layout::UIDisplayFill>(std::move(quad));
    // Index 0 keeps the background behind the row, even when it is replaced after setUp().
    _ui->addChild(_background, 0);
}

void ExpandableButton::addLabel(std::shared_ptr<TextureGroup> textureGroup, const TextStyle& style,
                                const FilterList& filters) {
    _label = create<UIText>(std::move(textureGroup), true);
    // Set before the style, whose own filters may then replace these.
    _label->setFilter(filters);
    // The label is passed explicitly, so UIHelper does not style the text it made last; the empty
    // string leaves the wording to setText().
    UIHelper::setup(style, {}, _label.get());
    _label->setAlignH(UIObject::CENTER);
    _innerBox->addChild(_label);
}

TextStyle ExpandableButton::getTextStyle(double fontScale) const {
    return {FontCore::mainAppFont, FONT_SIZE * fontScale, 0x000000};
}

ExpandableButton::FilterList ExpandableButton::getTextFilters() const {
    return {platform::drawing::DropShadowFilter{
        .distance = 1, .angle = 45, .color = 0xFFFFFF, .alpha = 0.34, .blurX = 0, .blurY = 0, .strength = 2}};
}

// Names that match none of these are ignored. The two label properties need addLabel() to have
// run.
void ExpandableButton::setDynamicProperty(std::string_view name, const Value& value) {
    if (name == ButtonDynamicProperties::FIXED_WIDTH) setFixedWidth(value.toNumber());
    if (name == ButtonDynamicProperties::LABEL_ID) _label->id = value.toText();
    if (name == ButtonDynamicProperties::LABEL_TEXT) setText(value.toText());
}

void ExpandableButton::update() {
    // A pressed button that was restyled without an offset of its own must not sink for good.
    const Point offset{_ui->getOffsetX(), _ui->getOffsetY()};
    // With a rest at (0, 0), a pressed button found at (0, 1) keeps its rest. Restyled to (0, 5)
    // while pressed, it takes that as its rest, and the next setState() puts it at 5, or at 6 when
    // down.
    const bool isMerelyPressed =
        _currentState == DOWN_STATE && offset.x == _restingOffset.x && offset.y == _restingOffset.y + PRESS_DEPTH;
    if (!isMerelyPressed) _restingOffset = offset;
}

void ExpandableButton::setLeftUI(std::shared_ptr<UIObject> element, double padding) {
    if (_leftUI) _leftUI->remove();
    if (!_leftSpacer) _leftSpacer = create<UISpacer>(padding);
    _leftUI = std::move(element);
    // Both go in at index 0, the spacer first, so the row reads element, spacer, label.
    _innerBox->addChild(_leftSpacer, 0);
    _innerBox->addChild(_leftUI, 0);
}

void ExpandableButton::setRightUI(std::shared_ptr<UIObject> element, double padding) {
    if (_rightUI) _rightUI->remove();
    if (!_rightSpacer) _rightSpacer = create<UISpacer>(padding);
    _rightUI = std::move(element);
    _innerBox->addChild(_rightSpacer);
    _innerBox->addChild(_rightUI);
}

// Does nothing until setRightUI() has put something there.
void ExpandableButton::offSetRightUI(double left, double top) {
    if (!_rightUI) return;
    _rightUI->attachCenterV(top);
    _rightUI->attachCenterH(left);
}

const ExpandableButton::Texture& ExpandableButton::textureOf(int state) const {
    if (state == DISABLED_STATE) return _disabledTexture;
    // Any state other than up and disabled gets the down texture, hovering included.
    return state == UP_STATE ? _upTexture : _downTexture;
}

void ExpandableButton::setState(int state) {
    // The base goes first, as all that follows reads _currentState and not the argument. The
    // background must exist by now.
    IButton::setState(state);
    const Texture& texture = textureOf(_currentState);
    Quad2d& quad = _background->getQuad();
    quad.setTexture(texture);
    // Pictures of different states may differ in size, so the quad takes the new picture's
    // dimensions before the fill is fitted again.
    quad.setBaseDimensions(texture->getSource()->getWidth(), texture->getSource()->getHeight());
    _background->processParentSize();

    const bool isDown = _currentState == DOWN_STATE;
    // Counted from the rest, not from the present offset, so repeated presses do not add up: a
    // rest at 3 gives 4 when down and 3 otherwise.
    _ui->setOffset(_restingOffset.x, _restingOffset.y + (isDown ? PRESS_DEPTH : 0));
    setBrightness(isDown ? DOWN_BRIGHTNESS : _currentState == OVER_STATE ? OVER_BRIGHTNESS : 1);
}

// One factor for all three channels changes the light and not the hue. Pulses come through here
// too, and the next setState() overrides them.
void ExpandableButton::setBrightness(double brightness) {
    _ui->getDisplay()->setColor(brightness, brightness, brightness);
    _ui->getDisplay()->invalidateFlattenParents();
}

}  // namespace client::ui::buttons
