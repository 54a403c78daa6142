#pragma once
#include "machine/component/spinmusic/legacy/LegacySpinMusicComponent.h"

namespace machine::theme::ridurazoz {

// The loop player, with a vamp for the dialog that starts the bonus spins and a flourish for the one that ends them.
class RidurAzozSpinMusicComponent : public component::spinmusic::legacy::LegacySpinMusicComponent {
public:
    RidurAzozSpinMusicComponent(MachineSettings& settings, PlayableMachineThemeData& themeData,
                                const XmlMachineSettings& xml, const WinSfxComponent& winSfx);

    void loadResources(MachineResources& resources) override;
    void destroy() override;

    void playBonusStartMusic();
    void stopBonusStartMusic();
    void playBonusEndMusic();

private:
    std::shared_ptr<SoundItem> _bonusStartMusic;
    std::shared_ptr<SoundItem> _bonusEndMusic;
};

}  // namespace machine::theme::ridurazoz
