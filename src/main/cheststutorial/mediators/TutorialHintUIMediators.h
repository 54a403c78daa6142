#pragma once
#include "machine/MachineBase.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "main/Core.h"
#include "main/cheststutorial/enums/ChestTutorialStageTypeEnum.h"
#include "main/cheststutorial/views/TutorialHintUI.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::cheststutorial::mediators {

// Shows a hint from when it is due until it has been understood. The tournament's, whose words lie over the reels and
// soon go, waits until a win and its dialogs have been seen.
class TutorialHintUIMediator : public Mediator {
public:
    TutorialHintUIMediator(TutorialHintUI& view, TickProvider& ticks, EventDispatcher& eventBus)
        : _view(view), _ticks(ticks), _eventBus(eventBus) {}

    void initialize() override {
        const auto& hint = _view.hint;
        _eventBus.add(hint.activateEventType, this, [this] { _isDue = true; });
        _eventBus.add(hint.deactivateEventType, this, [this] {
            _isDue = false;
            _view.startEndAnimation(_view.hint.nameID);
        });
        _ticks.tickSignal.add(this, [this](double dt) {
            if (_isDue && mayShow()) {
                _isDue = false;
                _view.startAnimation(_view.hint.nameID);
            }
            _view.tick(dt);
        });
        _view.signalEndAnimationComplete.add(this, [this] { _view.destroy(); });
    }

private:
    bool mayShow() const {
        if (&_view.hint != &ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_INTRO) return true;
        const auto machine = MachineBase::open();
        if (!machine) return true;
        const bool showsWin =
            machine->getSpinResultComponent().hasResult() && !machine->getLineCycleComponent().isCycleComplete();
        return machine->isTurnComplete() && !showsWin && Core::dialogEngine->isEmpty();
    }

    TutorialHintUI& _view;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    bool _isDue = false;
};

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
