#pragma once
#include "main/theming/buttons/IThemeButtonsFactory.h"

namespace client::theming::buttons {

// Gives a button all of a look but the row of its id. Contexts count as they are listed.
class IButtonContextStyleApplicator {
public:
    virtual ~IButtonContextStyleApplicator() = default;

    virtual void overrideButtonStyleForContext(IButton& button, const ButtonLook& look) const = 0;
    virtual StyleIds getStyleClasses(const IButton& button, const ButtonLook& look) const = 0;  // the ids, in order
};

}  // namespace client::theming::buttons
