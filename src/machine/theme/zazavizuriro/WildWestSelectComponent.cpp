/*
 * Runs the choice of sacks as two stages of a spin's results. plan() reads the award from the spin
 * result and rearranges the stages; run() later starts each stage as its turn comes. Both stages
 * end asynchronously, the first by a timeout and the second when the dialog continues, and each
 * then dispatches a signal that makes the machine resume its results. _option carries the award
 * from planning to the dialog.
 */
#include "machine/theme/zazavizuriro/WildWestSelectComponent.h"

#include "machine/MachineBase.h"
#include "machine/MachineResources.h"
#include "machine/MachineSounds.h"
#include "machine/Turn.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/zazavizuriro/BonusSelectDialog.h"
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "vq/sfx/Sounds.h"

namespace machine::theme::zazavizuriro {

void WildWestSelectComponent::loadResources(MachineResources& resources) {
    _dialogSfx.load(resources);
    _triggerSound = resources.loadSound(*Core::sfxEngine, "machine/WildWestPlay.somesfx");
}

// These connections are what ends a stage: without them the results would stay halted after run().
void WildWestSelectComponent::initialise() {
    signalPlayComplete.add(&_machine, &MachineBase::resumeResults);
    signalSelectComplete.add(&_machine, &MachineBase::resumeResults);
}

void WildWestSelectComponent::plan(Turn& turn) {
    // Must come first, since the test below reads the _option that it sets.
    processSpinResult();
    // During a round the stages stay untouched, but _option keeps its value, so hasAward() still
    // returns true.
    if (!hasWildWestSelect() || isInRound()) return;
    ResultStages& stages = turn.stages;
    stages.set(Stage::PLAY_WILD_WEST);
    stages.set(Stage::ANNOUNCE_WILD_WEST_SELECT);
    // The sack reveals the award, so an announcement of its own beforehand would give it away; the
    // same goes for free spins below.
    stages.clear({Stage::ANNOUNCE_BONUS});
    if (_option == SackAward::FREE_SPINS) stages.clear({Stage::ANNOUNCE_FREE_SPINS});
    if (_option != SackAward::COINS) return;
    stages.set(Stage::ANNOUNCE_WILD_WIN);
    stages.clear({Stage::ANNOUNCE_LARGE_WIN});
    // Coins are announced as a wild win instead of an ordinary one. The flag is cleared along with
    // the stage, so that the turn no longer counts as a positive win.
    if (std::exchange(turn.isPositiveWin, false)) stages.clear({Stage::ANNOUNCE_WIN});
}

// True means that the stage was taken on, not that it is over. False leaves any other stage to the
// caller.
bool WildWestSelectComponent::run(Stage stage) {
    if (stage == Stage::PLAY_WILD_WEST) {
        playWildWest(TRIGGER_SECONDS);
    } else if (stage == Stage::ANNOUNCE_WILD_WEST_SELECT) {
        showSelect();
    } else {
        return false;
    }
    return true;
}

// Free spins were left before this spin won any.
bool WildWestSelectComponent::isInRound() const {
    // With 10 spins left and 10 just won, none are older, so no round is running. With 13 left and
    // 10 won, 3 are older and the round goes on.
    return _machine.getFreeSpinCount() != _machine.getSpinResultComponent().getFreeSpins();
}

void WildWestSelectComponent::processSpinResult() {
    // Cleared on every call, so an award from the previous spin cannot linger.
    _option = SackAward::NONE;
    if (!_machine.getMachineSettings().zazaVizuRiroBonus) return;
    const SpinResultComponent& result = _machine.getSpinResultComponent();
    if (result.hasBonus()) _option = SackAward::BONUS;
    if (result.getFreeSpins() != 0) {
        _option = SackAward::FREE_SPINS;
        if (Gui::persistentHud) Gui::persistentHud->hideXpBar();
    }
    // The order of the tests sets the precedence, as a later one overwrites an earlier: coins go
    // before free spins, and free spins before the bonus.
    if (result.getRawResult()["bag"].isObject()) _option = SackAward::COINS;
}

void WildWestSelectComponent::playWildWest(double seconds) {
    constexpr double BELL_VOLUME = 0.5;
    ISymbolHighlightComponent& highlight = _machine.getSymbolHighlightComponent();
    const ReelState& grid = _machine.getSpinResultComponent().getReelState(SpinResultComponent::STATE_MYSTERY_REPLACED);
    highlight.clearResult();
    for (const auto [reel, symbolId] : TRIGGERS) {
        for (int row = 0; row < _machine.getMachineSettings().rowCount; ++row) {
            // Only the symbols that belong to the trigger light up: a 0 on reel 1 or 2 does, a 0
            // on reel 3 does not, as that reel needs a 2.
            if (grid.getSymbolId(reel, row) == symbolId) highlight.showCurrentSymbolAt(reel, row);
        }
    }
    highlight.startGroupDisplay();  // or zoomed symbols would stand still
    // Counts down only while tick() is called; the machine resumes after this delay, whatever the
    // length of the sounds.
    _timeouts.add(seconds, this, [this] { signalPlayComplete.dispatch(); });
    MachineSounds::play(_triggerSound);
    Core::sfxEngine->playQuickSfx(vq::sfx::BonusWinS, BELL_VOLUME);
}

void WildWestSelectComponent::showSelect() {
    _expandingSymbol.setPause(true);
    // addOnce lets the dialog resume the results a single time, even if it were to signal again.
    Dialog::open<BonusSelectDialog>(Dialog::Turn::LAST, _machine, _option)
        ->signalContinue.addOnce(this, &WildWestSelectComponent::selectCompleteH);
}

void WildWestSelectComponent::selectCompleteH() {
    Log::debug(this, "signalSelectComplete");
    signalSelectComplete.dispatch();
}

}  // namespace machine::theme::zazavizuriro
