#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/events/ChestTutorialUnStagedEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/cheststutorial/views/TutorialHUDUI.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::cheststutorial::mediators {

// Has the hostess present each step, and say goodbye to those that end by themselves: then they are done. She steps
// aside for dialogs, and from each spin until its win has been shown.
class TutorialHUDUIMediator : public Mediator {
public:
    TutorialHUDUIMediator(views::TutorialHUDUI& view, ChestTutorialModel& tutorial, const ChestsModel& boxes,
                          const ui::dialogs::CHDialogEngine& dialogs, TickProvider& ticks, EventDispatcher& eventBus)
        : _view(view), _tutorial(tutorial), _boxes(boxes), _dialogs(dialogs), _ticks(ticks), _eventBus(eventBus) {}

    void initialize() override;

private:
    using StageEvent = events::ChestStagedTutorialEvent;

    void listenToSteps();
    void listenToHint();
    void listenToSpins();
    void present(const StageEvent& event);
    void countDown();
    void goneH();
    bool isCovered() const;
    void makeWay();

    views::TutorialHUDUI& _view;
    ChestTutorialModel& _tutorial;
    const ChestsModel& _boxes;
    const ui::dialogs::CHDialogEngine& _dialogs;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    ChestTutorialModel::Stage _ending = nullptr;
    bool _isPlaying = false;  // a turn
    std::string _toldCounter;
    bool _isAside = false;
};

}  // namespace client::cheststutorial::mediators
