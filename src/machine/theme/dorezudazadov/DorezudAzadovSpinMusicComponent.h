#pragma once
#include "machine/component/spinmusic/legacy/LegacySpinMusicComponent.h"
#include "machine/theme/dorezudazadov/Stems.h"

namespace machine::theme::dorezudazadov {

// Music in layers, which thickens and thins: three stems for paid spins and three for free spins. None of the loop
// player's own loops and fades run.
class DorezudAzadovSpinMusicComponent : public component::spinmusic::legacy::LegacySpinMusicComponent {
public:
    DorezudAzadovSpinMusicComponent(MachineSettings& settings, PlayableMachineThemeData& themeData,
                                    const XmlMachineSettings& xml, const WinSfxComponent& winSfx,
                                    const SpinResultComponent& spinResult);

    void loadResources(MachineResources& resources) override;
    void startSpin(bool isFreeSpin) override;
    void allReelsCompleted(const Outcome& outcome) override;
    void stopFreeSpinMusic() override { _free.silence(); }
    void tick(double dt) override;
    void destroy() override;

    void playEndSpinDialogSound();

protected:
    void countupCompleteH() override;

private:
    void stopTimers();

    const SpinResultComponent& _spinResult;
    Stems _base{15118ms, {"+..", "+-+", "++-", "-+-", "-++", "+--", "+++"}};
    Stems _free{11454ms, {"++-", "+-+", "-++", "--+", "+++"}};
    std::shared_ptr<SoundItem> _endSound;
};

}  // namespace machine::theme::dorezudazadov
