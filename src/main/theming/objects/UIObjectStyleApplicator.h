/*
 * Applies rows of the interface object sheets to an object. The base class holds the theme's and
 * the global sheet; this class finds the row in the sheet it is given and leaves the reading of
 * its attributes to the style sheet applicator.
 */
#pragma once
#include "main/theming/AbstractStyleApplicator.h"
#include "zel/styling/IStyleSheetApplicator.h"

namespace client::theming::objects {

// Places and sizes boxes, quads and fills.
class UIObjectStyleApplicator : public AbstractStyleApplicator<IStyleApplicator<UIObject>> {
public:
    UIObjectStyleApplicator(const Deserializer& deserializer, const zel::styling::IStyleSheetApplicator& applicator)
        : AbstractStyleApplicator(deserializer, "uiObjectStyles.xml", "globalUIObjectStyles.xml"),
          _applicator(applicator) {}

    // A sheet without a row for the id leaves the object as it is, and this is no error.
    void applyStyleFromStyleSheet(UIObject& object, std::string_view id, const StyleDocument& sheet) const override {
        if (const auto* const element = sheet.element(id)) _applicator.applyToUIObject(*element, object);
    }

    // For developers: the sheets as they were read.
    const std::string& getGlobalUIStyles() const { return _globalStyleSheet.text(); }
    const std::string& getThemeUIStyles() const { return _themeStyleSheet.text(); }

private:
    // Not owned: it must outlive this object.
    const zel::styling::IStyleSheetApplicator& _applicator;
};

}  // namespace client::theming::objects
