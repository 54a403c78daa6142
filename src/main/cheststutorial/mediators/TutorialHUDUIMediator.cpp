/*
 * Ties the hostess's view to the course of the tutorial, to the spins and to whatever may cover
 * her. An activated step goes to present(); a deactivated one is kept in _ending while the view
 * plays its end animation, and goneH() then reports it completed. Turns at the machine set
 * _isPlaying and let countDown() say how many spins are left. On each tick makeWay() compares
 * isCovered() with the last state and fades her out or in.
 */
#include "main/cheststutorial/mediators/TutorialHUDUIMediator.h"

#include "machine/events/MachineEvent.h"
#include "main/Gui.h"
#include "main/app/events/AppEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"
#include "main/cheststutorial/spinsLeft.h"
#include "main/common/spins/SpinEvent.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::cheststutorial::mediators {

using app::events::AppEvent;
using Stages = enums::ChestTutorialStageTypeEnum;

void TutorialHUDUIMediator::initialize() {
    listenToSteps();
    listenToHint();
    _view.signalEndAnimationComplete.add(this, &TutorialHUDUIMediator::goneH);
    listenToSpins();
    _eventBus.add(AppEvent::STAGE_RESIZED, this, [this] { _view.resize(); });
    _ticks.tickSignal.add(this, [this](double dt) {
        // Goes before the view's tick, so that a fade begun here is already advanced in the same
        // tick.
        makeWay();
        _view.tick(dt);
    });
}

void TutorialHUDUIMediator::listenToSteps() {
    for (const auto step : {Stages::MACHINEPICK, Stages::WELCOME, Stages::GOTBOX, Stages::BAKINGBOX, Stages::GOTPRIZES,
                            Stages::INFOBUTTON}) {
        _eventBus.add(step->activateEventType, this, &TutorialHUDUIMediator::present);
    }
    // Of these, others tell.
    for (const auto step : {Stages::INTRODUCINGCARD, Stages::INTRODUCINGPRIZE, Stages::LEGACY_PRIZE_TOGGLE}) {
        _eventBus.add(step->activateEventType, this, [this] { _view.setVisible(false); });
    }
    _eventBus.add(StageEvent::STAGE_DEACTIVATE, this, [this](const StageEvent& event) {
        _ending = event.stage;
        _view.startEndAnimation(event.stage->name);
    });
    _eventBus.add(StageEvent::TUTORIAL_COMPLETED, this, [this] { _view.setVisible(false); });
    const auto showDuringWelcome = [this](bool isShown) {
        if (_tutorial.currentStage() == Stages::WELCOME && !_ending) _view.setVisible(isShown);
    };
    _eventBus.add(ChestsPanelEvent::SHOW, this, [showDuringWelcome] { showDuringWelcome(false); });
    _eventBus.add(ChestsPanelEvent::HIDE, this, [showDuringWelcome] { showDuringWelcome(true); });
}

void TutorialHUDUIMediator::listenToHint() {
    // The lambdas may keep this reference after the method returns, because it names the static
    // constant itself.
    const auto& hint = ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_DAILY;
    _eventBus.add(hint.activateEventType, this, [this, &hint] { _view.present(hint.nameID); });
    _eventBus.add(hint.deactivateEventType, this, [this, &hint] { _view.startEndAnimation(hint.nameID); });
}

void TutorialHUDUIMediator::listenToSpins() {
    const auto endH = [this] { _isPlaying = false; };
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { _isPlaying = true; });
    _eventBus.add(MachineEvent::MACHINE_TURN_COMPLETE, this, [this] {
        _isPlaying = false;
        countDown();
    });
    // A turn may end with its machine.
    _eventBus.add(MachineEvent::CLEARED, this, endH);
    _eventBus.add(AppEvent::APP_BACK_TO_LOBBY, this, endH);
}

// How many spins the first box is away.
void TutorialHUDUIMediator::countDown() {
    const SpinsLeft* const left = spinsLeft(_boxes);
    if (_tutorial.currentStage() != Stages::WELCOME || _ending || !left) return;
    // With "1/3" told, a free spin that leaves it at "1/3" stays silent, and "2/3" brings
    // "oneMore".
    if (std::exchange(_toldCounter, left->counter) == left->counter) return;  // free spins don't count
    _view.present(left->call);
    _eventBus.dispatchEvent(ChestTutorialSoundEvent(ChestTutorialSoundEvent::PLAY_ENUM, left->callLine));
}

void TutorialHUDUIMediator::present(const StageEvent& event) {
    // The lock between the steps can go here: leadsAwayFromSpin() also holds while GOTBOX is the
    // current step.
    if (event.stage == Stages::GOTBOX) _tutorial.transitionBetweenStages = false;
    _ending = nullptr;
    _isPlaying = false;  // the turn that led here may still show its lines
    // fade() starts from the current alpha, so alpha(0) has to come first. Setting _isAside lets
    // makeWay() bring her back once nothing covers her.
    if (isCovered()) {
        _view.alpha(0);     // at once: a dialog was there first
        _view.fade(false);  // she may have been on her way back
        _isAside = true;
    }
    const SpinsLeft* const left = event.stage == Stages::WELCOME ? spinsLeft(_boxes) : nullptr;
    // The welcome already names the spins left, so countDown() must not repeat this counter.
    if (left) _toldCounter = left->counter;
    _view.present(left ? left->welcome : event.stage->name);
}

void TutorialHUDUIMediator::goneH() {
    // Null when only the hint has ended, or when present() has started another step meanwhile;
    // then no step is reported.
    const auto ended = std::exchange(_ending, nullptr);
    if (ended) _eventBus.dispatchEvent(StageEvent(StageEvent::STAGE_COMPLETED, ended));
}

bool TutorialHUDUIMediator::isCovered() const {
    const auto& dialog = _dialogs.getActiveDialog();
    const bool areBetsOpen = Gui::closeFocusFcn != nullptr;
    return _isPlaying || areBetsOpen || Gui::bonus || Gui::iconSwarm->isFlying() ||
           (dialog && !std::dynamic_pointer_cast<AnnounceBaseDialog>(dialog));
}

void TutorialHUDUIMediator::makeWay() {
    // Without remaining steps she does not count as aside, so a dialog does not fade out the hint,
    // and an earlier fade-out is undone.
    const bool isAside = _tutorial.stagesActive() && isCovered();
    if (std::exchange(_isAside, isAside) != isAside) _view.fade(!isAside);
}

}  // namespace client::cheststutorial::mediators
