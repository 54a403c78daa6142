/*
 * Declares the factory that turns a texture group, a label and a look into a shared button, and
 * that can also put a look on a button that exists already. It works through two generators and
 * two style applicators that are handed in, and keeps no other state, so both operations are
 * const.
 */
#pragma once
#include "main/theming/buttons/ButtonGenerators.h"
#include "main/theming/buttons/IButtonContextStyleApplicator.h"
#include "main/theming/buttons/IThemeButtonStyleApplicator.h"
#include "main/theming/buttons/IThemeButtonsFactory.h"

namespace client::theming::buttons {

// Makes a button for a look, and styles it by that.
class ThemeButtonsFactory : public IThemeButtonsFactory {
public:
    // Stores references, not copies: all four arguments must outlive the factory, and none may be
    // a temporary.
    ThemeButtonsFactory(const IThemeButtonStyleApplicator& applicator,
                        const IButtonContextStyleApplicator& contextApplicator,
                        const ISpecialisedTypeButtonGenerator& specialisedGenerator,
                        const IDefaultButtonGenerator& defaultGenerator)
        : _applicator(applicator),
          _contextApplicator(contextApplicator),
          _specialisedGenerator(specialisedGenerator),
          _defaultGenerator(defaultGenerator) {}

    std::shared_ptr<IButton> produceButton(const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label,
                                           const ButtonLook& look) const override;
    // Works on the caller's button in place and takes no share in its ownership.
    void style(IButton& button, const ButtonLook& look) const override;

private:
    const IThemeButtonStyleApplicator& _applicator;
    const IButtonContextStyleApplicator& _contextApplicator;
    const ISpecialisedTypeButtonGenerator& _specialisedGenerator;
    const IDefaultButtonGenerator& _defaultGenerator;
};

}  // namespace client::theming::buttons
