/*
 * Works out the ids for a button from its look and passes them one by one to the button style
 * applicator, which does the styling.
 */
#pragma once
#include "main/theming/buttons/IButtonContextStyleApplicator.h"
#include "main/theming/buttons/IThemeButtonStyleApplicator.h"

namespace client::theming::buttons {

// Applies the rows that a button's contexts have for it.
class ButtonContextStyleApplicator : public IButtonContextStyleApplicator {
public:
    explicit ButtonContextStyleApplicator(const IThemeButtonStyleApplicator& applicator) : _applicator(applicator) {}

    void overrideButtonStyleForContext(IButton& button, const ButtonLook& look) const override;
    StyleIds getStyleClasses(const IButton& button, const ButtonLook& look) const override;

private:
    // Held by reference, so it has to outlive this object.
    const IThemeButtonStyleApplicator& _applicator;
};

}  // namespace client::theming::buttons
