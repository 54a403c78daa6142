/*
 * Lists the audible sounds on every tick while the group is displayed, and plays the open
 * machine's win tunes and spin loops on request. The sliders pick an index, their handlers store
 * it and call the matching play method, and the Play buttons reach the same methods through
 * commands. Sound lists are fetched anew for each action, so a stored index is checked against the
 * current list before use. The bracket slider only fills registers.
 */
#include "debug/groups/SoundsGroup.h"

#include "machine/MachineBase.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "zel/debug/DebugRegister.h"

namespace debug::groups {

namespace {

using SoundList = std::vector<std::shared_ptr<SoundItem>>;

constexpr const char* NO_UPPER_BOUND = "99999999";

// Without a slash rfind gives npos, and npos + 1 is 0, so the whole text is kept. "a/b/win.mp3"
// becomes "win.mp3".
std::string fileNameOf(const SoundItem& sound) {
    return sound.getUrl().substr(sound.getUrl().rfind('/') + 1);
}

std::string listedName(const SoundItem& sound) {
    if (!sound.getUrl().empty()) return fileNameOf(sound);
    // Without a URL the end of the id serves, with its colon: "x:spin" is listed as ":spin".
    const std::size_t colon = sound.soundID.rfind(':');
    return colon == std::string::npos ? sound.soundID : sound.soundID.substr(colon);
}

// These two ask anew each time: the machine may have changed, or gone into free spins.
SoundList winTunes() {
    const auto machine = MachineBase::open();
    return machine ? machine->getWinSfxComponent().getWinSFXCalculator().getWinSfxList() : SoundList();
}

SoundList spinLoops() {
    const auto machine = MachineBase::open();
    const SoundList* loops = machine ? machine->getSpinMusicComponent().getReelsBgSfxList() : nullptr;
    // No list at all means no loops. An empty list is different: the machine may then have a
    // single track cut into slices, which is returned as a list of one.
    if (!loops) return {};
    const auto sliced = machine->getSpinMusicComponent().getSpinLoopNormalMusic();
    return loops->empty() && sliced ? SoundList{sliced} : *loops;
}

void stopAll(const SoundList& sounds) {
    for (const auto& sound : sounds) sound->stop();
}

std::size_t toIndex(const Value& slider) {
    // A negative value is raised to 0 first, as the cast would turn it into a huge index.
    return static_cast<std::size_t>(std::max<std::int64_t>(0, slider.whole()));
}

void chooseBracket(const Value& slider) {
    const auto machine = MachineBase::open();
    if (!machine) return;
    // Kept in a local of its own, since the references below may point into it.
    const auto calculator = machine->getWinSfxComponent().getWinSFXCalculator();
    const std::vector<double>& ratios = calculator.getWinRatioSndBrackets();
    const std::vector<double>& durations = calculator.getWinRatioSndDurationBrackets();
    const std::size_t index = toIndex(slider);
    if (index >= ratios.size() || std::isnan(ratios[index])) return;
    // With ratios 1, 5 and 20, index 1 gives the bounds 5 and 20, and index 2 has no next ratio
    // and gets NO_UPPER_BOUND. A following ratio of 0 counts as none, too.
    const bool hasNext = index + 1 < ratios.size() && ratios[index + 1] != 0;
    Console::set("duration", index < durations.size() ? base::number::toText(durations[index]) + " sec" : "na");
    Console::set("bracket_min", base::number::toText(ratios[index]));
    Console::set("bracket_max", hasNext ? base::number::toText(ratios[index + 1]) : NO_UPPER_BOUND);
}

}  // namespace

void SoundsGroup::setUp() {
    // The play commands use members and are therefore registered along with the group. The stop
    // commands need only the open machine.
    Console::addCommand("playWinTune", *this, [this](auto) { playWinTune(); });
    Console::addCommand("stopWinTune", [](auto) { stopAll(winTunes()); });
    Console::addCommand("playSpinLoopMusic", *this, [this](auto) { playSpinLoop(); });
    Console::addCommand("stopSpinLoopMusic", [](auto) { stopAll(spinLoops()); });
    display({0, 0, 24}, "active_sounds");
    const auto machine = MachineBase::open();
    if (!machine) return;

    addPlayerRow("WinTune", winTunes().size(), "win_tune", &SoundsGroup::winTuneH);
    addBracketRow(machine->getWinSfxComponent().getWinSFXCalculator().getWinRatioSndBrackets().size());
    const ISpinMusicComponent& music = machine->getSpinMusicComponent();
    if (const Sounds* loops = music.getReelsBgSfxList()) {
        // At least 1, because a value above 0 is what marks the sliced kind in playSpinLoop(),
        // which also divides by it.
        if (loops->empty()) _numSpinSoundSlices = std::max(1, music.getNumSpinSoundSlices());
        addPlayerRow("SpinLoopMusic", std::max(loops->size(), _numSpinSoundSlices), "spin_loop_music",
                     &SoundsGroup::spinLoopH);
    }
    addTempoRow();
    // Fills the label from the first tune, and also plays it as soon as the group is made.
    winTuneH(0);
}

void SoundsGroup::addPlayerRow(const std::string& name, std::size_t count, const std::string& label,
                               void (SoundsGroup::*chosenH)(const Value&)) {
    const int y = getHeight();
    Console::set(name + "Slider", nullptr);  // a new group starts at the first
    // With a count of 0 the upper end would be -1. ToolGroup::slider raises it to 0, and the play
    // methods refuse an index beyond their list.
    slider({0, y, 8}, name + "Slider", 0, static_cast<double>(count) - 1);
    display({8, y, 4}, label);
    button({12, y, 3}, "Play", "play" + name + "()");
    button({15, y, 3}, "Stop", "stop" + name + "()");
    Console::cell(name + "Slider").signalUpdated.add(this, chosenH);
}

void SoundsGroup::addBracketRow(std::size_t count) {
    const int y = getHeight();
    slider({0, y, 8}, "BracketsSlider", 0, static_cast<double>(count) - 1);
    display({8, y, 4}, "duration");
    display({12, y, 3}, "bracket_min");
    display({15, y, 3}, "bracket_max");
    // Listens to signalSet, so choosing the same bracket again still writes its bounds again.
    Console::cell("BracketsSlider").signalSet.add(this, [](const Value& index) { chooseBracket(index); });
}

void SoundsGroup::addTempoRow() {
    const int y = getHeight();
    slider({0, y, 8}, "tempoScaleSlider", 0.1, 2, 0.1);
    display({8, y, 4}, "tempo_scale", 1);
    Console::cell("tempoScaleSlider").signalUpdated.add(this, [](const Value& tempo) {
        // The slider has a register of its own, and its value is passed on to tempo_scale only
        // while a machine is open.
        if (MachineBase::open()) Console::set("tempo_scale", tempo);
    });
}

void SoundsGroup::createDisplay(zel::debug::view::DebugView& view, bool flipH, bool flipV) {
    ToolGroup::createDisplay(view, flipH, flipV);
    // The tick is listened to only while there is a display. destroyDisplay() has to remove the
    // very same handler, or the listing would go on without one.
    Core::injector->getInstance<TickProvider>().tickSignal.add(this, &SoundsGroup::listSounds);
}

void SoundsGroup::destroyDisplay() {
    Core::injector->getInstance<TickProvider>().tickSignal.remove(this, &SoundsGroup::listSounds);
    ToolGroup::destroyDisplay();
}

void SoundsGroup::listSounds() {
    std::string active;
    for (const SoundEngine* engine : std::initializer_list<SoundEngine*>{Core::sfxEngine, Core::musicEngine}) {
        for (const auto& sound : engine->itemList()) {
            const std::string name = listedName(*sound);
            // Muted and nameless sounds are left out. Each name brings its own comma, so two
            // sounds read "a.mp3,b.mp3,".
            if (sound->getVolume() > 0 && !name.empty()) active += name + ",";
        }
    }
    // The exchange stores the new text and yields the old one, so the log gets a line only when
    // the list changes and not on every tick.
    if (std::exchange(_lastActive, active) != active) Log::debug(this, active);
    Console::set("active_sounds", active);
}

void SoundsGroup::winTuneH(const Value& index) {
    _winTuneIdx = toIndex(index);
    const Sounds tunes = winTunes();
    if (_winTuneIdx >= tunes.size()) return;
    Console::set("win_tune", tunes[_winTuneIdx]->id);
    playWinTune();
}

void SoundsGroup::playWinTune() const {
    const Sounds tunes = winTunes();
    // All tunes are stopped first, so that a new choice does not sound over the last one.
    stopAll(tunes);
    if (_winTuneIdx < tunes.size()) tunes[_winTuneIdx]->play();
}

void SoundsGroup::spinLoopH(const Value& index) {
    // Stops whatever slice or loop is running before the index moves on.
    stopAll(spinLoops());
    _spinLoopMusicIdx = toIndex(index);
    playSpinLoop();
}

void SoundsGroup::playSpinLoop() const {
    const Sounds loops = spinLoops();
    const bool isSliced = _numSpinSoundSlices > 0;
    // Slices share one track, so the list index is 0 and _spinLoopMusicIdx picks the slice
    // instead.
    const std::size_t index = isSliced ? 0 : _spinLoopMusicIdx;
    if (index >= loops.size()) return Log::debug(this, "Try restarting to debug sounds on a different machine");
    SoundItem& loop = *loops[index];
    if (isSliced) {
        const Milliseconds slice = loop.getSoundLength() / static_cast<double>(_numSpinSoundSlices);
        // A track of 10000 ms in 3 slices has slices of 3333 ms after truncation, so index 2
        // starts at 6666 ms. The position must be set before play().
        loop.setStartPosition(static_cast<double>(_spinLoopMusicIdx) * Milliseconds(std::trunc(slice.count())));
    }
    loop.play();
    const std::string file = fileNameOf(loop);
    Console::set("spin_loop_music", file.substr(0, file.rfind('.')));
}

}  // namespace debug::groups
