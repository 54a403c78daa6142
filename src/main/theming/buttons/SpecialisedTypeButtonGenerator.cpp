/*
 * Turns a list of types into one button. The types are tried from the last to the first until one
 * yields a button. Ids of features are passed to the factory of that feature, and ids of icons get
 * a default button that is then given its picture. With no match the result is null, and the
 * caller has to make a button itself.
 */
#include "main/theming/buttons/SpecialisedTypeButtonGenerator.h"

#include "main/Core.h"
#include "main/chests/IChestInfoUIFactory.h"
#include "main/theming/buttons/ChromeUIColorTextButton.h"
#include "main/ui/panels/getcoins/GetCoinsUIFactory.h"
#include "main/unlocking/UnlockingUIFactory.h"

namespace client::theming::buttons {

namespace {

constexpr std::string_view ICON_PREFIX = "SpecialisedButtonTypes_ICON_";
// Begins with ICON_PREFIX, so a type with a label matches both.
constexpr std::string_view ICON_TEXT_PREFIX = "SpecialisedButtonTypes_ICON_TEXT_";

}  // namespace

std::shared_ptr<IButton> SpecialisedTypeButtonGenerator::createSpecalisedTypeButton(
    const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label, std::string_view mode,
    const StyleIds& types) const {
    // Backwards, so that a later type wins: for ICON_HOME, ICON_CLOSE the button shows CLOSE.
    for (auto type = types.rbegin(); type != types.rend(); ++type) {
        if (auto button = createOfType(textureGroup, label, mode, *type)) return button;
    }
    return nullptr;
}

std::shared_ptr<IButton> SpecialisedTypeButtonGenerator::createOfType(const std::shared_ptr<TextureGroup>& textureGroup,
                                                                      const std::string& label, std::string_view mode,
                                                                      std::string_view type) const {
    // The features' factories need the theme, which needs this: they are fetched only now.
    if (type == SpecialisedButtonTypes::FACTORY_GET_COINS_LOBBY_HUD_BUTTON) {
        // The feature's button gets neither the label nor the mode.
        return Core::injector->getInstance<ui::panels::getcoins::GetCoinsUIFactory>().produceGetCoinsButton(
            textureGroup);
    }
    if (type == SpecialisedButtonTypes::FACTORY_CHEST_INFO_OPEN_NOW_BUTTON) {
        return Core::injector->getInstance<chests::IChestInfoUIFactory>().produceOpenNowButton(textureGroup);
    }
    if (type == SpecialisedButtonTypes::FACTORY_CHEST_INFO_START_UNLOCK_BUTTON) {
        return Core::injector->getInstance<chests::IChestInfoUIFactory>().produceStartUnlockButton(textureGroup);
    }
    if (type == SpecialisedButtonTypes::FACTORY_BUY_KEYS_BUTTON) {
        return Core::injector->getInstance<unlocking::UnlockingUIFactory>().produceBuyKeysButton(textureGroup, label);
    }
    // An unknown type is no error; the search goes on with the type before it.
    if (!type.starts_with(ICON_PREFIX)) return nullptr;
    const bool keepsLabel = type.starts_with(ICON_TEXT_PREFIX);
    auto button = _defaultGenerator.createDefaultButton(textureGroup, keepsLabel ? label : "", mode);
    // The default generator may return another class of button, which is then handed out without
    // an icon.
    auto* const chrome = dynamic_cast<ChromeUIColorTextButton*>(button.get());
    // "SpecialisedButtonTypes_ICON_TEXT_GEMS" gives GEMS here, where the shorter prefix would
    // leave TEXT_GEMS.
    if (chrome && keepsLabel) chrome->addIconToText(type.substr(ICON_TEXT_PREFIX.size()));
    if (chrome && !keepsLabel) chrome->setIcon(type.substr(ICON_PREFIX.size()));
    return button;
}

}  // namespace client::theming::buttons
