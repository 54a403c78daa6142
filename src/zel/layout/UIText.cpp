/*
 * Draws a text through a Text2d node and feeds the node's measured size into the layout. Most
 * setters that can change the extent of the letters hand the change to the node first and then
 * call processSize, which measures again and informs the group, or places a text without a group
 * at once. The place comes back through processPosition, which joins alignment, offset and
 * descent. Colour goes to the node alone.
 */
#include "zel/layout/UIText.h"

#include "platform/drawing/TextField.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/s2d/Text2d.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace zel::layout {

using ui::text::TextDynamicProperties;

UIText::UIText(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, bool dynamic, std::string id)
    : TextLeaf(std::move(id)), _node(base::create<gpustage::s2d::Text2d>(std::move(textureGroup), dynamic)) {
    // The base class moves, hides and scales whatever _display holds, so the node has to be
    // entered there as well.
    _display = _node;
    _node->setAlign(alignName(_textAlignH));
}

void UIText::setText(const std::string& text) {
    // An equal text costs neither a drawing nor a layout; redraw is the way to force both.
    if (text == _text) return;
    _text = text;
    _node->setText(text);
    processSize();
}

void UIText::setFilter(const platform::drawing::FilterList& filters) {
    _node->setFilter(filters);
    processSize();
}

const platform::drawing::FilterList& UIText::getTextFilters() const {
    return _node->getTextField().filters;
}

void UIText::redraw() {
    // An empty text is not handed to the node again, yet its size is still laid out.
    if (!_text.empty()) _node->setText(_text);
    processSize();
}

void UIText::setDynamic() {
    _node->setDynamic();
}

void UIText::useDecent() {
    _useDecent = true;
    processPosition();
}

void UIText::setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font, bool forAnimation) {
    _node->setFormat(format, font.isDeviceFont(), forAnimation);
    processSize();
}

void UIText::setFont(const font::FontItem& font) {
    _node->setFont(font.getName(), font.isDeviceFont());
    processSize();
}

void UIText::setFontSize(double size) {
    _node->setFontSize(size);
    processSize();
}

void UIText::setColor(std::uint32_t color) {
    _node->setTextColor(color);
}

std::uint32_t UIText::getColor() const {
    return _node->getTextColor();
}

void UIText::setLeading(double value) {
    _node->setLeading(value);
    processSize();
}

void UIText::setLetterSpacing(double value) {
    _node->setLetterSpacing(value);
    processSize();
}

void UIText::setFitMode(unsigned fitMode, double fitWidth) {
    _node->setFitMode(fitMode, fitWidth);
}

void UIText::updateScaleXFitWidth(double fitWidth) {
    _node->updateFitWidth(fitWidth);
    processSize();
}

void UIText::setMultiline(bool multiline, bool wrap, double wrapWidth) {
    _node->setMultiline(multiline, wrap, wrapWidth);
    processSize();
}

void UIText::setLineWidth(double width) {
    setMultiline(true, true, width);
}

void UIText::setAlignH(unsigned align) {
    // A code without a name, such as 0 or TOP, leaves the node's own alignment as it was, while
    // the base class still stores it and places the text by it.
    if (const char* name = alignName(align)) _node->setAlign(name);
    TextLeaf::setAlignH(align);
}

void UIText::setTextAlignH(unsigned align) {
    setAlignH(align);
    // setAlignH only moves the node; handing over the text again and measuring it follows here.
    redraw();
}

double UIText::getDownScaleX() const {
    return _node->getDownScaleX();
}

double UIText::getDownScaleY() const {
    return _node->getDownScaleY();
}

void UIText::setDynamicProperty(std::string_view key, const base::Value& value) {
    if (key == TextDynamicProperties::SCALE_X_TEXT_FIT) {
        setFitMode(SCALEX_FIT, value.toNumber());
    } else if (key == TextDynamicProperties::MULTILINE_NO_WRAP) {
        setMultiline(value.toBool(), false);
    } else if (key == TextDynamicProperties::LINEWIDTH) {
        setLineWidth(value.toNumber());
    }
}

base::Value UIText::getDynamicProperty(std::string_view key) const {
    if (key != TextDynamicProperties::TEXTFIELD) return {};
    return base::sharedFrom(&_node->getTextField());
}

base::geom::Point UIText::textSize() const {
    return {_node->getTextWidth(), _node->getTextHeight()};
}

void UIText::processPosition() {
    const auto [width, height] = textSize();
    const double descent = _useDecent ? _node->getDecent() : 0;
    base::geom::Point offset = textOffset(width, height);
    // Without a height of its own the text gets the whole descent, whatever its vertical
    // alignment. With a fixed height of 40, a text 20 high and a descent of 4, CENTER gives 10 + 2
    // and BOTTOM 20 + 4, while TOP leaves the descent out.
    if (!hasOwnHeight()) {
        offset.y = (_calcHeight - height) / 2 + descent;
    } else if (_textAlignV == CENTER) {
        offset.y += descent / 2;
    } else if (_textAlignV == BOTTOM) {
        offset.y += descent;
    }
    // Letters look centred one unit lower than their box is.
    _node->setPosition(_calcX + offset.x + _offsetX, _calcY + offset.y + _offsetY + 1);
}

}  // namespace zel::layout
