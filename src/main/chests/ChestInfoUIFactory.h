/*
 * Builds the two buttons of the dialog about a box from the shared theme and the caller's texture
 * group, and returns them as plain IButton, so the caller doesn't depend on their classes.
 */
#pragma once
#include "main/chests/IChestInfoUIFactory.h"
#include "main/chests/views/OpenNowButton.h"
#include "main/chests/views/StartUnlockButton.h"

namespace client::chests {

class ChestInfoUIFactory : public IChestInfoUIFactory {
public:
    explicit ChestInfoUIFactory(const IThemeHelper& theme) : _theme(theme) {}

    std::shared_ptr<IButton> produceOpenNowButton(std::shared_ptr<TextureGroup> textureGroup) const override {
        return create<views::OpenNowButton>(_theme, std::move(textureGroup));
    }
    std::shared_ptr<IButton> produceStartUnlockButton(std::shared_ptr<TextureGroup> textureGroup) const override {
        return create<views::StartUnlockButton>(_theme, std::move(textureGroup));
    }

private:
    // Not owned: the theme must outlive this factory.
    const IThemeHelper& _theme;
};

}  // namespace client::chests
