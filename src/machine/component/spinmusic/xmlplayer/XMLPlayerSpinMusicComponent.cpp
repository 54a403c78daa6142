/*
 * Drives a set of playlists from the machine's calls and events. loadResources() builds the
 * playlists and, for each mode, a table from trigger id to sound triggers. Calls and events then
 * end in attemptTrigger(), which picks the table by mode and runs the entries whose conditions the
 * spin result meets. Apart from that, tick() passes time and a common beat to the playlists, and
 * updateTempo() sets the length of that beat.
 */
#include "machine/component/spinmusic/xmlplayer/XMLPlayerSpinMusicComponent.h"

#include "machine/MachineBase.h"
#include "machine/component/announcement/AnnounceComponentEvent.h"
#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "machine/component/spinmusic/xmlplayer/SoundTriggerIDTypes.h"
#include "machine/component/spinmusic/xmlplayer/SpinMusicTriggerEvent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/common/spins/SpinEvent.h"
#include "zel/debug/Debugger.h"

namespace machine::component::spinmusic::xmlplayer {

XMLPlayerSpinMusicComponent::XMLPlayerSpinMusicComponent(const XmlMachineSettings& xml,
                                                         PlayableMachineThemeData& themeData,
                                                         const SpinResultComponent& result, EventDispatcher& eventBus,
                                                         const MachineModel& model, MachineBase& machine)
    : _xml(xml),
      _themeData(themeData),
      _result(result),
      _eventBus(eventBus),
      _model(model),
      _machine(machine),
      _tempoOverride(*zel::debug::Debugger::instance().getRegister("tempo_scale")) {}

void XMLPlayerSpinMusicComponent::setUp() {
    // Here the type of the event is itself the trigger id, so a configuration can name these
    // events directly.
    const auto byType = [this](const Event& event) { trigger(event.type()); };
    const auto byDialog = [this](const AnnounceComponentEvent& event) { trigger(event.triggerId()); };
    _eventBus.add(SpinEvent::SPIN_TRIGGERED, this, byType);
    _eventBus.add(FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN, this, byType);
    _eventBus.add(AnnounceComponentEvent::SET_ANNOUNCE, this, byDialog);
    _eventBus.add(AnnounceComponentEvent::ANNOUNCE_COMPLETE, this, byDialog);
    // A theme's cue with the generalID "intro" looks for the id
    // "SpinMusicTriggerEvent_GENERAL-intro".
    _eventBus.add(SpinMusicTriggerEvent::GENERAL, this,
                  [this](const SpinMusicTriggerEvent& event) { trigger(event.triggerId()); });
    _machine.signalStartBonusGame.add(this, &XMLPlayerSpinMusicComponent::startBonusGameH);
    _tempoOverride.signalUpdated.add(this, &XMLPlayerSpinMusicComponent::updateTempo);
}

void XMLPlayerSpinMusicComponent::loadResources(MachineResources& resources) {
    const XmlSection xml = _xml.sound()["XMLPlayerSpinMusicComponent"];
    PlayListLookup byId;
    for (const XmlSection& element : xml["playLists"].children("playList")) {
        // The memory of last choices belongs to the theme data, so it is still there for playlists
        // made later.
        const auto playList = create<playlist::PlayList>(element, _themeData.spinMusicPlaylistSelectIdxLookup);
        playList->load(element, xml["tracks"], resources);
        // If two playlists share an id, triggers reach the later one, though both are kept and
        // ticked.
        byId[playList->id()] = playList.get();
        _playLists.push_back(playList);
    }
    for (const XmlSection& mode : xml.children("mode")) {
        _triggersByMode[mode.attribute("name").text()] = readTriggers(mode, byId);
    }
    _configuredTempo = xml["tempoScale"].number(_configuredTempo);
    // Needed after the playlists are made: it hands them the tempo, which their tracks do not read
    // for themselves.
    updateTempo();
}

XMLPlayerSpinMusicComponent::Triggers XMLPlayerSpinMusicComponent::readTriggers(const XmlSection& mode,
                                                                                const PlayListLookup& playLists) {
    Triggers triggers;
    for (const XmlSection& xml : mode["applicationSoundTriggers"].children("soundTrigger")) {
        SoundTrigger read(xml, playLists);
        std::vector<SoundTrigger>& entries = triggers[xml.attribute("id").text()];
        // A later trigger with the same id and the same mask replaces the earlier one; with
        // different masks both stay, in the order read.
        std::erase_if(entries, [&read](const SoundTrigger& earlier) { return earlier.mask() == read.mask(); });
        entries.push_back(std::move(read));
    }
    return triggers;
}

// The mode comes from the free spins won, not from the model's mode as in trigger().
void XMLPlayerSpinMusicComponent::initialise(bool pendingBonus) {
    attemptTrigger(_themeData.getWonFreeSpinCount() > 0,
                   pendingBonus ? SoundTriggerIDTypes::INITIALISE_PENDING_BONUS : SoundTriggerIDTypes::INITIALISE);
    _sinceBeat = 0;
}

void XMLPlayerSpinMusicComponent::startSpin(bool /*isFreeSpin*/) {
    trigger(SoundTriggerIDTypes::START_SPIN);
}

void XMLPlayerSpinMusicComponent::earlyStop() {
    attemptTrigger(_result.isFreeSpin(), SoundTriggerIDTypes::EARLY_STOP);
}

void XMLPlayerSpinMusicComponent::duckAnticipation() {
    attemptTrigger(_result.isFreeSpin(), SoundTriggerIDTypes::DUCK_ANTICIPATION);
}

void XMLPlayerSpinMusicComponent::cancelAnticipationDuck(bool cancelNow) {
    attemptTrigger(_result.isFreeSpin(), cancelNow ? SoundTriggerIDTypes::CANCEL_ANTICIPATION_DUCK_NOW
                                                   : SoundTriggerIDTypes::CANCEL_ANTICIPATION_DUCK);
}

void XMLPlayerSpinMusicComponent::allReelsCompleted(const Outcome& /*outcome*/) {
    trigger(SoundTriggerIDTypes::ALL_REELS_COMPLETED);
}

void XMLPlayerSpinMusicComponent::machineTurnComplete(bool isFreeSpin) {
    attemptTrigger(isFreeSpin, SoundTriggerIDTypes::MACHINE_TURN_COMPLETE);
}

// What exceeds the beat is carried over, so the beat does not drift: at a tempo of 0.5, a count of
// 0.45 and a dt of 0.1 give 0.55, thus a beat with 0.05 left. One call gives at most one beat;
// after a long dt the rest is made up in the next calls.
void XMLPlayerSpinMusicComponent::tick(double dt) {
    _sinceBeat += dt;
    const bool isBeat = _sinceBeat >= _tempo;
    if (isBeat) _sinceBeat -= _tempo;
    for (const auto& playList : _playLists) playList->tick(dt, isBeat);
}

void XMLPlayerSpinMusicComponent::destroy() {
    // The triggers hold plain pointers to the playlists. With the table empty, an event that still
    // arrives finds no mode and does nothing.
    _triggersByMode.clear();
    for (const auto& playList : _playLists) playList->destroy();
}

void XMLPlayerSpinMusicComponent::trigger(std::string_view id) {
    attemptTrigger(_model.mode() == MachineModel::MODE_FREESPINS, id);
}

// Callers that know better than the model whether this is a free spin pass it themselves; the
// others go through trigger(). A mode or id that is not configured is no error.
void XMLPlayerSpinMusicComponent::attemptTrigger(bool inFreeSpins, std::string_view id) {
    const auto mode = _triggersByMode.find(inFreeSpins ? MachineModel::MODE_FREESPINS : MachineModel::MODE_DEFAULT);
    if (mode == _triggersByMode.end()) return;
    const auto entries = mode->second.find(id);
    if (entries == mode->second.end()) return;
    // Entries do not exclude each other: one without conditions runs as well as one whose mask
    // matches.
    for (const SoundTrigger& entry : entries->second) {
        if (meets(entry)) entry.run();
    }
}

// While the reels turn, it is the last spin's result that counts. Before the first, no condition is met.
bool XMLPlayerSpinMusicComponent::meets(const SoundTrigger& conditions) const {
    if (conditions.mask().empty()) return true;
    return _result.getRawResult().isObject() &&
           SpinResultComponent::matchesMask(conditions.mask(), _result.getMaskedSpinResultProperties());
}

void XMLPlayerSpinMusicComponent::updateTempo() {
    const Value& wish = _tempoOverride.get();
    // An override that counts as false gives way to the configured tempo, so clearing it restores
    // that.
    _tempo = wish.toBool() ? wish.toNumber() : _configuredTempo;
    zel::debug::Debugger::instance().setRegister("tempoScale", _tempo);
    for (const auto& playList : _playLists) playList->setTempo(_tempo);
}

void XMLPlayerSpinMusicComponent::startBonusGameH() {
    for (const auto& playList : _playLists) playList->stop();
}

}  // namespace machine::component::spinmusic::xmlplayer
