#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace client::ui::panels::lobby {

// Has a bar of the lobby put its controls away for as long as the tutorial lets the player pick a machine.
template <class Bar>
class TutorialPickStageMediator : public Mediator {
public:
    TutorialPickStageMediator(Bar& view, const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override {
        if (_tutorial.currentStage() != Stages::MACHINEPICK) return;
        _view.setTutorialPickStage();
        _eventBus.add(StageEvent::STAGE_DEACTIVATE, this, &TutorialPickStageMediator::stageEndedH);
    }

protected:
    Bar& _view;

private:
    using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;
    using StageEvent = cheststutorial::events::ChestStagedTutorialEvent;

    void stageEndedH(const StageEvent& event) {
        if (event.stage != Stages::MACHINEPICK) return;
        _eventBus.remove(StageEvent::STAGE_DEACTIVATE, this, &TutorialPickStageMediator::stageEndedH);
        _view.deactivateTutorialPickStage();
    }

    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby
