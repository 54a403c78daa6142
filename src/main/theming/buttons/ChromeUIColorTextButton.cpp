/*
 * Builds the content of a button's inner box from a label, an icon in a box of its own, or both,
 * and switches the icon's texture with the button's state. Setting an icon empties the inner box
 * first, and the label is added again only where it is wanted. The order methods fill the same box
 * anew.
 */
#include "main/theming/buttons/ChromeUIColorTextButton.h"

#include "main/Gui.h"
#include "main/theming/buttons/ButtonDynamicProperties.h"

namespace client::theming::buttons {

void ChromeUIColorTextButton::setIcon(std::string_view name) {
    const std::string picture = "icons." + std::string(name);
    _iconTexture = Gui::guiTextureGroup->getTextureId(picture + ".STD");
    // Not each picture has a disabled version; without one the normal texture serves for both
    // states.
    _iconDisabledTexture = Gui::guiTextureGroup->getTextureId(picture + ".DISABLED", false);
    if (!_iconDisabledTexture) _iconDisabledTexture = _iconTexture;
    _styleClasses = {ButtonClassTypes::BUTTONCHROME, ButtonClassTypes::ICON};

    // A second call makes a new quad and box, so styles given to the earlier ones are lost.
    _iconUI = create<UIQuad>(GpuHelper::quad2dFromTexture(_iconTexture));
    _iconUI->setIgnoreSize();
    _iconUI->attachCenterH(1);
    _iconUI->attachCenterV(0);
    _iconBox = with(create<UIBox>(), {_iconUI});
    // The fixed size keeps the place in the row the same for pictures of any size.
    _iconBox->setFixedSize(ICON_BOX_WIDTH, ICON_BOX_HEIGHT);
    arrange({_iconBox});
}

void ChromeUIColorTextButton::addIconToText(std::string_view name) {
    // Must come first: it takes the label out of the inner box and resets the style classes, which
    // then end as chrome, icon, text.
    setIcon(name);
    _innerBox->addChild(_label);
    _styleClasses.emplace_back(ButtonClassTypes::TEXT);
}

void ChromeUIColorTextButton::setDefaultIconAndTextOrder() {
    if (_iconBox) arrange({_iconBox, _label});
}

void ChromeUIColorTextButton::reverseIconAndTextOrder() {
    if (_iconBox) arrange({_label, _iconBox});
}

// The list holds shared pointers of its own, so the parts survive being removed.
void ChromeUIColorTextButton::arrange(std::initializer_list<std::shared_ptr<UIObject>> row) {
    _innerBox->removeChildren();
    with(_innerBox, row);
}

void ChromeUIColorTextButton::setDynamicProperty(std::string_view name, const Value& value) {
    ColorTextButton::setDynamicProperty(name, value);
    if (name == ButtonDynamicProperties::SCALE_X_TEXT_FIT) squeezeLabel(value.toNumber());
    if (name == ButtonDynamicProperties::SET_ICON_RGB && _iconBox) {
        _iconBox->getDisplay()->setRgb(base::number::toUint32(value.toNumber()));
    }
}

void ChromeUIColorTextButton::squeezeLabel(double width) {
    _options.fitMode = UIText::SCALEX_FIT;
    _label->setFitMode(UIText::SCALEX_FIT, width);
    // The label must be redrawn before adjustSize, or the button would be sized to the old text
    // width.
    _label->redraw();
    adjustSize();
}

void ChromeUIColorTextButton::setUIEnabled(bool enabled) {
    if (_iconUI) _iconUI->getQuad().setTexture(enabled ? _iconTexture : _iconDisabledTexture);
}

void ChromeUIColorTextButton::setActive(bool active) {
    ColorTextButton::setActive(active);
    // The state left by the base class decides, not the argument: a button that is inactive but
    // not in DISABLED_STATE keeps its normal icon.
    setUIEnabled(_currentState != DISABLED_STATE);
}

void ChromeUIColorTextButton::enabled(bool enabled) {
    constexpr double DIMMED = 0.6;
    setBrightness(enabled ? 1 : DIMMED);
}

}  // namespace client::theming::buttons
