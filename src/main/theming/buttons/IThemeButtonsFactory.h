#pragma once
#include "main/theming/StyleContextTypes.h"
#include "main/theming/buttons/ButtonDynamicProperties.h"
#include "main/theming/buttons/ButtonIDs.h"
#include "main/theming/buttons/DefaultButtonModes.h"
#include "main/theming/buttons/SpecialisedButtonTypes.h"
#include "main/ui/buttons/IButton.h"

namespace client::theming::buttons {

// Which rows style a button: those of its parts, its mode and its types, the same in its contexts, and last that of its
// id.
struct ButtonLook {
    std::string_view mode = DefaultButtonModes::STANDARD;
    StyleContexts contexts{};
    std::string_view id = ButtonIDs::UNDEFINED;
    StyleIds types{};  // of SpecialisedButtonTypes
};

// Makes every themed button.
class IThemeButtonsFactory {
public:
    virtual ~IThemeButtonsFactory() = default;

    // The label is shown as it is, not translated.
    virtual std::shared_ptr<IButton> produceButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                   const std::string& label, const ButtonLook& look = {}) const = 0;
    // Styles only add: what the new rows leave out stays as the old ones set it.
    virtual void style(IButton& button, const ButtonLook& look) const = 0;
};

}  // namespace client::theming::buttons

using client::theming::buttons::ButtonLook;
using client::theming::buttons::IThemeButtonsFactory;
