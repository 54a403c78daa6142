/*
 * Passes the text and its settings on to a bitmap text node, which also supplies the measured
 * size. The layout works with that size, and processPosition() puts the node where the layout
 * wants it. A copy of the text is kept to skip changes that change nothing.
 */
#include "zel/layout/UIBinaryBitmapText.h"

#include "zel/gpustage/s2d/BinaryBitmapText2d.h"

namespace zel::layout {

UIBinaryBitmapText::UIBinaryBitmapText(Font font, std::string id)
    : TextLeaf(std::move(id)), _node(base::create<gpustage::s2d::BinaryBitmapText2d>(std::move(font))) {
    _display = _node;
    _node->setAlignH(alignName(_textAlignH));
}

void UIBinaryBitmapText::setText(const std::string& text) {
    if (text == _text) return;
    // The node goes first: if it throws, _text still holds the old text, and a repeated call is
    // not mistaken for no change.
    _node->setText(text);
    _text = text;
    processSize();
}

void UIBinaryBitmapText::setAlignH(unsigned align) {
    // Flags without a name leave the node's alignment alone, but the base class still gets them.
    if (const char* name = alignName(align)) _node->setAlignH(name);
    TextLeaf::setAlignH(align);
}

void UIBinaryBitmapText::setMultiline(bool multiline, bool wrap, double wrapWidth) {
    _node->setMultiline(multiline, wrap, wrapWidth);
    processSize();
}

void UIBinaryBitmapText::setFitMode(unsigned fitMode, double fitWidth) {
    _node->setFitMode(fitMode, fitWidth);
    processPosition();
}

void UIBinaryBitmapText::setSize(double size) {
    _node->setSize(size);
}

void UIBinaryBitmapText::setGap(int gap) {
    _node->setGap(gap);
}

void UIBinaryBitmapText::setColor(std::uint32_t color) {
    _node->setRgb(color);
}

base::geom::Point UIBinaryBitmapText::textSize() const {
    return {_node->getWidth(), _node->getHeight()};
}

void UIBinaryBitmapText::processPosition() {
    const auto [width, height] = textSize();
    const base::geom::Point offset = textOffset(width, height);
    _node->setPosition(_calcX + offset.x + _offsetX, _calcY + offset.y + _offsetY);
}

}  // namespace zel::layout
