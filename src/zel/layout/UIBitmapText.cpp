/*
 * Shows text through a bitmap text node and fits it to a width by scaling that node. The node
 * measures the text, and processPosition() turns the measure into scale and position. The fit is
 * stored here, so it is worked out again with each positioning.
 */
#include "zel/layout/UIBitmapText.h"

#include "zel/gpustage/s2d/BitmapText2d.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace zel::layout {

using ui::text::TextDynamicProperties;

UIBitmapText::UIBitmapText(std::shared_ptr<gpustage::texture::bitmaptext::BitmapTextData> bitmapTextData)
    : _node(base::create<gpustage::s2d::BitmapText2d>(std::move(bitmapTextData))) {
    _display = _node;
}

void UIBitmapText::setText(const std::string& text) {
    if (text == _text) return;
    _node->setText(text);
    _text = text;
    processSize();
}

void UIBitmapText::setColor(std::uint32_t color) {
    // A darkened node keeps its colour, whatever is asked for.
    if (_node->darkened()) return;
    _node->setRgb(color);
    processSize();
}

void UIBitmapText::setFitMode(unsigned fitMode, double fitWidth) {
    _fitMode = fitMode;
    _fitWidth = fitWidth;
    processPosition();
    processSize();
}

void UIBitmapText::setDynamicProperty(std::string_view key, const base::Value& value) {
    // Keys other than these three are ignored.
    if (key == TextDynamicProperties::SCALE_X_TEXT_FIT) {
        setFitMode(SCALEX_FIT, value.toNumber());
    } else if (key == TextDynamicProperties::FIXED_WIDTH) {
        setFixedWidth(value.toNumber());
    } else if (key == TextDynamicProperties::ATTACH_CENTER_H) {
        attachCenterH(value.toNumber());
    }
}

base::geom::Point UIBitmapText::textSize() const {
    return {_node->getWidth(), _node->getHeight()};
}

void UIBitmapText::processPosition() {
    auto [width, height] = textSize();
    if (_fitMode == SCALE_FIT || _fitMode == SCALEX_FIT) {
        // Only ever shrinks: a text 200 wide with a limit of 150 gets 0.75, a narrower one stays
        // at 1. At a height of 40, SCALE_FIT gives 30 and SCALEX_FIT keeps 40. The reduced size
        // serves the offset alone; textSize() still reports the node's measure.
        const double fit = width > _fitWidth ? _fitWidth / width : 1;
        _node->setScale(fit, _fitMode == SCALE_FIT ? fit : 1);
        width *= fit;
        if (_fitMode == SCALE_FIT) height *= fit;
    }
    const base::geom::Point offset = textOffset(width, height);
    _node->setPosition(_calcX + offset.x + _offsetX, _calcY + offset.y + _offsetY);
}

}  // namespace zel::layout
