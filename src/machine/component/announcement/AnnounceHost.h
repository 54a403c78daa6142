/*
 * Lets announcement dialogs read and change a machine's state through a narrow interface. Answers
 * are fetched from the machine at the time of the call and nothing is cached, so they follow its
 * current settings and mode. The count goes through one number: showWin writes the same one that
 * getShownWin reads. Machine and HUD are held by reference only, so both must outlive the host.
 */
#pragma once
#include "machine/MachineBase.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/ui/dialogs/spinwin/anounce/IAnnounceHost.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

namespace machine::component::announcement {

// Answers the announcements' questions about a machine, for as long as the player is at it.
class AnnounceHost : public client::ui::dialogs::spinwin::anounce::IAnnounceHost {
public:
    AnnounceHost(MachineBase& machine, MachineHudPanel& hud) : _machine(machine), _hud(hud) {}

    bool hasThreeReels() const override { return _machine.getMachineSettings().reelCount == 3; }
    double getScale() const override { return _machine.getScale(); }
    double getVOffset() const override { return _machine.getVOffset(); }
    RayColors getRayColors() const override {
        const XmlSection rays = _machine.xmlSettings().announcement()["Rays"];
        // Without a Rays section both colours keep the defaults of RayColors.
        if (!rays) return {};
        const auto color = [&rays](const char* name) {
            // Attributes are read as hexadecimal: "ff8000" gives 16744448.
            return base::number::toUint32(base::number::parseInt(rays.attribute(name).text(), 16));
        };
        return {.burst = color("burst"), .light = color("light")};
    }

    // The number on show may be a fraction in the middle of a count; 99.6 is reported as 100.
    std::int64_t getShownWin() const override { return std::llround(_machine.winAmountDisplayNumber().get()); }
    void showWin(std::int64_t win) override { _machine.winAmountDisplayNumber().set(static_cast<double>(win)); }
    // The HUD is told to defer first, so that it already does when the number changes.
    void showCountedWin(std::int64_t win) override {
        _hud.deferCountUp(true);
        showWin(win);
    }

    // Null with duration brackets or during auto spin, so a caller must be able to count without a
    // sound.
    std::shared_ptr<SoundItem> getSoundToCountBy() const override {
        const bool followsSound = !hasDurationBrackets() && !_machine.autoSpinMode();
        return followsSound ? _machine.getActiveWinSound() : nullptr;
    }
    bool hasDurationBrackets() const override {
        return _machine.getWinSfxComponent().getWinSFXCalculator().hasDurationBrackets();
    }
    bool hasOwnCountSounds(std::int64_t win) const override {
        return _machine.getWinSfxComponent().getNumberOfSmallWinFreeSpinSounds(win) > 0;
    }

private:
    MachineBase& _machine;
    MachineHudPanel& _hud;
};

}  // namespace machine::component::announcement
