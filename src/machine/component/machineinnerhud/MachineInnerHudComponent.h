#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::machineinnerhud {

// For machines with counter windows in their art: balance, bet and win in lit segments, over the unlit ones.
class MachineInnerHudComponent : public IMachineComponent {
public:
    MachineInnerHudComponent(const MachineSettings& settings, MachineTextureGroup& textureGroup,
                             DisplayComponent& display, UserManager& userManager);

    // It follows what the screen's HUD shows.
    using IMachineComponent::initialise;
    void initialise(std::int64_t totalBet, Signal<std::int64_t>& betChanged, Signal<std::string>& winUpdated);

private:
    struct Window;
    struct Counter {
        void show(std::string digits) const;

        std::shared_ptr<UIBitmapText> ghost;
        std::shared_ptr<UIBitmapText> value;
        double width = 0;
        std::size_t minDigits = 0;
    };
    using Glyphs = std::shared_ptr<zel::gpustage::texture::bitmaptext::BitmapTextData>;

    Counter addCounter(const Window& window, const Glyphs& glyphs);
    void coinsH(const ActiveNumber& coins) const;

    const MachineSettings& _settings;
    MachineTextureGroup& _textureGroup;
    UserManager& _userManager;
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    Counter _coins;
    Counter _bet;
    Counter _win;
};

}  // namespace machine::component::machineinnerhud
