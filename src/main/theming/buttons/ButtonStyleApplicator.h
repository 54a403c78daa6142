#pragma once
#include "main/theming/StyleDocument.h"
#include "main/ui/buttons/ColorTextButton.h"
#include "zel/styling/IStyleSheetApplicator.h"

namespace client::theming::buttons {

class ChromeUIColorTextButton;

// Brings one row to a button and its parts, out of any sheet: the application's, or that of an asset pack.
class ButtonStyleApplicator {
public:
    explicit ButtonStyleApplicator(const zel::styling::IStyleSheetApplicator& applicator) : _applicator(applicator) {}

    void applyStyleFromStyleSheet(IButton& button, std::string_view id, const StyleDocument& sheet) const;

private:
    using Part = const StyleDocument::Element*;  // null: the row has none

    void apply(Part part, UIObject* object) const;
    void applyBackground(Part background, ui::buttons::ColorTextButton& button) const;
    void applyLabel(Part label, ChromeUIColorTextButton& button) const;
    void applyOrder(Part order, ChromeUIColorTextButton& button) const;

    const zel::styling::IStyleSheetApplicator& _applicator;
};

}  // namespace client::theming::buttons
