/*
 * Styles a button from the row of one id and the rows of its parts in the same sheet. The class of
 * the button decides which parts are looked up. They are applied first, then the row itself goes
 * to the button's whole UI, and update closes the pass. A part that the sheet lacks leaves the
 * button as it was there.
 */
#include "main/theming/buttons/ButtonStyleApplicator.h"

#include "main/theming/buttons/ChromeUIColorTextButton.h"
#include "main/theming/buttons/ChromeUIImageColorTextButton.h"

namespace client::theming::buttons {

void ButtonStyleApplicator::applyStyleFromStyleSheet(IButton& button, std::string_view id,
                                                     const StyleDocument& sheet) const {
    const Part row = sheet.element(id);
    if (!row) return;
    if (auto* const chrome = dynamic_cast<ChromeUIColorTextButton*>(&button)) {
        applyBackground(sheet.part(id, "background"), *chrome);
        applyLabel(sheet.part(id, "label"), *chrome);
        apply(sheet.part(id, "innerbox"), &chrome->innerBox());
        apply(sheet.part(id, "iconBox"), chrome->iconBox());
        apply(sheet.part(id, "iconUI"), chrome->iconUI());
        applyOrder(sheet.part(id, "iconTextOrder"), *chrome);
    } else if (auto* const image = dynamic_cast<ChromeUIImageColorTextButton*>(&button)) {
        applyBackground(sheet.part(id, "background"), *image);
        apply(sheet.part(id, "innerbox"), &image->innerBox());
    }
    // Buttons of other classes get this row alone, without parts.
    apply(row, button.getUI().get());
    button.update();
}

// Either side may be null: the sheet can lack the part, and a button without an icon has no
// iconBox or iconUI.
void ButtonStyleApplicator::apply(Part part, UIObject* object) const {
    if (part && object) _applicator.applyToUIObject(*part, *object);
}

void ButtonStyleApplicator::applyBackground(Part background, ui::buttons::ColorTextButton& button) const {
    if (background) button.updateBackground(background->id, background->properties["sliceBounds"].text());
}

void ButtonStyleApplicator::applyLabel(Part label, ChromeUIColorTextButton& button) const {
    if (!label) return;
    apply(label, &button.getLabel());
    button.getLabel().redraw();  // filters and fitting show with the next drawing only
    // Read back from the label, which has just been styled, so that the button's own text colour
    // agrees with it.
    if (label->properties.has("color")) button.textColor(button.getLabel().getColor());
    if (label->properties.has("inactiveColor")) {
        button.inactiveTextColor(base::number::toUint32(label->properties["inactiveColor"].toNumber()));
    }
    button.setActive(button.isActive());
}

void ButtonStyleApplicator::applyOrder(Part order, ChromeUIColorTextButton& button) const {
    if (!order) return;
    // A row with a false flag still acts: it puts the icon first again and so undoes the reversal
    // of an earlier row.
    if (order->properties["isReversed"].flag()) return button.reverseIconAndTextOrder();
    button.setDefaultIconAndTextOrder();
}

}  // namespace client::theming::buttons
