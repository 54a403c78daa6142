/*
 * Makes a button and styles it in one go: a special type is tried first, and the default button is
 * the fallback.
 */
#include "main/theming/buttons/ThemeButtonsFactory.h"

namespace client::theming::buttons {

std::shared_ptr<IButton> ThemeButtonsFactory::produceButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                            const std::string& label, const ButtonLook& look) const {
    auto button = _specialisedGenerator.createSpecalisedTypeButton(textureGroup, label, look.mode, look.types);
    if (!button) button = _defaultGenerator.createDefaultButton(textureGroup, label, look.mode);
    // Styles with the chain of the contexts, whereas direct callers of style have their contexts
    // used as given.
    style(*button, {look.mode, look.contexts.chain(), look.id, look.types});
    button->styleID = look.id;
    return button;
}

void ThemeButtonsFactory::style(IButton& button, const ButtonLook& look) const {
    _contextApplicator.overrideButtonStyleForContext(button, look);
    // Comes last, so that the row of the id wins over the more general ones.
    _applicator.applyStyle(button, look.id);
}

}  // namespace client::theming::buttons
