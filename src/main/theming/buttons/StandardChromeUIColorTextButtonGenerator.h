/*
 * Creates a text button from a texture group and a label, with no icon and no style yet.
 */
#pragma once
#include "main/theming/buttons/ButtonGenerators.h"
#include "main/theming/buttons/StandardChromeUIColorTextButton.h"

namespace client::theming::buttons {

// Makes the plain button with a label.
class StandardChromeUIColorTextButtonGenerator : public IStandardButtonGenerator {
public:
    // Each call makes a new button, and its id stays empty because none is passed on.
    std::shared_ptr<IButton> createButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                          const std::string& label) const override {
        return create<StandardChromeUIColorTextButton>(textureGroup, label);
    }
};

}  // namespace client::theming::buttons
