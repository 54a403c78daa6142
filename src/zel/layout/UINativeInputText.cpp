/*
 * Joins an editable text field with a stage text node that shares it. Size and rectangle are given
 * to the node, font and colour to the field.
 */
#include "zel/layout/UINativeInputText.h"

#include <cmath>

#include "platform/drawing/TextField.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/s2d/StageText2d.h"

namespace zel::layout {

using gpustage::s2d::StageText2d;
using platform::drawing::TextField;

// The field is made first so that the base class and the node get the same one.
UINativeInputText::UINativeInputText(bool multiline) : UINativeInputText(base::create<TextField>(), multiline) {}

UINativeInputText::UINativeInputText(std::shared_ptr<TextField> field, bool multiline)
    : UINativeText(field, base::create<StageText2d>(field)) {
    enableInputMode();
    setMultiline(multiline);
}

void UINativeInputText::setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font, bool) {
    change({.font = font.getName(), .color = format.color});
    getNativeField().setEmbedded(!font.isDeviceFont());
    // Cut to a whole number: 23.7 becomes 23. Without a size the node keeps its own.
    if (format.size) static_cast<StageText2d&>(*_display).setSize(std::trunc(*format.size));
    processSize();
}

void UINativeInputText::setFixedSize(double width, double height) {
    TextLeaf::setFixedSize(width, height);
    // The cast holds because the constructor always hands a StageText2d to the base class.
    static_cast<StageText2d&>(*_display).setRect({0, 0, width, height});
}

}  // namespace zel::layout
