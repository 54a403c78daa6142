/*
 * Wraps a platform text field and the node that shows it. The field is the only store of text,
 * format and filters, so reads and measurements go back to it. Changes are written to the field
 * first, then the layout is told to place or measure again.
 */
#include "zel/layout/UINativeText.h"

#include "platform/drawing/TextField.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/s2d/Native2d.h"
#include "zel/helper/BitmapHelper.h"

namespace zel::layout {

using platform::drawing::TextField;
using platform::drawing::TextFormat;

// For subclasses that bring a node of their own; it must show the same field.
UINativeText::UINativeText(std::shared_ptr<TextField> field, std::shared_ptr<gpustage::s2d::Native2d> node)
    : _field(std::move(field)) {
    _display = std::move(node);
}

UINativeText::UINativeText() : _field(base::create<TextField>()) {
    _display = base::create<gpustage::s2d::Native2d>(_field);
}

void UINativeText::enableInputMode() {
    _field->enableInput();
}

void UINativeText::setText(const std::string& text) {
    // Not compared with the old text first, as no copy is kept here and the player may have typed
    // since.
    _field->setText(text);
    processPosition();
}

std::string UINativeText::getText() const {
    return _field->text();
}

// Applied both as the default and to the text already there. A format may carry a single property,
// as the one from setColor() does.
void UINativeText::change(const TextFormat& format) {
    _field->setDefaultFormat(format);
    _field->applyFormat(format);
}

void UINativeText::setColor(std::uint32_t color) {
    change({.color = color});
}

void UINativeText::setFilter(const platform::drawing::FilterList& filters) {
    _field->filters = filters;
    processPosition();
}

void UINativeText::setMultiline(bool multiline, bool wrap, double wrapWidth) {
    // Zero leaves the field's width as it is.
    if (wrapWidth != 0) _field->setWidth(wrapWidth);
    _field->setMultiline(multiline);
    // A single line does not wrap, even when wrapping is asked for.
    _field->setWordWrap(multiline && wrap);
}

void UINativeText::setFormat(const TextFormat& format, const font::FontItem& font, bool forAnimation) {
    change(format);
    _field->setEmbedded(!font.isDeviceFont());
    _field->setForAnimation(forAnimation);
    processSize();
}

void UINativeText::setAlignH(unsigned align) {
    if (const char* name = alignName(align)) change({.align = name});
    TextLeaf::setAlignH(align);
}

void UINativeText::setFixedWidth(double width) {
    // The field comes first, so whatever the base class works out from textSize() already sees the
    // new width.
    _field->setWidth(width);
    TextLeaf::setFixedWidth(width);
}

void UINativeText::setFixedHeight(double height) {
    _field->setHeight(height);
    TextLeaf::setFixedHeight(height);
}

void UINativeText::setFixedSize(double width, double height) {
    _field->setWidth(width);
    _field->setHeight(height);
    TextLeaf::setFixedSize(width, height);
}

base::geom::Point UINativeText::textSize() const {
    // Filters can reach beyond the field, so their bounds count as part of the text. This is why
    // setFilter() positions it again.
    const auto bounds = helper::BitmapHelper::calcFilterBounds(_field->filters, _field->bounds());
    return {bounds.width, bounds.height};
}

void UINativeText::processPosition() {
    if (_parent) return TextLeaf::processPosition();  // the field fills its room there
    const auto [width, height] = textSize();
    const base::geom::Point offset = textOffset(width, height);
    // Without a parent the offset comes from the measured size, and the field sits one unit lower.
    _display->setPosition(_calcX + offset.x + _offsetX, _calcY + offset.y + _offsetY + 1);
}

}  // namespace zel::layout
