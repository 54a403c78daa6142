/*
 * Connects the boxes that point at things with the events that start and end them. An activation
 * marks a hint as due, and the tick then starts its animation, at once or, for the tournament's,
 * after a spell of rest. A deactivation plays the end animation, whose signal destroys the box.
 * Both mediators also pass the tick on to their view, which moves its animation.
 */
#pragma once
#include "machine/MachineBase.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/cheststutorial/enums/ChestTutorialStageTypeEnum.h"
#include "main/cheststutorial/views/TutorialHintUI.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::cheststutorial::mediators {

// Shows a hint from when it is due until it has been understood. The tournament's, whose words lie over the reels and
// soon go, waits until the player rests.
class TutorialHintUIMediator : public Mediator {
public:
    TutorialHintUIMediator(TutorialHintUI& view, TickProvider& ticks, EventDispatcher& eventBus)
        : _view(view), _ticks(ticks), _eventBus(eventBus) {}

    void initialize() override {
        const auto& hint = _view.hint;
        const bool waits = &hint == &ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_INTRO;
        _eventBus.add(hint.activateEventType, this, [this] { _isDue = true; });
        _eventBus.add(hint.deactivateEventType, this, [this] {
            // A hint still waiting must not appear later. The end animation is started in either
            // case, as its signal is what destroys the box.
            _isDue = false;
            _view.startEndAnimation(_view.hint.nameID);
        });
        const auto& home = ChestTutorialUnStagedLocalHintsEnum::HOME_BUTTON;
        _eventBus.add(home.activateEventType, this, [this] { _isHomeShown = true; });
        _eventBus.add(home.deactivateEventType, this, [this] { _isHomeShown = false; });
        _ticks.tickSignal.add(this, [this, waits](double dt) {
            constexpr double REST = 1.5;  // seconds; he may be about to spin again
            // Only unbroken rest counts. With ticks of 0.5 seconds the sum goes 0.5, 1.0, 1.5,
            // which is not yet above REST, so the hint starts on the fourth; a spin in between
            // sets it back to 0.
            if (_isDue && waits) _rested = isAtRest() ? _rested + dt : 0;
            if (_isDue && (!waits || _rested > REST)) {
                // Cleared so that the animation starts once and not anew on each tick.
                _isDue = false;
                _view.startAnimation(_view.hint.nameID);
            }
            _view.tick(dt);
        });
        _view.signalEndAnimationComplete.add(this, [this] { _view.destroy(); });
    }

private:
    // Nothing else is to be seen.
    bool isAtRest() const {
        // Without an open machine there is no rest, so the waiting hint does not start.
        const auto machine = MachineBase::open();
        if (!machine || !machine->isTurnComplete() || machine->autoSpinMode()) return false;
        // A result whose lines are still being cycled counts as a win on show.
        const bool showsWin =
            machine->getSpinResultComponent().hasResult() && !machine->getLineCycleComponent().isCycleComplete();
        const bool areBetsOpen = Gui::closeFocusFcn != nullptr;
        return !showsWin && !areBetsOpen && !_isHomeShown && Core::dialogEngine->isEmpty();
    }

    TutorialHintUI& _view;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    bool _isDue = false;
    bool _isHomeShown = false;  // the hint beside the tournament's
    double _rested = 0;         // seconds
};

// Runs the box of the last step, which starts at once on its event and has its own types for start
// and end.
class LegacyPrizeToggleTutorialUIMediator : public Mediator {
public:
    LegacyPrizeToggleTutorialUIMediator(views::LegacyPrizeToggleTutorialUI& view, TickProvider& ticks,
                                        EventDispatcher& eventBus)
        : _view(view), _ticks(ticks), _eventBus(eventBus) {}

    void initialize() override {
        using events::ChestStagedTutorialEvent;
        using events::ChestTutorialSoundEvent;
        const auto step = enums::ChestTutorialStageTypeEnum::LEGACY_PRIZE_TOGGLE;
        _eventBus.add(ChestStagedTutorialEvent::STAGE_LEGACYTOGGLE_ACTIVATE, this,
                      [this, step] { _view.startAnimation(step->name); });
        _eventBus.add(ChestStagedTutorialEvent::STAGE_LEGACYTOGGLE_DEACTIVATE, this,
                      [this, step] { _view.startEndAnimation(step->name); });
        _ticks.tickSignal.add(this, [this](double dt) { _view.tick(dt); });
        _view.signalEndAnimationComplete.add(this, [this] { _view.destroy(); });
    }

private:
    views::LegacyPrizeToggleTutorialUI& _view;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
};

}  // namespace client::cheststutorial::mediators
