/*
 * Collects the ids of the rows that style a button and hands them, with the button and its
 * display, to the watching that the base class provides.
 */
#pragma once
#include "main/theming/AbstractAutoStyler.h"
#include "main/theming/buttons/IButtonContextStyleApplicator.h"
#include "main/theming/buttons/IThemeButtonStyleApplicator.h"

namespace client::theming::buttons {

// Keeps a button styled while its sheets are being edited.
class ThemeButtonAutoStyler : public AbstractAutoStyler<IButton> {
public:
    ThemeButtonAutoStyler(const WatcherFactory& watcherFactory, const IThemeButtonStyleApplicator& applicator,
                          const IButtonContextStyleApplicator& contextApplicator)
        : AbstractAutoStyler(watcherFactory, applicator), _contextApplicator(contextApplicator) {}

    // The ids are worked out once, at this call, from the look given here.
    void beginStyling(const std::shared_ptr<IButton>& target, const ButtonLook& look) {
        // The button's own id goes last, in the order in which ThemeButtonsFactory::style applies
        // the rows.
        const StyleIds ids = _contextApplicator.getStyleClasses(*target, look) + StyleIds{look.id};
        watch(target, ids, *target->getDisplay(), "Button");
    }

private:
    const IButtonContextStyleApplicator& _contextApplicator;
};

}  // namespace client::theming::buttons
