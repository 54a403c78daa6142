/*
 * Fills a machine's set of sound handles from its resources and silences the looping ones. load()
 * builds each resource name from a short stem and stores what loadSound() returns, so it has to
 * run before a handle can play. stopLoops() then ends the coin spin loops and the atmosphere,
 * while the one-shot sounds are left to run out.
 */
#include "machine/theme/zazavizuriro/WildWestSelectSfx.h"

#include "machine/MachineResources.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::theme::zazavizuriro {

void WildWestSelectSfx::load(MachineResources& resources) {
    constexpr int LOOP = 0;
    const auto sound = [&resources](const std::string& name, int playCount = 1) {
        return resources.loadSound(*Core::sfxEngine, "machine/bags/" + name + ".somesfx", 1, playCount);
    };
    // Numbers start at 1 and the array's size sets how many files are asked for: the seven places
    // of coinSpinLoopSfxList give CoinsSpinLoop1 to CoinsSpinLoop7.
    const auto series = [&sound](std::span<Sound> sounds, const std::string& stem, int playCount = 1) {
        for (int number = 1; Sound & each : sounds) each = sound(stem + std::to_string(number++), playCount);
    };
    wildWestDrum = sound("WildWestDrum");
    bagFallingSfx = sound("BagFalling");
    bagBonus = sound("BagBonus");
    bagCoins = sound("BagCoins");
    bagFreeSpin = sound("BagFreeSpin");
    coinsStart = sound("CoinsStart");
    coinsEnd = sound("CoinsEnd");
    series(coinSpinLoopSfxList, "CoinsSpinLoop", LOOP);
    freeSpinsAtomosphere = sound("WWW_Atmosphere", LOOP);
    // The stem brings its own zero, so five places give 01 to 05.
    series(clickSoundsLeft, "freespin_wheels_left_0");
    series(clickSoundsRight, "freespin_wheels_right_0");
    freeSpinStopLeft = sound("FreeSpinStopLeft");
    freeSpinStopRight = sound("FreeSpinStopRight");
    freeSpinStart = sound("WWW_FreeSpinStart");
    freeSpinClickLeft = sound("FreeSpinClickLeft");
    freeSpinClickRight = sound("FreeSpinClickRight");
    freeSpinLoopLeft = sound("FreeSpinLoopLeft", LOOP);
    freeSpinLoopRight = sound("FreeSpinLoopRight", LOOP);
}

void WildWestSelectSfx::stopLoops() const {
    for (const Sound& loop : coinSpinLoopSfxList) {
        // A handle may be null, so each is tested before use.
        if (loop) loop->stop();
    }
    if (freeSpinsAtomosphere) freeSpinsAtomosphere->stop();
}

}  // namespace machine::theme::zazavizuriro
