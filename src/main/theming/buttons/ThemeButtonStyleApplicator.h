/*
 * Joins two parts: the base class is given the names of the button sheets, and a
 * ButtonStyleApplicator does the work of bringing a row to a button. The sheet comes in as an
 * argument, so the same code serves the global and the theme's sheet.
 */
#pragma once
#include "main/theming/AbstractStyleApplicator.h"
#include "main/theming/buttons/ButtonStyleApplicator.h"
#include "main/theming/buttons/IThemeButtonStyleApplicator.h"

namespace client::theming::buttons {

// Applies rows of the sheets of button styles.
class ThemeButtonStyleApplicator : public AbstractStyleApplicator<IThemeButtonStyleApplicator> {
public:
    ThemeButtonStyleApplicator(const Deserializer& deserializer, const ButtonStyleApplicator& applicator)
        : AbstractStyleApplicator(deserializer, "buttonStyles.xml", "globalButtonStyles.xml"),
          _applicator(applicator) {}

    // Adds nothing of its own, so a row acts here just as it does when it comes from another
    // sheet.
    void applyStyleFromStyleSheet(IButton& button, std::string_view id, const StyleDocument& sheet) const override {
        _applicator.applyStyleFromStyleSheet(button, id, sheet);
    }

    // For developers: the sheets as they were read.
    const std::string& getGlobalButtonStyles() const { return _globalStyleSheet.text(); }
    const std::string& getThemeButtonStyles() const { return _themeStyleSheet.text(); }

private:
    // Only referred to, so it must outlive this object.
    const ButtonStyleApplicator& _applicator;
};

}  // namespace client::theming::buttons
