#pragma once
#include "main/theming/StyleDocument.h"
#include "main/theming/buttons/ButtonStyleApplicator.h"

namespace client::genericassets::helpers {

// Styles the theme's buttons from the sheet of an asset pack.
class GenericAssetsButtonStyleApplicator {
public:
    using IButton = ui::buttons::IButton;

    // A text that is no style sheet is an Error.
    GenericAssetsButtonStyleApplicator(std::string styles, const zel::styling::StyleSheetXMLDeserializer& deserializer,
                                       const theming::buttons::ButtonStyleApplicator& buttonStyleApplicator)
        : _applicator(buttonStyleApplicator), _sheet(deserializer, std::move(styles), "") {}

    void applyStyle(IButton& button, std::string_view styleID) const {
        _applicator.applyStyleFromStyleSheet(button, styleID, _sheet);
    }

private:
    const theming::buttons::ButtonStyleApplicator& _applicator;
    const theming::StyleDocument _sheet;
};

}  // namespace client::genericassets::helpers
