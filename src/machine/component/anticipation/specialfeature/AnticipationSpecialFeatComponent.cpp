/*
 * Builds suspense when scatters or special symbols land on consecutive reels from the left.
 * findRun measures the run and settles which reels get tracers and which get a bonus sound; the
 * sounds and stop delays of the later callbacks rest on that result. While reels land, a wind-up
 * sound leads to each traced reel that follows, and a quick stop silences it.
 */
#include "machine/component/anticipation/specialfeature/AnticipationSpecialFeatComponent.h"

#include "machine/MachineReel.h"
#include "machine/MachineResources.h"
#include "machine/MachineSymbolData.h"
#include "machine/component/anticipation/reelview/ReelViewFactory.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::anticipation::specialfeature {

namespace {

const std::set<int> RUN_SYMBOLS{MachineSymbolData::SRV_ID_SCATTER, MachineSymbolData::SRV_ID_SPECIAL};
constexpr int SYMBOLS_FOR_TRACERS = 3;
constexpr int SYMBOLS_FOR_FLASH = 5;
constexpr int FIRST_TRACED_REEL = 2;
constexpr double OPENING_DELAY = 1;  // seconds, after a first reel that starts a run
constexpr double TRACER_DELAY = 1.85;

std::shared_ptr<reelview::IAnticipationReelView> makeView(const XmlMachineSettings& xml,
                                                          const MachineInjector& machineInjector) {
    const XmlSection settings = xml.anticipationManager()["Groups"]["AnticipationSpecialFeatComponent"]["settings"];
    reelview::ReelViewFactory factory(machineInjector);
    // Set before make is called, so that it holds for the configured view and for the fallback.
    // Where the factory returns nothing for the configured type, fire with empty settings takes
    // its place.
    factory.fireFlashMode = reelview::GroupFlash::Mode::OVER_ALL;
    const auto named = factory.make(settings["viewType"].text(), settings["reelBasicViewSettings"]);
    return named ? named : factory.make("FIRE", {});
}

}  // namespace

AnticipationSpecialFeatComponent::AnticipationSpecialFeatComponent(const XmlMachineSettings& xml,
                                                                   const MachineSettings& settings,
                                                                   MachineInjector& machineInjector)
    : RunComponent(machineInjector, makeView(xml, machineInjector)), _windUps(settings.reelCount) {}

void AnticipationSpecialFeatComponent::loadResources(MachineResources& resources) {
    for (int number = 1; auto& sound : _bonusSounds) {
        sound = resources.loadSound(*Core::sfxEngine, "machine/Bonus" + std::to_string(number++) + ".somesfx");
    }
    // The reels share one sound file but have an item each, which reelLanded pans to its own reel.
    for (auto& sound : _windUps) sound = resources.loadSound(*Core::sfxEngine, "machine/Anticipation.somesfx");
}

void AnticipationSpecialFeatComponent::initialise() {
    RunComponent::initialise();
    // Asked after the base has initialised, because a view may need its resources looked up first:
    // the fire view answers yes only once prepare has found its flames.
    if (!_track.view->canRunView()) throw base::Error("CANNOT IMPLEMENT VIEW RESOURCE INCOMPLETE");
}

RunComponent::Ending AnticipationSpecialFeatComponent::findRun() {
    int length = 0;
    std::ptrdiff_t count = 0;
    for (; length < reelCount(); ++length) {
        // Counts symbols and not reels, so a reel with two of them adds 2. The first reel without
        // one ends the run.
        const auto found = std::ranges::count_if(symbolsOn(length), [](int id) { return RUN_SYMBOLS.contains(id); });
        if (found == 0) break;
        count += found;
    }
    // Below three symbols just the first reel may sound, if it holds one; from three on, the whole
    // run does.
    _soundingReels = count < SYMBOLS_FOR_TRACERS ? std::min(length, 1) : length;
    if (count < SYMBOLS_FOR_TRACERS) return Ending::AT_ONCE;

    // The range includes the reel just past the run, where the next symbol could have landed, and
    // marks it false. A run of 3 on 5 reels adds reel 2 as true and reel 3 as false. Three symbols
    // stacked on the first reel give a length of 1, so nothing is added and the spin ends at once.
    for (int reel = FIRST_TRACED_REEL; reel <= length && reel < reelCount(); ++reel) _track.add(reel, reel < length);
    if (_track.reels.empty()) return Ending::AT_ONCE;
    _track.markLast();
    _track.view->setActivateReelSymbolIDs(RUN_SYMBOLS);
    return count >= SYMBOLS_FOR_FLASH ? Ending::WITH_FLASH : Ending::AFTER_TRACERS;
}

void AnticipationSpecialFeatComponent::reelLanded(MachineReel& reel) {
    RunComponent::reelLanded(reel);
    if (isQuickStopped()) return;
    const int id = reel.getId();
    // Ends the wind-up of the reel before, ahead of starting the next. A wind-up belongs to the
    // reel that has landed and plays while the traced one after it still spins.
    stopWindUps();
    if (_track.find(id + 1) && _windUps[id]) {
        _windUps[id]->setPan(panOfReel(id));
        _windUps[id]->play();
    }
    if (id < _soundingReels && id < std::ssize(_bonusSounds) && _bonusSounds[id]) _bonusSounds[id]->play();
}

bool AnticipationSpecialFeatComponent::playStopSfx(MachineReel& reel, SoundItem*) {
    // The opposite of the test by which reelLanded picks reels for a bonus sound; keep the two in
    // step.
    return reel.getId() >= _soundingReels || isQuickStopped();
}

double AnticipationSpecialFeatComponent::getReelStopDelay(MachineReel& reel) {
    if (reel.getId() == 0 || _soundingReels == 0) return 0;
    // The opening delay applies as soon as the first reel holds a run symbol, even without
    // tracers. With two tracers counted the delay is 1 + 1.85 * 2 = 4.7 seconds.
    return OPENING_DELAY + TRACER_DELAY * tracersUpTo(reel.getId());
}

void AnticipationSpecialFeatComponent::quickStop() {
    RunComponent::quickStop();
    stopWindUps();
}

void AnticipationSpecialFeatComponent::stopWindUps() {
    for (const auto& sound : _windUps) {
        if (sound && sound->isPlaying()) sound->stop();
    }
}

}  // namespace machine::component::anticipation::specialfeature
