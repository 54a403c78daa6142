/*
 * Plays single lines from asset packs and lowers the other sound engines while one is heard. say
 * and hush act only on lines that has finds in a loaded pack. Ducking isn't started by say: duck
 * compares the voice engine with each engine's isQuiet flag on every tick, so a line that ends or
 * is stopped needs no notice.
 */
#include "main/voiceover/VoiceOver.h"

#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"

namespace client::voiceover {

VoiceOver::VoiceOver(genericassets::models::GenericAssetsModel& packs, VoiceOverSoundEngine& voice, SFXEngine& effects,
                     MusicEngine& music, TickProvider& ticks)
    : _packs(packs), _voice(voice), _others{{{effects}, {music}}}, _ticks(ticks) {}

void VoiceOver::setUp() {
    _ticks.tickSignal.add(this, [this] { duck(); });
}

bool VoiceOver::has(const std::string& pack, const std::string& file) const {
    const auto found = pack.empty() ? nullptr : _packs.getGenericAssetVOByAssetID(pack);
    return found && found->isLoaded() && found->hasSound(file);
}

void VoiceOver::say(const std::string& pack, const std::string& file) {
    // Checked before the stop, so a missing line doesn't cut off the one being spoken.
    if (!has(pack, file)) return;
    _voice.stop();  // she says one thing at a time
    _packs.getGenericAssetVOByAssetID(pack)->play(file);
}

void VoiceOver::hush(const std::string& pack, const std::string& file) {
    if (has(pack, file)) _packs.getGenericAssetVOByAssetID(pack)->stop(file);
}

void VoiceOver::duck() {
    constexpr double QUIET = 0.4;
    constexpr double DUCK_SECONDS = 0.1;
    constexpr double RETURN_SECONDS = 1;
    const bool speaks = _voice.isEnabled() && std::ranges::any_of(_voice.itemList(), &SoundItem::isPlaying);
    for (auto& [engine, isQuiet] : _others) {
        if (!engine.isEnabled()) {
            isQuiet = false;  // it comes back at its full volume
        } else if (speaks && !isQuiet && !engine.isTweening()) {
            // The flag is set with the fade, so later ticks don't start it again; an engine
            // already fading is left until it is done.
            engine.fadeTo(QUIET, DUCK_SECONDS);
            isQuiet = true;
        } else if (!speaks && isQuiet) {
            // If the fade down is still running, the volume isn't at QUIET yet, so that isn't
            // given as the start.
            engine.fadeTo(1, RETURN_SECONDS, engine.isTweening() ? -1 : QUIET);
            isQuiet = false;
        }
    }
}

}  // namespace client::voiceover
