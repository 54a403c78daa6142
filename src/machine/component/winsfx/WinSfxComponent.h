#pragma once
#include "machine/IMachineComponent.h"
#include "machine/component/winsfx/WinSFXBracketCalculator.h"

namespace machine::component::winsfx {

class PingFreeSpinsWinSoundPlayer;

// The win tunes, "Win1" and up: the larger a win against its bet, the grander its tune and the longer its count.
class WinSfxComponent : public IMachineComponent {
public:
    static constexpr double NO_OVERRIDE = -1;

    WinSfxComponent(const MachineSettings& settings, const XmlMachineSettings& xml, const SpinResultComponent& result,
                    const MachineModel& model);

    void loadWinSfx(MachineResources& resources);
    void initialise() override;  // throws if the brackets' lists do not fit each other
    void destroy() override;

    void setBonusResult(std::optional<BonusResult> bonus) { _bonus = bonus; }
    WinSFXBracketCalculator getWinSFXCalculator() const;  // for the kind of spin under way
    std::shared_ptr<SoundItem> getWinBracketSnd(std::int64_t win, const std::optional<BonusResult>& bonus = {}) const;
    double getOverrideDuration(std::int64_t win) const;  // seconds of the count; not above 0: the machine's own rule
    void playTakeWinSfx();

    int getNumberOfSmallWinFreeSpinSounds(std::int64_t win) const;
    bool playSmallWinFreeSpinSound(std::int64_t win);  // false: the win wants a tune

private:
    const MachineSettings& _settings;
    const XmlMachineSettings& _xml;
    const SpinResultComponent& _result;
    const MachineModel& _model;
    const std::shared_ptr<PingFreeSpinsWinSoundPlayer> _pings;
    WinBrackets _base;
    WinBrackets _freeSpins;
    std::optional<BonusResult> _bonus;
};

}  // namespace machine::component::winsfx
