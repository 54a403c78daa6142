#pragma once
#include "main/ui/buttons/IButton.h"

namespace client::chests {

// Makes the buttons of the dialog about a box for the theme's button factory. Other classes may stand behind it, if
// they take the price and the time as OpenNowButton and StartUnlockButton do.
class IChestInfoUIFactory {
public:
    virtual ~IChestInfoUIFactory() = default;
    virtual std::shared_ptr<IButton> produceOpenNowButton(std::shared_ptr<TextureGroup> textureGroup) const = 0;
    virtual std::shared_ptr<IButton> produceStartUnlockButton(std::shared_ptr<TextureGroup> textureGroup) const = 0;
};

}  // namespace client::chests
