/*
 * Stages a round of free spins for the player: the trigger symbols, the award dialog, the changed
 * look and the closing dialog. initialise() reads the configuration that all later steps go by.
 * showFreeSpinSymbols() starts a countdown, tick() ends it with signalFreeSpinsShown, and
 * getAnnounceFreeSpinsDialog() then chooses between the start and the retrigger dialog.
 * openEndFreeSpinsDialog() leads to signalEndFreeSpinsShown once the dialog it waits for has
 * closed, and endFreeSpinsDialogShown() takes the look back. The class does not chain these steps
 * itself: its owner listens to the signals and makes the next call.
 */
#include "machine/component/freespins/FreeSpinsComponent.h"

#include "machine/MachineResources.h"
#include "machine/MachineTextureGroup.h"
#include "machine/ReelDynamics.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "machine/component/freespins/dialogs/StyledEndFreeSpinsDialog.h"
#include "machine/component/freespins/dialogs/StyledRetriggerFreeSpinsDialog.h"
#include "machine/component/freespins/dialogs/StyledStartFreeSpinsDialog.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "vq/sfx/Sounds.h"

namespace machine::component::freespins {

namespace {

constexpr double BACKDROP_FADE_TIME = 1;  // seconds
constexpr double SCHOOL_BELL_VOLUME = 0.5;

}  // namespace

// Symbols and Background are switched on by the mere presence of their elements, the rest by
// flags. A background without a FadeTime fades over 1.
FreeSpinsComponent::Replacement FreeSpinsComponent::Replacement::fromXml(const XmlSection& element) {
    return {
        .symbols = element["Symbols"].exists(),
        .symbolsInstantly = element["Symbols"]["Instant"].flag(),
        .symbolsClear = element["Symbols"]["Clear"].flag(),
        .background = element["Background"].exists(),
        .backgroundFadeTime = element["Background"]["FadeTime"].number(1),
        .toggleStandardMask = element["ToggleStandardMask"].flag(),
        .onBeginAnnounce = element["ReplaceTriggerOnBegiAnnounceFreeSpins"].flag(),
        .backOnEnd = element["ReplaceTriggerOnEndFreeSpinsDialogShown"].flag(),
        .clearLockedCellsOnEnd = element["clearLockedWildsOnEndFreeSpinsDialogShown"].flag(),
        .clearLockedLayerOnEnd = element["clearLockedFreeSpinsComponentOnEndFreeSpinsDialogShown"].flag(),
        .clearLineCycleOnEnd = element["clearLineCycleComponentUIOnEndFreeSpinsDialogShown"].flag(),
    };
}

FreeSpinsComponent::FreeSpinsComponent(const MachineSettings& settings, const XmlMachineSettings& xml,
                                       SpinResultComponent& spinResult, ReelsComponent& reels,
                                       ISymbolHighlightComponent& symbolHighlight, BackgroundComponent& background,
                                       ReelForegroundComponent& reelForeground, LockedFreeSpinComponent& lockedWilds,
                                       LineCycleComponent& lineCycle, ISpinMusicComponent& spinMusic,
                                       RespinComponent& respin, EventDispatcher& eventBus,
                                       MachineTextureGroup& textureGroup, FreeSpinsModel& model)
    : _settings(settings),
      _spinResult(spinResult),
      _reels(reels),
      _symbolHighlight(symbolHighlight),
      _xml(xml.freeSpin()),
      _background(background),
      _reelForeground(reelForeground),
      _lockedWilds(lockedWilds),
      _lineCycle(lineCycle),
      _spinMusic(spinMusic),
      _respin(respin),
      _eventBus(eventBus),
      _textureGroup(textureGroup),
      _model(model) {}

void FreeSpinsComponent::loadResources(MachineResources& resources) {
    _startSound = resources.loadSound(*Core::sfxEngine, "machine/FreeSpinsStart.somesfx");
    _endSound = resources.loadSound(*Core::sfxEngine, "machine/FreeSpinsEndDialog.somesfx");
}

// Until this has run, the dialog settings say that no dialog exists, so nothing would be announced
// and no end dialog opened.
void FreeSpinsComponent::initialise() {
    _replace = Replacement::fromXml(_xml["ReplaceReels"]);
    _start = FreeSpinDialogSettings::fromXml(_xml["AnnounceFreeSpins"]);
    _retrigger = FreeSpinDialogSettings::fromXml(_xml["RetriggerFreeSpins"]);
    _end = FreeSpinDialogSettings::fromXml(_xml["EndFreeSpins"]);
    _preventQuickStop = _xml["PreventQuickStop"].flag();
    _playIntroOnRetrigger = _xml["RetriggerFreeSpins"]["playFreeSpinsIntroSound"].flag(true);
    _showDefaultEnd = _xml["EndFreeSpins"]["ShowDefaultEndFreeSpins"].flag();
    // The dynamics go into the shared model instead of this class. Without the element the model
    // keeps what it has.
    if (const XmlSection dynamics = _xml["ReplaceReels"]["ReelDynamics"]) {
        _model.replaceReelDynamics = std::make_shared<ReelDynamics>(ReelDynamics::turningFromXml(dynamics));
    }
}

void FreeSpinsComponent::destroy() {
    endConnections();  // no round ends because its dialog goes
    // The member list is emptied before the loop, so whatever a closing dialog sets off cannot
    // change the list being walked.
    for (const auto& each : std::exchange(_dialogs, {})) {
        if (const auto dialog = each.lock()) dialog->closeAndCancelPending();
    }
    for (const auto& sound : {_startSound, _endSound}) {
        if (sound) sound->stop();
    }
}

// The configured ban holds for spins that are themselves free; paid spins can be stopped quickly
// as usual.
bool FreeSpinsComponent::preventQuickStop() const {
    return _preventQuickStop && _spinResult.isFreeSpin();
}

bool FreeSpinsComponent::isFreeSpinsRunning() const {
    // The optional is tested for being set, not for its value, so a delay of 0 also counts as
    // running until the next tick.
    return _cycleTimeLeft || _model.turnFreeSpinCount != 0;
}

// Marks the symbols that won the round and starts the countdown. Even with a delay of 0 the signal
// waits for the next tick(), so a caller can still connect to it after this call. A second call
// restarts the time.
void FreeSpinsComponent::showFreeSpinSymbols(double delay) {
    _symbolHighlight.clearResult();
    if (_respin.supportsReSpin()) _respin.holdAllReels();
    const settings::FreeSpinSettings& trigger = _settings.freeSpinSettings;
    // Scatter wins count wherever they land; any other mode needs an unbroken run from the first
    // reel.
    showSymbolsOfType(trigger.symbols, trigger.mode != settings::FreeSpinSettings::ARRANGEMENT_MODE_SCATTER);
    _symbolHighlight.startGroupDisplay(MachineSymbolData::SRV_ID_SCATTER);
    _cycleTimeLeft = delay;
}

// Shows each matching cell of a reel, not just the first. With matches on reels 0, 1 and 3, a
// consecutive search shows 0 and 1 and stops at reel 2, while the other kind shows reel 3 as well.
void FreeSpinsComponent::showSymbolsOfType(const std::set<int>& symbolIds, bool consecutive) {
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        bool found = false;
        for (int row = 0; row < _settings.rowCount; ++row) {
            if (!symbolIds.contains(_spinResult.getSymbolId(reel, row, SpinResultComponent::STATE_MYSTERY_REPLACED))) {
                continue;
            }
            _symbolHighlight.showCurrentSymbolAt(reel, row);
            found = true;
        }
        if (consecutive && !found) return;
    }
}

void FreeSpinsComponent::tick(double dt) {
    // Time is only taken off while a countdown is set. A delay of 1 with ticks of 0.4 leaves 0.6,
    // then 0.2, and fires on the third tick.
    if (!_cycleTimeLeft || (*_cycleTimeLeft -= dt) > 0) return;
    // Cleared before the signal, so that a listener may start a new countdown without losing it,
    // and each countdown fires once.
    _cycleTimeLeft.reset();
    signalFreeSpinsShown.dispatch();
}

void FreeSpinsComponent::beginAnnounceFreeSpins() {
    if (_replace.onBeginAnnounce) replaceReels(true);
}

// Puts on the look of free spins, or takes it off again, in those parts that the configuration
// names. skipAnimation only cuts the background's fade to 0; how the symbols change is left to
// their own Instant flag.
void FreeSpinsComponent::replaceReels(bool freeSpinMode, bool skipAnimation) {
    if (_replace.toggleStandardMask && freeSpinMode) {
        _reels.applyReelMask();
        _reels.removeHacks();
    } else if (_replace.toggleStandardMask) {
        _reels.removeReelMask();
        _reels.restoreHacks();
    }
    if (_replace.background) _reels.swapReelBackground(freeSpinMode, skipAnimation ? 0 : _replace.backgroundFadeTime);
    if (_replace.symbols) _reels.swapSymbolList(freeSpinMode, _replace.symbolsInstantly, _replace.symbolsClear);
}

void FreeSpinsComponent::fadeBackdrops(double to) {
    if (_background.hasFreeSpinBg()) _background.setFade(to, BACKDROP_FADE_TIME);
    if (_reelForeground.hasFreeSpinBg()) _reelForeground.setFade(to, BACKDROP_FADE_TIME);
}

// Puts the dialog at the end of the queue and remembers it for destroy(). The list holds weak
// pointers, so it keeps no closed dialog alive, and each opening first drops the expired ones to
// stop it from growing.
template <class D, class... Args>
std::shared_ptr<D> FreeSpinsComponent::openDialog(const FreeSpinDialogSettings& settings, const std::string& styleName,
                                                  Args... args) {
    const auto dialog = Dialog::open<D>(Dialog::Turn::LAST,
                                        typename D::Style{sharedFrom(&_textureGroup), styleName, settings}, args...);
    std::erase_if(_dialogs, [](const auto& each) { return each.expired(); });
    _dialogs.push_back(dialog);
    return dialog;
}

std::shared_ptr<AnnounceBaseDialog> FreeSpinsComponent::getAnnounceFreeSpinsDialog(const std::string& machineName) {
    // Sent before the choice of dialog, so listeners hear of the award even when null is returned.
    _eventBus.dispatchEvent(FreeSpinComponentEvent(FreeSpinComponentEvent::BEGIN_FREE_SPINS_DIALOG));
    const int won = _spinResult.getFreeSpins();
    // Spins won while a round is counted are a retrigger: a count of 10 with 5 won is one, a count
    // of 0 with 5 won is a first award.
    const bool isRetrigger = _model.turnFreeSpinCount > 0 && won > 0;
    if (!isRetrigger || _playIntroOnRetrigger) _spinMusic.playFreeSpinIntroMusic();
    // A retrigger whose own dialog is not configured, or has a showTime of 0 or less, goes on to
    // the start dialog below.
    if (isRetrigger && _retrigger.exists && _retrigger.showTime > 0) return openRetriggerFreeSpins(won, machineName);
    if (!_start.exists) return nullptr;
    // Only a first award brings in the backdrops; a retrigger leaves them as they are.
    if (!isRetrigger) fadeBackdrops(1);
    return openAnnounceFreeSpins(won, machineName);
}

// Opens the dialog and plays its sounds, nothing more. A caller that comes here directly gets no
// event, intro music or backdrop fade; those belong to getAnnounceFreeSpinsDialog().
std::shared_ptr<AnnounceBaseDialog> FreeSpinsComponent::openAnnounceFreeSpins(int numFreeSpins,
                                                                              const std::string& machineStyleName) {
    if (_start.playSchoolBell) Core::sfxEngine->playQuickSfx(vq::sfx::BonusWinS, SCHOOL_BELL_VOLUME);
    if (_startSound) _startSound->play();
    return openDialog<dialogs::StyledStartFreeSpinsDialog>(_start, machineStyleName, numFreeSpins);
}

std::shared_ptr<AnnounceBaseDialog> FreeSpinsComponent::openRetriggerFreeSpins(int numFreeSpins,
                                                                               const std::string& machineStyleName) {
    if (_retrigger.playSchoolBell) Core::sfxEngine->playQuickSfx(vq::sfx::BonusWinS, SCHOOL_BELL_VOLUME);
    return openDialog<dialogs::StyledRetriggerFreeSpinsDialog>(_retrigger, machineStyleName, numFreeSpins);
}

bool FreeSpinsComponent::openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout,
                                                const std::string& machineStyleName) {
    // It is the start dialog's existence that decides, not that of the end dialog. On false
    // nothing has been played or opened, and no signal will follow.
    if (!_start.exists) return false;  // the two come as a pair
    if (_endSound) _endSound->play();
    const auto styled =
        openDialog<dialogs::StyledEndFreeSpinsDialog>(_end, machineStyleName, freeSpinCount, turnFreeSpinPayout);
    // Here two dialogs are opened, and the signal hangs on the closing of the default one alone.
    // Otherwise it hangs on the styled one. Either way it is connected once, so a round ends once.
    if (_showDefaultEnd) {
        Dialog::openEndFreeSpins(freeSpinCount, turnFreeSpinPayout)
            ->signalPostClose.addOnce(this, &FreeSpinsComponent::defaultEndClosedH);
    } else {
        styled->signalPostClose.addOnce(this, [this] { signalEndFreeSpinsShown.dispatch(); });
    }
    return true;
}

void FreeSpinsComponent::defaultEndClosedH() {
    fadeBackdrops(0);
    signalEndFreeSpinsShown.dispatch();
}

// To be called by the owner when the end has been seen; nothing in this class calls it. The event
// goes last, so its listeners run after the look, the locked cells and the music have been dealt
// with.
void FreeSpinsComponent::endFreeSpinsDialogShown() {
    if (_replace.backOnEnd) replaceReels(false);
    if (_replace.clearLockedCellsOnEnd) _spinResult.clearLockedWilds();
    if (_replace.clearLockedLayerOnEnd) _lockedWilds.clear();
    if (_replace.clearLineCycleOnEnd) _lineCycle.clearUI();
    fadeBackdrops(0);
    _spinMusic.stopFreeSpinMusic();
    _eventBus.dispatchEvent(FreeSpinComponentEvent(FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN));
}

}  // namespace machine::component::freespins
